/*
 * Reads and changes bank, statutory and previous-employment details, and reads the compensation
 * info, which has no call to change it. The GET and POST of a group share a path, and its PUT adds
 * the `id` of the record.
 */
import { createController } from '../api/createController'

/**
 * `reasonIn` holds for the whole table here, so a refusal is explained by `data`, with `message`
 * used only where `data` has no text.
 */
export const myCompensationsActionExecute = createController(
  'v1/users/',
  {
    get_userCompensationInfo: ['MY_COMPENSATIONS_GET_COMPENSATION_INFO', 'GET company-user-compensation-info'],
    get_userBankInfo: ['MY_COMPENSATIONS_GET_BANK_INFO', 'GET user-bank-info'],
    get_userStatutoryInfo: ['MY_COMPENSATIONS_GET_STATUTORY_INFO', 'GET user-statutory-info'],
    get_userPreviousEmploymentIncome: [
      'MY_COMPENSATIONS_GET_PREVIOUS_EMPLOYMENT_INFO',
      'GET company-user-employment-income',
    ],
    post_userBankInfo: ['MY_COMPENSATIONS_POST_BANK_INFO', 'POST user-bank-info'],
    put_userBankInfo: ['MY_COMPENSATIONS_PUT_BANK_INFO', 'PUT user-bank-info/{{id}}'],
    post_userStatutoryInfo: ['MY_COMPENSATIONS_POST_STATUTORY_INFO', 'POST user-statutory-info'],
    put_userStatutoryInfo: ['MY_COMPENSATIONS_PUT_STATUTORY_INFO', 'PUT user-statutory-info/{{id}}'],
    post_userPreviousEmploymentInfo: [
      'MY_COMPENSATIONS_POST_PREVIOUS_EMPLOYMENT_INFO',
      'POST company-user-employment-income',
    ],
    put_userPreviousEmploymentInfo: [
      'MY_COMPENSATIONS_PUT_PREVIOUS_EMPLOYMENT_INFO',
      'PUT company-user-employment-income/{{id}}',
    ],
  },
  { reasonIn: 'data' },
)
