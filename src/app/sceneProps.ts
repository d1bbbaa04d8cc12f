/*
 * Describes for the compiler which scenes can be named and what each is opened with; nothing of it
 * remains at run time. One interface maps a key to the shape of its properties, and the type of
 * the keys is derived from it, so adding or renaming an entry changes both together. The fuller
 * shapes belong to the features and come in as type-only imports, which load none of their code.
 * Entries typed as a plain object demand no fields, so a missing or misspelled property passes
 * unnoticed there.
 */
import type { NewsItem, UpcomingEvent } from '../features/home/news'
import type { DirectReport } from '../features/leave/balances/DirectReport'
import type { IncompleteLeave } from '../features/leave/IncompleteLeave'
import type { LeaveApplication, LeaveFormProps } from '../features/leave/apply/LeaveApplication'
import type { LeaveListProps } from '../features/leave/requests/LeaveModuleRequestListContainer'
import type { LeaveSummaryProps } from '../features/leave/requests/LeaveModuleSummaryContainer'
import type { LeavePolicy } from '../features/leave/LeavePolicy'
import type { LeaveRouteProps } from '../features/leave/requests/MyLeaveApprovalRoutingContainer'
import type { LeaveBalance, ReportBalances } from '../features/leave/balances/useBalances'
import type { NotificationItem } from '../features/notifications/inbox'
import type { Invitation } from '../features/onboarding/OnboardingPasswordContainer'
import type { Colleague } from '../features/outOfOffice/Colleague'
import type { MediaProps } from '../features/viewers/MediaViewContainer'
import type { WebPageProps } from '../features/viewers/WebViewContainer'
import type { ManagerDetails } from '../requests/ManagerDetails'
import type { RequestListContext, RequestModule } from '../requests/RequestListContext'

/** For a scene that needs no properties, or whose properties aren't described yet. */
type AnyProps = object

/** Every scene of the application, and what it is opened with. */
export interface SceneProps {
  // Start-up, navigation and request layer
  navigationBar: { index?: number }

  // Shared interface kit, request kit and translations
  PDFViewContainer: { view_document: string }
  WebViewContainer: WebPageProps
  OutOfOfficeContainer: AnyProps
  OutOfOfficeRequestContainer: AnyProps
  /**
   * The answer comes back through a callback: whoever opens the scene hands over the function that
   * takes the Colleague. A function has no JSON form, so these properties can't be written into an
   * address.
   */
  OutOfOfficeSelectEmployeeContainer: { onPress: (colleague: Colleague) => void }
  MediaViewContainer: MediaProps
  OnBehalfOfContainer: { action_type: RequestModule }
  FeedbackForm: AnyProps

  // Sign-in, home and notifications
  HelpAndSupportContainer: AnyProps
  AboutContainer: AnyProps
  EmailSettingsContainer: AnyProps
  /**
   * Takes a single UpcomingEvent under `item`, not a NewsItem as the key suggests.
   */
  NewsContainer: { item: UpcomingEvent }
  MoreModulesContainer: AnyProps
  /**
   * A whole list under `data`. An empty one meets the type too, so the screen has to cope with
   * having no items.
   */
  MoreHighlightsContainer: { data: NewsItem[] }
  LoginContainer: AnyProps
  /**
   * The flag has to stay optional: `startUp` chooses this scene by its key alone when an account
   * is stored, and gives no properties.
   */
  ReLoginContainer: { unauthenticated?: boolean }
  OnboardingContainer: AnyProps
  OnboardingPasswordContainer: Invitation
  OnboardingModulesContainer: AnyProps
  /**
   * `event` takes just these two strings. A third one, or a variable typed as plain `string`,
   * doesn't compile.
   */
  ResetPassword: { username: string; event: 'login' | 'relogin' }
  AppSettingsContainer: AnyProps
  SecuritySettingsContainer: AnyProps
  /**
   * Nothing ties the two fields together: a token without the flag, the flag without a token, and
   * `{}` all compile. Code that reads them must expect either to be undefined.
   */
  ChangePasswordContainer: { passwordIsExpired?: boolean; userToken?: string }
  /**
   * Picks the two fields it needs, so a caller can pass a whole NotificationItem held in a
   * variable or build just a title and a message. Their types follow NotificationItem when that
   * changes.
   */
  NotificationSummaryContainer: { data: Pick<NotificationItem, 'title' | 'message'> }

