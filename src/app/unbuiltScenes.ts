/** Scenes that can be opened already but show only their key. One that is built moves to the table of its feature. */
interface UnbuiltScenes {
  // Earlier leave and travel screens
  LeavesActionsContainer: object
  MyLeavesContainer: object
  LeaveTypeContainer: object
  LeaveSummaryContainer: object
  LeavesContainer: object
  LeaveBalanceContainer: object
  LeaveTeamRequestContainer: object
  MyLeaveBalanceContainer: object
  EmployeeLeavesSearchContainer: object
  EmployeeLeavesContainer: object
  WithdrawnContainer: object
  SummaryContainer: object
  ManagerSummaryContainer: object
  LeaveRequestListContainer: object
  LeaveDraftListContainer: object
  TravelActionsContainer: object
  TravelTypeContainer: object
  MyTravelRequestContainer: object
  TravelFormEditContainer: object
  OneWayTravelEditContainer: object
  MultiCityTravelEditContainer: object
  TravelTeamRequestContainer: object
  LeaveModuleWithdrawnContainer: object
  EmployeeListContainer: object

  // Earlier expense screens
  TeamListContainer: object
  ExpenseActionsContainer: object
  ExpenseRequestContainer: object
  ExpenseTypesContainer: object
  EntertainmentExpenseContainer: object
  GenericExpenseContainer: object
  ExpenseTeamRequestContainer: object
  ExpenseWithdrawnRequestContainer: object
  MealAllowanceContainer: object
  TravelAllowanceContainer: object
  TransportationSingleMileageContainer: object
  TransportationMileageContainer: object
}

declare module '../platform/navigation' {
  interface SceneProps extends UnbuiltScenes {}
}
