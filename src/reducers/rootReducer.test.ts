/*
 * Checks the reducers through the whole state. A table hands single actions to rootReducer and
 * compares all slices, so that a change in the wrong slice shows as well as a missing one. The
 * other two tests send actions through a store with a prepared answer, to check what an invitation
 * leaves behind and what logging out clears.
 */
import { authActionExecute } from '../actions/auth'
import { userActionExecute } from '../actions/user'
import { answerWith } from '../api/answerWith'
import { rootReducer, type RootState } from './rootReducer'
import { createAppStore } from './store'

/**
 * Slices and fields are taken from a fresh store, so a new slice is part of the table's comparison
 * without being listed here.
 */
const initial = createAppStore().getState()

/**
 * Puts 'earlier' into every field, whatever its type: { data: {} } becomes { data: 'earlier' }.
 * This way a field that is set to its initial value still counts as changed. Optional fields that
 * are missing at the start aren't covered.
 */
const earlier = (slice: object) => Object.fromEntries(Object.keys(slice).map((field) => [field, 'earlier']))
const used = Object.fromEntries(Object.entries(initial).map(([key, slice]) => [key, earlier(slice)]))

/**
 * These four fields make up checkInDetail; the status and the list that come with them in the
 * reply belong in fields of their own.
 */
const activeCheckin = { check_in: '2026-03-02 09:00', space_id: 4, name: 'Level 3', check_in_timezone: 'Asia/Tokyo' }

// The action's name picks the rule: REQUEST_ runs `request`, RESPONSE_ with _SUCCESS or _FAIL runs
// `success` or `fail`, and a bare name runs `plain`. Two rows have the same reply, empty `data`
// and the message 'Saved', but end differently: the bank details store '' through fromData, the
// delegation stores 'Saved' through replyText.
test.each<[action: string, response: unknown, slice: keyof RootState, changes: object]>([
  [
    'RESPONSE_EXPENSES_GET_REQUESTS_SUCCESS',
    { data: [7], pagination: { has_more: 1 } },
    'expensesReducer',
    { error: false, requests: [7], paginationDetails: { has_more: 1 }, expenseRequestListMsg: '' },
  ],
  [
    'RESPONSE_EXPENSES_GET_REQUESTS_FAIL',
    { message: 'Down' },
    'expensesReducer',
    { error: true, errorMsg: { message: 'Down' } },
  ],
  ['RESPONSE_EXPENSES_POST_CREATE_REQUEST_FAIL', { message: 'No' }, 'expensesReducer', { error: true, errorMsg: 'No' }],
  ['REQUEST_EXPENSES_GET_APPROVAL_REQUEST_SUMMARY', undefined, 'expensesReducer', { requestDetail: null }],
  ['RESPONSE_WORKFLOW_DELETE_REQUEST_SUCCESS', { data: [8] }, 'workflowReducer', { error: false, requests: [8] }],
  ['WORKFLOW_CLEAR_APPROVAL_REQUESTS', undefined, 'workflowReducer', { isReset: true }],
  [
    'RESPONSE_USER_GET_WITHDRAWN_TRANSACTION_SUCCESS',
    { data: [9], message: 'End' },
    'leaveReducer',
    { leaveRequestList: [9], paginationDetails: {}, leaveRequestListMessage: 'End' },
  ],
  [
    'RESPONSE_USER_POST_CANCEL_LEAVE_REQUEST_FAIL',
    { data: 'E17', message: 'Too late' },
    'leaveReducer',
    { error: true, errorMsg: 'Too late' },
  ],
  ['RESPONSE_DOCUMENTMANAGER_GET_FOLDERS_FAIL', {}, 'documentManagerReducer', { folderList: [], documentList: [] }],
  [
    'RESPONSE_MY_DETAILS_GET_VEHICLE_INFO_FAIL',
    { message: 'Hidden', is_editable: 0 },
    'myDetailsReducer',
    { vehicleInfoError: true, vehicleInfoErrorMsg: 'Hidden', vehicleInfoEditable: 0 },
  ],
  [
    'RESPONSE_MY_CONTACTS_GET_PERSONAL_CONTACT_FAIL',
    { data: { contacts: [7] }, is_editable: 0, custom_fields: [8] },
    'myContactsReducer',
    { personalContactsData: { contacts: [7] }, personalContactEditable: 0, personalContactCustomFields: [8] },
  ],
  [
    'RESPONSE_MY_COMPENSATIONS_GET_COMPENSATION_INFO_FAIL',
    { message: 'Hidden', is_editable: 0 },
    'myCompensationsReducer',
    { compensationInfo: [], compensationInfoErr: true, compensationInfoMsg: 'Hidden' },
  ],
  [
    'RESPONSE_MY_COMPENSATIONS_PUT_BANK_INFO_SUCCESS',
    { data: '', message: 'Saved' },
    'myCompensationsReducer',
    { error: false, successMsg: '' },
  ],
  [
    'RESPONSE_OOO_CREATE_DELEGATION_SUCCESS',
    { data: '', message: 'Saved' },
    'oooReducer',
    { error: false, successMsg: 'Saved' },
  ],
  [
    'RESPONSE_SALESKIT_GET_SUB_FOLDER_LIST_SUCCESS',
    { data: { folders: [1], files: [2], form: [3], public_link: '' } },
    'saleskitReducer',
    { saleskitSubFolder: [1], saleskitSubFolderFiles: [2], saleskitForm: [3], saleskitShareLink: null },
  ],
  ['RESPONSE_SERVICES_GET_HISTORY_SUCCESS', { data: [5] }, 'servicesReducer', { transactions: [5] }],
  [
    'RESPONSE_SPACES_GET_ACTIVE_CHECKINS_SUCCESS',
    { data: { check_in_status: 1, ...activeCheckin, check_in_list: null } },
    'spacesReducer',
    { checkInStatus: 1, checkInDetail: activeCheckin, checkInList: [] },
  ],
  [
    'RESPONSE_SPACES_GET_ACTIVE_CHECKINS_SUCCESS',
    { data: { check_in_status: 0, check_in_list: [6] } },
    'spacesReducer',
    { checkInStatus: 0, checkInDetail: {}, checkInList: [6] },
  ],
  ['RESPONSE_EWA_POST_CONSENT_FAIL', { data: 'Refused' }, 'ewaReducer', { data: 'Refused' }],
])('%s with %j changes %s alone, by %j', (type, response, slice, changes) => {
  const action = { type, response: response as undefined }
  const after = rootReducer(used as unknown as RootState, action)
  // Each field that a row doesn't name must still be 'earlier', so `changes` has to list all that
  // the action alters.
  expect(after).toEqual({ ...used, [slice]: { ...used[slice], ...changes } })
})