  // Leave and calendars
  LeaveModuleHomeContainer: { manager_details?: ManagerDetails }
  LeaveModuleBalanceContainer: {
    balance: LeaveBalance
    /** The others that the screen can show in its place. */
    policies: LeavePolicy[]
    /** Whose balance it is, if not the user's own. */
    directReport?: ReportBalances
    /**
     * Has the same name and type as in the home, team and calendar entries, so one value can be
     * handed on unchanged from scene to scene.
     */
    manager_details?: ManagerDetails
  }
  /**
   * Asks for the policies alone, where the entry above needs a balance as well.
   */
  MyLeaveModuleBalanceContainer: { policies: LeavePolicy[] }
  TeamLeaveSearchBalanceContainer: { reports: DirectReport[]; manager_details?: ManagerDetails }
  TeamLeaveBalanceContainer: {
    report: ReportBalances
    /**
     * Takes whatever type the id has in DirectReport, so a change there arrives here by itself.
     * The compiler can't tell whether this id and `report` belong to the same person; the caller
     * has to see to that.
     */
    userId: DirectReport['user']['id']
    manager_details?: ManagerDetails
  }
  LeaveModuleRequestListContainer: LeaveListProps
  LeaveModuleSummaryContainer: LeaveSummaryProps
  ApplyLeaveRequestListContainer: {
    /** What the home has just loaded. */
    policies: LeavePolicy[]
    /**
     * The argument 'leaves' ties the context to the leave module, as it does for the draft list
     * below.
     */
    leave_request_type: RequestListContext<'leaves'>
    incomplete?: IncompleteLeave
  }
  ApplyLeaveSummary: LeaveFormProps
  LeaveModuleDraftListContainer: { leave_request_type: RequestListContext<'leaves'> }
  /**
   * Has the same shape as the day selection below, so one LeaveApplication can serve both. A new
   * required field in it has to be supplied wherever either scene is opened.
   */
  SpecialLeaveContainer: LeaveApplication
  LeaveDaySelectionContainer: LeaveApplication
  MyLeaveApprovalRoutingContainer: LeaveRouteProps
  LeaveModuleCalendarModuleContainer: { manager_details?: ManagerDetails }
  CalendarModuleContainer: AnyProps

  // Time tracking, rostering and reports
  TimeTrackingContainer: AnyProps
  TimeTrackingListContainer: AnyProps
  TimeTrackedSummaryContainer: AnyProps
  ManualClockInContainer: AnyProps
  /**
   * Both fields are optional and independent, so `{ isDeepLink: true }` compiles without a `url`.
   */
  RosteringModuleContainer: { isDeepLink?: boolean; url?: string }
  GenerateReportContainer: AnyProps
  TimeTrackingTeamContainer: AnyProps
  TimeTrackingRosteringShiftContainer: AnyProps
  RosteringShiftClockInContainer: AnyProps
  LateClockInContainer: AnyProps
  OvertimeClaimContainer: AnyProps
  OvertimeTeamRequestList: AnyProps
  OvertimeClaimDetailContainer: AnyProps

  // Expense claims
  RequestContainer: AnyProps
  /**
   * To describe the properties of an entry like this, put their shape in place of `AnyProps`. From
   * then on, callers that leave out a required field stop compiling.
   */
  ExpenseMileageSummary: AnyProps
  ExpenseAllowanceSummary: AnyProps
  ExpenseApprovalRoutingContainer: AnyProps
  ExpenseGenericSummary: AnyProps
  TravelRequestSelectionScene: AnyProps
  ExpenseDraftListContainer: AnyProps
  ExpenseModuleHomeContainer: AnyProps
  ExpenseRequestListContainer: AnyProps
  ExpensePolicyListContainer: AnyProps
  GenericExpenseForm: AnyProps
  MileageExpenseForm: AnyProps
  AllowanceExpenseForm: AnyProps
  ExpenseGroupingListContainer: AnyProps

  // Travel and workflow requests
  TravelRequestListContainer: AnyProps
  TravelSummaryContainer: AnyProps
  TravelApprovalRoutingContainer: AnyProps
  TravelDraftListContainer: AnyProps
  TravelModuleHomeContainer: AnyProps
  TravelPolicyListContainer: AnyProps
  TravelForm: AnyProps
  WorkflowModuleHomeContainer: AnyProps
  WorkflowRequestListContainer: AnyProps
  WorkflowDraftListContainer: AnyProps
  WorkflowTemplateListContainer: AnyProps
  WorkflowForm: AnyProps
  WorkflowSummary: AnyProps
  WorkflowApprovalRoutingContainer: AnyProps

  // My details, contacts and background
  ProfileContainer: AnyProps
  ProfileDetailsContainer: AnyProps
  ProfileRequestContainer: AnyProps
  ProfileDetailsEditContainer: AnyProps
  ProfileEditIdentification: AnyProps
  ProfileIdentificationList: AnyProps
  ProfileVehicleInfoContainer: AnyProps
  OtherDetailsEditContainer: AnyProps
  MyContactsContainer: AnyProps
  MyContactsWorkEditContainer: AnyProps
  MyContactsPersonalEditContainer: AnyProps
  MyContactsPersonalAddressEditContainer: AnyProps
  MyContactsEmergencyEditContainer: AnyProps
  MyBackgroundContainer: AnyProps
  EducationHistoryEditContainer: AnyProps
  PreviousCareerEditContainer: AnyProps
  SkillEditContainer: AnyProps
  ProfessionalAffiliationEditContainer: AnyProps
  LanguageEditContainer: AnyProps
  ReferenceEditContainer: AnyProps
  YourQRCodeContainer: AnyProps
  ZoomQRContainer: AnyProps
  CustomFieldContainer: AnyProps

