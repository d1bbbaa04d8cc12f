/*
 * Keeps the work, personal and emergency contacts and how saving them went. Work and emergency
 * contacts follow the `section` rule, each with an error flag and message of its own; personal
 * contacts have neither, and take success and refusal alike. Saves use replyText, so that a reply
 * with empty `data` still shows its message.
 */
import type { StoreAction } from '../api/createController'
import { fromData, fromReply, replyText } from './replyFields'
import { noOutcome, saved, section } from './rules'
import { slice } from './slice'

const initial = {
  ...noOutcome,
  successMsg: '' as unknown,
  workContactInfoData: [] as unknown,
  workContactInfoEditable: null as unknown,
  workContactCustomFields: [] as unknown,
  workContactError: false,
  workContactErrorMsg: '' as unknown,
  personalContactsData: {} as unknown,
  personalContactEditable: null as unknown,
  personalContactCustomFields: [] as unknown,
  emergencyContactsData: [] as unknown,
  emergencyContactsEditable: null as unknown,
  emergencyContactCustomFields: [] as unknown,
  emergencyContactError: false,
  emergencyContactErrorMsg: '' as unknown,
}

/** A refusal may bring some of them all the same. */
const personalContacts = (action: StoreAction) => ({
  personalContactEditable: fromReply(action, 'is_editable'),
  personalContactsData: fromData(action),
  personalContactCustomFields: fromReply(action, 'custom_fields'),
})

/**
 * The sections here name no replacement for their data, so a refusal leaves the contacts of the
 * last load standing. Personal contacts differ: a refusal without `data` makes
 * personalContactsData undefined, which is not the initial {}, so its users must allow for both.
 */
export const myContactsReducer = slice(initial, {
  MY_CONTACTS_GET_WORK_CONTACT: section({
    data: 'workContactInfoData',
    isEditable: 'workContactInfoEditable',
    customFields: 'workContactCustomFields',
    failed: 'workContactError',
    message: 'workContactErrorMsg',
  }),
  MY_CONTACTS_GET_PERSONAL_CONTACT: { success: personalContacts, fail: personalContacts },
  MY_CONTACTS_GET_EMERGENCY_CONTACT: section({
    data: 'emergencyContactsData',
    isEditable: 'emergencyContactsEditable',
    customFields: 'emergencyContactCustomFields',
    failed: 'emergencyContactError',
    message: 'emergencyContactErrorMsg',
  }),
  MY_CONTACTS_PUT_WORK_CONTACT: saved(replyText),
  MY_CONTACTS_POST_PERSONAL_CONTACT: saved(replyText),
  MY_CONTACTS_PUT_PERSONAL_CONTACT: saved(replyText),
  MY_CONTACTS_POST_PERSONAL_ADDRESS: saved(replyText),
  MY_CONTACTS_PUT_PERSONAL_ADDRESS: saved(replyText),
  MY_CONTACTS_POST_EMERGENCY_CONTACT: saved(replyText),
  MY_CONTACTS_PUT_EMERGENCY_CONTACT: saved(replyText),
})
