/*
 * Reads, adds and changes a user's spouses, dependants and beneficiaries, three groups with the
 * same set of calls. A POST adds an entry, and a PUT names the entry by `id`.
 */
import { createController } from '../api/createController'

/**
 * The parameters of a PUT must hold `id`: it fills the path and stays in the body as well.
 */
export const myBeneficiariesActionExecute = createController(
  'v1/users/',
  {
    get_userSpousesInfo: ['MY_BENEFICIARIES_GET_SPOUSE_INFO', 'GET user-spouses'],
    get_userDependantsInfo: ['MY_BENEFICIARIES_GET_DEPENDANTS_INFO', 'GET user-dependents'],
    get_userBeneficiariesInfo: ['MY_BENEFICIARIES_GET_BENEFICIARIES_INFO', 'GET user-beneficiaries'],
    post_userSpouseInfo: ['MY_BENEFICIARIES_POST_SPOUSES_INFO', 'POST user-spouses'],
    post_userDependantsInfo: ['MY_BENEFICIARIES_POST_DEPENDANTS_INFO', 'POST user-dependents'],
    post_userBeneficiaryInfo: ['MY_BENEFICIARIES_POST_BENEFICIARY_INFO', 'POST user-beneficiaries'],
    put_userSpouseInfo: ['MY_BENEFICIARIES_PUT_SPOUSES_INFO', 'PUT user-spouses/{{id}}'],
    put_userDependantsInfo: ['MY_BENEFICIARIES_PUT_DEPENDANTS_INFO', 'PUT user-dependents/{{id}}'],
    put_userBeneficiaryInfo: ['MY_BENEFICIARIES_PUT_BENEFICIARY_INFO', 'PUT user-beneficiaries/{{id}}'],
  },
  { reasonIn: 'data' },
)
