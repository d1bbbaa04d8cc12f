/*
 * Reads the choices for form fields, such as titles, genders and nationalities. The routes are
 * fixed and take no parameters, so a token and an action name are enough. Each list has its own
 * operation, which lets several be loaded side by side without mixing up their answers.
 */
import { createController } from '../api/createController'

export const typesActionExecute = createController(
  'v1/users/types/',
  {
    get_all_contact_types: ['TYPES_GET_CONTACT_TYPES', 'GET user-contact-types'],
    get_all_address_types: ['TYPES_GET_ADDRESS_TYPES', 'GET address-types'],
    get_all_relationship_types: ['TYPES_GET_RELATIONSHIP_TYPES', 'GET relationship-types'],
    get_all_user_titles: ['TYPES_GET_USER_TITLES', 'GET user-titles'],
    get_all_gender_types: ['TYPES_GET_USER_GENDER_TYPES', 'GET user-genders'],
    get_all_marital_status: ['TYPES_GET_USER_MARITAL_STATUS', 'GET user-marital-statuses'],
    get_all_religion_types: ['TYPES_GET_USER_RELIGION', 'GET user-religions'],
    get_all_ethnic_types: ['TYPES_GET_USER_ETHNIC_TYPES', 'GET user-ethnics'],
    get_all_nationality_types: ['TYPES_GET_USER_NATIONALITIES', 'GET user-nationalities'],
  },
  { reasonIn: 'data' },
)
