/*
 * Reads and changes personal, identification and vehicle details; employment info is read only.
 * Personal info has a PUT but no POST, whereas identification and vehicles have both.
 */
import { createController } from '../api/createController'

/**
 * Refusals of these calls explain themselves in `data`, so form errors are looked for there before
 * `message`.
 */
export const myDetailsActionExecute = createController(
  'v1/users/',
  {
    get_userPersonalInfo: ['MY_DETAILS_GET_PERSONAL_INFO', 'GET user-personal-info'],
    put_userPersonalInfo: ['MY_DETAILS_PUT_PERSONAL_INFO', 'PUT user-personal-info/{{id}}'],
    get_userEmploymentInfo: ['MY_DETAILS_GET_EMPLOYMENT_INFO', 'GET employment-info'],
    get_userIdentificationInfo: ['MY_DETAILS_GET_IDENTIFICATION_INFO', 'GET user-identification'],
    post_userIdentificationInfo: ['MY_DETAILS_POST_IDENTIFICATION_INFO', 'POST user-identification'],
    put_userIdentificationInfo: ['MY_DETAILS_PUT_IDENTFICATION_INFO', 'PUT user-identification/{{id}}'],
    get_userVehicleInfo: ['MY_DETAILS_GET_VEHICLE_INFO', 'GET user-vehicle-info'],
    post_userVehicleInfo: ['MY_DETAILS_POST_VEHICLE_INFO', 'POST user-vehicle-info'],
    put_userVehicleInfo: ['MY_DETAILS_PUT_VEHICLE_INFO', 'PUT user-vehicle-info/{{id}}'],
  },
  { reasonIn: 'data' },
)
