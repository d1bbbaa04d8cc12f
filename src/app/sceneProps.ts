import type { NewsItem, UpcomingEvent } from '../features/home/news'
import type { DirectReport } from '../features/leave/DirectReport'
import type { IncompleteLeave } from '../features/leave/IncompleteLeave'
import type { LeaveApplication, LeaveFormProps } from '../features/leave/LeaveApplication'
import type { LeaveListProps } from '../features/leave/LeaveModuleRequestListContainer'
import type { LeaveSummaryProps } from '../features/leave/LeaveModuleSummaryContainer'
import type { LeavePolicy } from '../features/leave/LeavePolicy'
import type { LeaveRouteProps } from '../features/leave/MyLeaveApprovalRoutingContainer'
import type { LeaveBalance, ReportBalances } from '../features/leave/useBalances'
import type { NotificationItem } from '../features/notifications/inbox'
import type { Invitation } from '../features/onboarding/OnboardingPasswordContainer'
import type { Colleague } from '../features/outOfOffice/Colleague'
import type { MediaProps } from '../features/viewers/MediaViewContainer'
import type { WebPageProps } from '../features/viewers/WebViewContainer'
import type { ManagerDetails } from '../requests/ManagerDetails'
import type { RequestListContext, RequestModule } from '../requests/RequestListContext'

/** A scene that takes any properties, or none. */
type Open = object

/** Every scene of the application, and what it is opened with. */
export interface SceneProps {
  // Start-up, navigation and request layer
  navigationBar: { index?: number }

  // Shared interface kit, request kit and translations
  PDFViewContainer: { view_document: string }
  WebViewContainer: WebPageProps
  OutOfOfficeContainer: Open
  OutOfOfficeRequestContainer: Open
  OutOfOfficeSelectEmployeeContainer: { onPress: (colleague: Colleague) => void }
  MediaViewContainer: MediaProps
  OnBehalfOfContainer: { action_type: RequestModule }
  FeedbackForm: Open

  // Sign-in, home and notifications
  HelpAndSupportContainer: Open
  AboutContainer: Open
  EmailSettingsContainer: Open
  NewsContainer: { item: UpcomingEvent }
  MoreModulesContainer: Open
  MoreHighlightsContainer: { data: NewsItem[] }
  LoginContainer: Open
  ReLoginContainer: { unauthenticated?: boolean }
  OnboardingContainer: Open
  OnboardingPasswordContainer: Invitation
  OnboardingModulesContainer: Open
  ResetPassword: { username: string; event: 'login' | 'relogin' }
  AppSettingsContainer: Open
  SecuritySettingsContainer: Open
  ChangePasswordContainer: { passwordIsExpired?: boolean; userToken?: string }
  NotificationSummaryContainer: { data: Pick<NotificationItem, 'title' | 'message'> }

  // Leave and calendars
  LeaveModuleHomeContainer: { manager_details?: ManagerDetails }
  LeaveModuleBalanceContainer: {
    balance: LeaveBalance
    /** The others that the screen can show in its place. */
    policies: LeavePolicy[]
    /** Whose balance it is, if not the user's own. */
    directReport?: ReportBalances
    manager_details?: ManagerDetails
  }
  MyLeaveModuleBalanceContainer: { policies: LeavePolicy[] }
  TeamLeaveSearchBalanceContainer: { reports: DirectReport[]; manager_details?: ManagerDetails }
  TeamLeaveBalanceContainer: {
    report: ReportBalances
    userId: DirectReport['user']['id']
    manager_details?: ManagerDetails
  }
  LeaveModuleRequestListContainer: LeaveListProps
  LeaveModuleSummaryContainer: LeaveSummaryProps
  ApplyLeaveRequestListContainer: {
    /** What the home has just loaded. */
    policies: LeavePolicy[]
    leave_request_type: RequestListContext<'leaves'>
    incomplete?: IncompleteLeave
  }
  ApplyLeaveSummary: LeaveFormProps
  LeaveModuleDraftListContainer: { leave_request_type: RequestListContext<'leaves'> }
  SpecialLeaveContainer: LeaveApplication
  LeaveDaySelectionContainer: LeaveApplication
  MyLeaveApprovalRoutingContainer: LeaveRouteProps
  LeaveModuleCalendarModuleContainer: { manager_details?: ManagerDetails }
  CalendarModuleContainer: Open

  // Time tracking, rostering and reports
  TimeTrackingContainer: Open
  TimeTrackingListContainer: Open
  TimeTrackedSummaryContainer: Open
  ManualClockInContainer: Open
  RosteringModuleContainer: Open
  GenerateReportContainer: Open
  TimeTrackingTeamContainer: Open
  TimeTrackingRosteringShiftContainer: Open
  RosteringShiftClockInContainer: Open
  LateClockInContainer: Open
  OvertimeClaimContainer: Open
  OvertimeTeamRequestList: Open
  OvertimeClaimDetailContainer: Open

  // Expense claims
  RequestContainer: Open
  ExpenseMileageSummary: Open
  ExpenseAllowanceSummary: Open
  ExpenseApprovalRoutingContainer: Open
  ExpenseGenericSummary: Open
  TravelRequestSelectionScene: Open
  ExpenseDraftListContainer: Open
  ExpenseModuleHomeContainer: Open
  ExpenseRequestListContainer: Open
  ExpensePolicyListContainer: Open
  GenericExpenseForm: Open
  MileageExpenseForm: Open
  AllowanceExpenseForm: Open
  ExpenseGroupingListContainer: Open

