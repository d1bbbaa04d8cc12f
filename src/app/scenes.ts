import { type ComponentType, lazy } from 'react'

import type { SceneKey, SceneProps } from './sceneProps'

type Load<Key extends SceneKey> = () => Promise<{ default: ComponentType<SceneProps[Key]> }>

/** The scenes that are built. A scene's code is loaded when it is first opened. */
const scenes: { [Key in SceneKey]?: Load<Key> } = {
  navigationBar: () => import('./NavBarContainer'),

  // One of these two is the first thing that a user sees, so they come with the frame. The other's code doesn't run.
  /* eslint-disable @typescript-eslint/no-require-imports */
  LoginContainer: async () => require('../features/signIn/LoginContainer'),
  ReLoginContainer: async () => require('../features/signIn/ReLoginContainer'),
  /* eslint-enable @typescript-eslint/no-require-imports */
  ResetPassword: () => import('../features/signIn/ResetPassword'),
  ChangePasswordContainer: () => import('../features/signIn/ChangePasswordContainer'),
  AppSettingsContainer: () => import('../features/settings/AppSettingsContainer'),
  SecuritySettingsContainer: () => import('../features/settings/SecuritySettingsContainer'),
  EmailSettingsContainer: () => import('../features/settings/EmailSettingsContainer'),
  HelpAndSupportContainer: () => import('../features/settings/HelpAndSupportContainer'),
  AboutContainer: () => import('../features/settings/AboutContainer'),

  MoreModulesContainer: () => import('../features/home/MoreModulesContainer'),
  MoreHighlightsContainer: () => import('../features/home/MoreHighlightsContainer'),
  NewsContainer: () => import('../features/home/NewsContainer'),
  NotificationSummaryContainer: () => import('../features/notifications/NotificationSummaryContainer'),

  OnBehalfOfContainer: () => import('../features/onBehalf/OnBehalfOfContainer'),

  LeaveModuleHomeContainer: () => import('../features/leave/LeaveModuleHomeContainer'),
  MyLeaveModuleBalanceContainer: () => import('../features/leave/balances/MyLeaveModuleBalanceContainer'),
  LeaveModuleBalanceContainer: () => import('../features/leave/balances/LeaveModuleBalanceContainer'),
  TeamLeaveSearchBalanceContainer: () => import('../features/leave/balances/TeamLeaveSearchBalanceContainer'),
  TeamLeaveBalanceContainer: () => import('../features/leave/balances/TeamLeaveBalanceContainer'),
  LeaveModuleCalendarModuleContainer: () => import('../features/calendar/LeaveModuleCalendarModuleContainer'),
  CalendarModuleContainer: () => import('../features/calendar/CalendarModuleContainer'),
  ApplyLeaveRequestListContainer: () => import('../features/leave/apply/ApplyLeaveRequestListContainer'),
  SpecialLeaveContainer: () => import('../features/leave/apply/SpecialLeaveContainer'),
  LeaveDaySelectionContainer: () => import('../features/leave/apply/LeaveDaySelectionContainer'),
  ApplyLeaveSummary: () => import('../features/leave/apply/ApplyLeaveSummary'),
  LeaveModuleDraftListContainer: () => import('../features/leave/apply/LeaveModuleDraftListContainer'),
  LeaveModuleRequestListContainer: () => import('../features/leave/requests/LeaveModuleRequestListContainer'),
  LeaveModuleSummaryContainer: () => import('../features/leave/requests/LeaveModuleSummaryContainer'),
  MyLeaveApprovalRoutingContainer: () => import('../features/leave/requests/MyLeaveApprovalRoutingContainer'),

  WebViewContainer: () => import('../features/viewers/WebViewContainer'),
  PDFViewContainer: () => import('../features/viewers/PDFViewContainer'),
  MediaViewContainer: () => import('../features/viewers/MediaViewContainer'),
  FeedbackForm: () => import('../features/viewers/FeedbackForm'),
  FlexiBenefitsContainer: () => import('../features/webModules/FlexiBenefitsContainer'),
  RosteringModuleContainer: () => import('../features/webModules/RosteringModuleContainer'),

  OutOfOfficeContainer: () => import('../features/outOfOffice/OutOfOfficeContainer'),
  OutOfOfficeRequestContainer: () => import('../features/outOfOffice/OutOfOfficeRequestContainer'),
  OutOfOfficeSelectEmployeeContainer: () => import('../features/outOfOffice/OutOfOfficeSelectEmployeeContainer'),

  OnboardingModulesContainer: () => import('../features/onboarding/OnboardingModulesContainer'),
  OnboardingContainer: () => import('../features/onboarding/OnboardingContainer'),
  OnboardingPasswordContainer: () => import('../features/onboarding/OnboardingPasswordContainer'),
}

const components = new Map<SceneKey, ComponentType<object>>()

/** The component of a scene, always the same one for the same key. */
export function sceneComponent(key: SceneKey): ComponentType<object> {
  const known = components.get(key)
  if (known) return known
  const load = (scenes[key] ?? (() => import('./UnbuiltScene'))) as () => Promise<{ default: ComponentType<object> }>
  const component = lazy(load)
  components.set(key, component)
  return component
}

/** A scene whose code could not be loaded is asked for again when it is next drawn. */
export const forgetScene = (key: SceneKey): boolean => components.delete(key)

/**
 * Fetches a scene's code before it is drawn, so that it shows at once: React delays a page whose code it has to wait
 * for.
 */
export async function preload(key: SceneKey): Promise<void> {
  try {
    const scene = await scenes[key]?.()
    if (scene) components.set(key, scene.default as ComponentType<object>)
  } catch {
    // It is asked for again when the scene opens.
  }
}
