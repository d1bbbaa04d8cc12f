/*
 * Describes the records on pay: bank accounts, statutory contributions and income from an earlier
 * employer. These are declarations only, in which each field names how its value is read, and code
 * that handles any RecordKind does the work.
 */
import { banks, taxBranches } from '../lookups'
import { amount, day, digits, entryOf, flag, required, shownAs, words } from './fields'
import type { RecordKind } from './RecordKind'

export const bankAccounts: RecordKind = {
  path: 'user-bank-info',
  section: 'my_bank',
  none: 'You have no bank account on record yet.',
  fields: {
    account_name: required(words, 'my_bank_name_on_account'),
    account_number: required(digits, 'my_bank_bank_account_number'),
    bank_id: required(entryOf(banks, 'bank_name'), 'my_bank_bank_name'),
  },
  pictureName: 'attachment_file_name',
  // Replies carry the bank's code beside its id, so id 2 brings 'NSB'. The code is looked up each
  // time and not stored; an id that no bank has gives null.
  derive: ({ bank_id }) => ({ bank_code: banks.find(({ id }) => id === bank_id)?.code ?? null }),
}

/**
 * No field is required, so a person may leave any of it open.
 */
export const statutoryInfo: RecordKind = {
  path: 'user-statutory-info',
  section: 'my_statutory',
  isSingle: true,
  fields: {
    is_fresh_graduate: flag,
    contribute_to_epf: flag,
    epf_number: words,
    epf_contribution: amount,
    use_old_ic: flag,
    old_id_number: shownAs('old_ic_number', words),
    contribute_to_socso: flag,
    socso_number: words,
    income_tax_number: words,
    income_tax_branch_id: entryOf(taxBranches, 'income_tax_branch_name'),
    contribute_to_eis: flag,
    contribute_to_zakat: flag,
    zakat_amount: amount,
    zakat_number: words,
  },
}

/**
 * income('from') gives 'my_previous_employment_info_from'.
 */
const income = (field: string) => `my_previous_employment_info_${field}`

export const previousIncome: RecordKind = {
  path: 'company-user-employment-income',
  section: 'my_previous_employment_info',
  none: 'You have not told us of an earlier income.',
  isSingle: true,
  fields: {
    from_date: required(day, income('from')),
    to_date: required(day, income('to')),
    total_gross_remuneration: required(amount, income('total_gross_remuneration')),
    total_epf_contribution: required(amount, income('total_epf_contribution')),
    total_income_tax_deducted: required(amount, income('total_income_tax_deducted')),
  },
}
