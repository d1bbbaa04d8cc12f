/** What analytics calls the list of overtime claims and the claim that it opens. */
export const teamRequestScreen = {
  sceneName: 'time_tracking_team_request_screen',
  className: 'TimeTrackingTeamRequestScreen',
}
