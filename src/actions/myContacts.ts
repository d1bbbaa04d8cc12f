/*
 * Reads and changes work, personal and emergency contacts, and writes personal addresses. Work
 * contacts can be read and changed but not added here, and addresses have no read of their own in
 * this table.
 */
import { createController } from '../api/createController'

/**
 * A POST needs no `id`, but a PUT does: `id` 4 makes `put_userPersonalAddress` call
 * `user-addresses/4`.
 */
export const myContactsActionExecute = createController(
  'v1/users/',
  {
    get_userWorkContact: ['MY_CONTACTS_GET_WORK_CONTACT', 'GET user-work-contacts'],
    get_userPersonalContact: ['MY_CONTACTS_GET_PERSONAL_CONTACT', 'GET user-personal-contacts'],
    get_userEmergencyContact: ['MY_CONTACTS_GET_EMERGENCY_CONTACT', 'GET user-emergency-contacts'],
    put_userWorkContact: ['MY_CONTACTS_PUT_WORK_CONTACT', 'PUT user-work-contacts/{{id}}'],
    post_userPersonalContact: ['MY_CONTACTS_POST_PERSONAL_CONTACT', 'POST user-personal-contacts'],
    put_userPersonalContact: ['MY_CONTACTS_PUT_PERSONAL_CONTACT', 'PUT user-personal-contacts/{{id}}'],
    post_userPersonalAddress: ['MY_CONTACTS_POST_PERSONAL_ADDRESS', 'POST user-addresses'],
    put_userPersonalAddress: ['MY_CONTACTS_PUT_PERSONAL_ADDRESS', 'PUT user-addresses/{{id}}'],
    put_userEmergencyContact: ['MY_CONTACTS_PUT_EMERGENCY_CONTACT', 'PUT user-emergency-contacts/{{id}}'],
    post_userEmergencyContact: ['MY_CONTACTS_POST_EMERGENCY_CONTACT', 'POST user-emergency-contacts'],
  },
  { reasonIn: 'data' },
)
