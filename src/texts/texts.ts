/*
 * Joins the tables of wording into one object, from which the translator gets both its data and
 * its types. It turns the entries into a map, takes the part of a key before the first dot, calls
 * the function found there and reads the whole key from the table. 'reset_password.title' thus
 * leads through `reset_password` to `resetPassword`. The allowed keys are derived from the same
 * entries, so a table that is not listed here can be neither found nor named in a call of `t`.
 */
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
 * Every text of the application: English first, Malay second. A key starts with the name of its table, whose code runs when
 * a text of it is first asked for, since all of them would delay the first screen.
 */
export const texts = {
  // A function reads the imported name only when it is called. With the table itself as the value,
  // building this object would read every import at once, and the delay would be lost.
  accessibility: () => accessibility,
  // The import hides the global function `alert` of React Native here.
  alert: () => alert,
  status: () => status,
  currency: () => currency,
  week: () => week,
  common: () => common,
  validation: () => validation,
  placeholder: () => placeholder,
  login: () => login,
  relogin: () => relogin,
  // The name on the left must equal the start of the table's keys, underscore included; the
  // constant may be called otherwise. Under `resetPassword` its texts would not be found, and the
  // key itself would appear on the screen.
  reset_password: () => resetPassword,
  change_password: () => changePassword,
  home: () => home,
  hamburger_menu: () => hamburgerMenu,
  drawer: () => drawer,
  empty_state: () => emptyState,
  leaves: () => leaves,
  profile: () => profile,
  store: () => store,
  timetracking: () => timetracking,
  addressbook: () => addressbook,
  saleskit: () => saleskit,
  workflow: () => workflow,
  expense: () => expense,
  document: () => document,
  travel: () => travel,
  // The prefix is compared whole, up to the dot, so this entry and the next can't be confused.
  on_behalf_of: () => onBehalfOf,
  on_behalf: () => onBehalf,
  tool_list: () => toolList,
  onboarding: () => onboarding,
  checklist: () => checklist,
  helpdesk: () => helpdesk,
  sales_kit_op: () => salesKitOp,
  tiered_mileage: () => tieredMileage,
  nav_bar: () => navBar,
  code_push: () => codePush,
  report: () => report,
  notification: () => notification,
  space: () => space,
  checkin: () => checkin,
  ewa: () => ewa,
}