  // Travel and workflow requests
  TravelRequestListContainer: Open
  TravelSummaryContainer: Open
  TravelApprovalRoutingContainer: Open
  TravelDraftListContainer: Open
  TravelModuleHomeContainer: Open
  TravelPolicyListContainer: Open
  TravelForm: Open
  WorkflowModuleHomeContainer: Open
  WorkflowRequestListContainer: Open
  WorkflowDraftListContainer: Open
  WorkflowTemplateListContainer: Open
  WorkflowForm: Open
  WorkflowSummary: Open
  WorkflowApprovalRoutingContainer: Open

  // My details, contacts and background
  ProfileContainer: Open
  ProfileDetailsContainer: Open
  ProfileRequestContainer: Open
  ProfileDetailsEditContainer: Open
  ProfileEditIdentification: Open
  ProfileIdentificationList: Open
  ProfileVehicleInfoContainer: Open
  OtherDetailsEditContainer: Open
  MyContactsContainer: Open
  MyContactsWorkEditContainer: Open
  MyContactsPersonalEditContainer: Open
  MyContactsPersonalAddressEditContainer: Open
  MyContactsEmergencyEditContainer: Open
  MyBackgroundContainer: Open
  EducationHistoryEditContainer: Open
  PreviousCareerEditContainer: Open
  SkillEditContainer: Open
  ProfessionalAffiliationEditContainer: Open
  LanguageEditContainer: Open
  ReferenceEditContainer: Open
  YourQRCodeContainer: Open
  ZoomQRContainer: Open
  CustomFieldContainer: Open

  // Compensation, family and beneficiaries
  PrevEmploymentIncomeEdit: Open
  StatutoryInformationEditContainer: Open
  BankDetailsEditContainer: Open
  MyCompensationContainer: Open
  FamilyBeneficiariesContainer: Open
  MySpouseEditContainer: Open
  MyDependentEditContainer: Open
  MyBeneficiaryEditContainer: Open

  // Company services
  SalesKitContainer: Open
  SalesKitDetailContainer: Open
  SalesSignUpContainer: Open
  SalesKitListContainer: Open
  CaseManagementHomeContainer: Open
  CaseManagementAddCaseListContainer: Open
  CaseManagementDetailContainer: Open
  CaseManagementListContainer: Open
  CaseManagementNewCaseContainer: Open
  FolderListContainer: Open
  DocumentListContainer: Open
  DocumentViewContainer: Open
  navigationAddressListBar: Open
  ToolListContainer: Open
  ToolListDirectoryContainer: Open
  ChecklistActionsContainer: Open
  ChecklistItemsContainer: Open
  AddressListContainer: Open
  UserDetailsContainer: Open

  // Store, status check-in, spaces and web services
  SpacesContainer: Open
  SpacesCheckin: Open
  StoreCategoryContainer: Open
  StoreShopByProductsContainer: Open
  StoreSubcategoryContainer: Open
  StoreProductContainer: Open
  StoreProductDetailContainer: Open
  StorePaymentContainer: Open
  StoreSuccessContainer: Open
  StoreTransactionContainer: Open
  StoreTransactionDetailContainer: Open
  InsuranceContainer: Open
  StatusCheckinContainer: Open
  StatusCheckInHomeContainer: Open
  StatusCheckInFormContainer: Open
  StatusCheckInListContainer: Open
  FlexiBenefitsContainer: { isDeepLink?: boolean; url?: string }
  EwaConsentContainer: Open
  EwaContainer: Open

  // Earlier leave and travel screens
  LeavesActionsContainer: Open
  MyLeavesContainer: Open
  LeaveTypeContainer: Open
  LeaveSummaryContainer: Open
  LeavesContainer: Open
  LeaveBalanceContainer: Open
  LeaveTeamRequestContainer: Open
  MyLeaveBalanceContainer: Open
  EmployeeLeavesSearchContainer: Open
  EmployeeLeavesContainer: Open
  WithdrawnContainer: Open
  SummaryContainer: Open
  ManagerSummaryContainer: Open
  LeaveRequestListContainer: Open
  LeaveDraftListContainer: Open
  TravelActionsContainer: Open
  TravelTypeContainer: Open
  MyTravelRequestContainer: Open
  TravelFormEditContainer: Open
  OneWayTravelEditContainer: Open
  MultiCityTravelEditContainer: Open
  TravelTeamRequestContainer: Open
  LeaveModuleWithdrawnContainer: Open
  EmployeeListContainer: Open

  // Earlier expense screens
  TeamListContainer: Open
  ExpenseActionsContainer: Open
  ExpenseRequestContainer: Open
  ExpenseTypesContainer: Open
  EntertainmentExpenseContainer: Open
  GenericExpenseContainer: Open
  ExpenseTeamRequestContainer: Open
  ExpenseWithdrawnRequestContainer: Open
  MealAllowanceContainer: Open
  TravelAllowanceContainer: Open
  TransportationSingleMileageContainer: Open
  TransportationMileageContainer: Open
}

export type SceneKey = keyof SceneProps
