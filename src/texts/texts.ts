import { alert } from './alert'
import { status } from './status'
import { currency } from './currency'
import { week } from './week'
import { common } from './common'
import { validation } from './validation'
import { placeholder } from './placeholder'
import { login } from './login'
import { relogin } from './relogin'
import { resetPassword } from './resetPassword'
import { changePassword } from './changePassword'
import { home } from './home'
import { hamburgerMenu } from './hamburgerMenu'
import { drawer } from './drawer'
import { emptyState } from './emptyState'
import { leaves } from './leaves'
import { profile } from './profile'
import { store } from './store'
import { timetracking } from './timetracking'
import { accessibility } from './accessibility'
import { addressbook } from './addressbook'
import { saleskit } from './saleskit'
import { workflow } from './workflow'
import { expense } from './expense'
import { document } from './document'
import { travel } from './travel'
import { onBehalfOf } from './onBehalfOf'
import { onBehalf } from './onBehalf'
import { toolList } from './toolList'
import { onboarding } from './onboarding'
import { checklist } from './checklist'
import { helpdesk } from './helpdesk'
import { salesKitOp } from './salesKitOp'
import { tieredMileage } from './tieredMileage'
import { navBar } from './navBar'
import { codePush } from './codePush'
import { report } from './report'
import { notification } from './notification'
import { space } from './space'
import { checkin } from './checkin'
import { ewa } from './ewa'

/**
 * Every text of the application: English first, Malay second. The tables stay apart, since joining them would delay the
 * first screen.
 */
export const texts = [
  accessibility,
  alert,
  status,
  currency,
  week,
  common,
  validation,
  placeholder,
  login,
  relogin,
  resetPassword,
  changePassword,
  home,
  hamburgerMenu,
  drawer,
  emptyState,
  leaves,
  profile,
  store,
  timetracking,
  addressbook,
  saleskit,
  workflow,
  expense,
  document,
  travel,
  onBehalfOf,
  onBehalf,
  toolList,
  onboarding,
  checklist,
  helpdesk,
  salesKitOp,
  tieredMileage,
  navBar,
  codePush,
  report,
  notification,
  space,
  checkin,
  ewa,
]