  // Compensation, family and beneficiaries
  PrevEmploymentIncomeEdit: AnyProps
  StatutoryInformationEditContainer: AnyProps
  BankDetailsEditContainer: AnyProps
  MyCompensationContainer: AnyProps
  FamilyBeneficiariesContainer: AnyProps
  MySpouseEditContainer: AnyProps
  MyDependentEditContainer: AnyProps
  MyBeneficiaryEditContainer: AnyProps

  // Company services
  SalesKitContainer: AnyProps
  SalesKitDetailContainer: AnyProps
  SalesSignUpContainer: AnyProps
  SalesKitListContainer: AnyProps
  CaseManagementHomeContainer: AnyProps
  CaseManagementAddCaseListContainer: AnyProps
  CaseManagementDetailContainer: AnyProps
  CaseManagementListContainer: AnyProps
  CaseManagementNewCaseContainer: AnyProps
  FolderListContainer: AnyProps
  DocumentListContainer: AnyProps
  DocumentViewContainer: AnyProps
  /**
   * Keys are matched letter by letter, and this one starts with a small letter, as `navigationBar`
   * does.
   */
  navigationAddressListBar: AnyProps
  ToolListContainer: AnyProps
  ToolListDirectoryContainer: AnyProps
  ChecklistActionsContainer: AnyProps
  ChecklistItemsContainer: AnyProps
  AddressListContainer: AnyProps
  UserDetailsContainer: AnyProps

  // Store, status check-in, spaces and web services
  SpacesContainer: AnyProps
  SpacesCheckin: AnyProps
  StoreCategoryContainer: AnyProps
  StoreShopByProductsContainer: AnyProps
  StoreSubcategoryContainer: AnyProps
  StoreProductContainer: AnyProps
  StoreProductDetailContainer: AnyProps
  /**
   * `isPaying` knows a payment page by `checkOnBack: true` in its properties, not by its key. This
   * type neither demands nor checks that field.
   */
  StorePaymentContainer: AnyProps
  StoreSuccessContainer: AnyProps
  StoreTransactionContainer: AnyProps
  StoreTransactionDetailContainer: AnyProps
  InsuranceContainer: AnyProps
  StatusCheckinContainer: AnyProps
  /**
   * `CheckIn` here and `Checkin` in the key above are spelled differently, and the two keys aren't
   * interchangeable.
   */
  StatusCheckInHomeContainer: AnyProps
  StatusCheckInFormContainer: AnyProps
  StatusCheckInListContainer: AnyProps
  /**
   * Repeats the fields of the rostering entry instead of sharing a type, so a change to one
   * doesn't reach the other.
   */
  FlexiBenefitsContainer: { isDeepLink?: boolean; url?: string }
  EwaConsentContainer: AnyProps
  EwaContainer: AnyProps

  // Earlier leave and travel screens
  LeavesActionsContainer: AnyProps
  MyLeavesContainer: AnyProps
  LeaveTypeContainer: AnyProps
  LeaveSummaryContainer: AnyProps
  LeavesContainer: AnyProps
  /**
   * A key apart from `LeaveModuleBalanceContainer`, which demands a balance and policies. Naming
   * this one by mistake compiles with any object, so the compiler gives no hint of the mix-up.
   */
  LeaveBalanceContainer: AnyProps
  LeaveTeamRequestContainer: AnyProps
  MyLeaveBalanceContainer: AnyProps
  EmployeeLeavesSearchContainer: AnyProps
  EmployeeLeavesContainer: AnyProps
  WithdrawnContainer: AnyProps
  SummaryContainer: AnyProps
  ManagerSummaryContainer: AnyProps
  LeaveRequestListContainer: AnyProps
  LeaveDraftListContainer: AnyProps
  TravelActionsContainer: AnyProps
  TravelTypeContainer: AnyProps
  MyTravelRequestContainer: AnyProps
  TravelFormEditContainer: AnyProps
  OneWayTravelEditContainer: AnyProps
  MultiCityTravelEditContainer: AnyProps
  TravelTeamRequestContainer: AnyProps
  LeaveModuleWithdrawnContainer: AnyProps
  EmployeeListContainer: AnyProps

  // Earlier expense screens
  TeamListContainer: AnyProps
  ExpenseActionsContainer: AnyProps
  /**
   * Close in name to `RequestContainer` and `ExpenseRequestListContainer`, yet a scene of its own.
   * As all three take any object, only the key tells them apart.
   */
  ExpenseRequestContainer: AnyProps
  ExpenseTypesContainer: AnyProps
  EntertainmentExpenseContainer: AnyProps
  GenericExpenseContainer: AnyProps
  ExpenseTeamRequestContainer: AnyProps
  ExpenseWithdrawnRequestContainer: AnyProps
  MealAllowanceContainer: AnyProps
  TravelAllowanceContainer: AnyProps
  TransportationSingleMileageContainer: AnyProps
  TransportationMileageContainer: AnyProps
}

/**
 * A union of the literal keys: 'LoginContainer' fits, 'loginContainer' doesn't compile. A string
 * that arrives at run time needs a check of its own, because the type is gone by then.
 */
export type SceneKey = keyof SceneProps