test('an invitation hands over for whom it is', async () => {
  const store = createAppStore()
  answerWith({ status: 200, data: { email: 'aisyah@example.com', token: 'invited' } })
  await store.dispatch(userActionExecute(null, 'get_userOnboarding', { invitationCode: 'AB123' }))
  expect(store.getState().userReducer).toMatchObject({ email: 'aisyah@example.com', token: 'invited' })

  // The same store goes on, so null shows that the first invitation's values were cleared; in a
  // new store it might just be the initial value.
  answerWith({ status: 200 })
  await store.dispatch(userActionExecute(null, 'get_userOnboarding', { invitationCode: 'AB123' }))
  expect(store.getState().userReducer).toMatchObject({ email: null, token: null })
})

test('logging out empties all slices but the version before its call leaves the device', async () => {
  const store = createAppStore(used as unknown as RootState)
  const states: RootState[] = []
  // Notes the state at the moment of the call, which is how the test sees that the slices are
  // emptied before the reply.
  answerWith({ status: 200 }, 200, () => states.push(store.getState()))
  await store.dispatch(authActionExecute('token', 'post_userLogOut'))
  // Fails as soon as a slice is added or removed, which is the time to decide whether logging out
  // should empty it.
  expect(Object.keys(initial)).toHaveLength(31)
  const left = { ...initial, versionReducer: used.versionReducer }
  // One state is from the call and one from the end. A second call would add a third entry and
  // fail the test, as would a call that never happens.
  expect([...states, store.getState()]).toEqual([left, left])
})
