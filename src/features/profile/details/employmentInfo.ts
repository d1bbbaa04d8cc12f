/*
 * Describes how employment records are laid out as rows, for RecordSection to draw. It is data
 * alone: there is no form beside it, and the order of the rows is given by the list.
 */
import type { SectionKind } from '../sections/RecordSection'
import { writeDate } from '../sections/values'

/**
 * The keys and the value of a row are separate names and needn't agree: "shift_worker" goes with
 * the value of shift_type, "employee_id" with employee_number, and "organisation" with
 * organization. Changing one to match the other would therefore look up something else. The hire
 * date is the only row with a write function; the others leave their values as they are.
 */
export const employmentInfoSection: SectionKind = {
  section: 'employment_info',
  title: 'profile.profile_details.employment_info',
  event: 'click_employment_info',
  rows: [
    { title: 'profile.employment_info.business_title', keys: ['business_title'], value: 'business_title' },
    { title: 'profile.employment_info.functional_title', keys: ['functional_title'], value: 'functional_title' },
    { title: 'profile.employment_info.employee_id', keys: ['employee_id'], value: 'employee_number' },
    { title: 'profile.employment_info.job_group', keys: ['job_group'], value: 'job_group' },
    { title: 'profile.employment_info.job_grade', keys: ['job_grade'], value: 'job_grade' },
    { title: 'profile.employment_info.contract_type', keys: ['contract_type'], value: 'contract_type' },
    { title: 'profile.employment_info.time_type', keys: ['time_type'], value: 'time_type' },
    { title: 'profile.employment_info.shift_worker', keys: ['shift_worker'], value: 'shift_type' },
    { title: 'profile.employment_info.location', keys: ['location'], value: 'location' },
    {
      title: 'profile.employment_info.hire_date',
      keys: ['hire_date'],
      value: 'hire_date',
      write: writeDate,
    },
    { title: 'profile.employment_info.confirmation_date', keys: ['confirmation_date'], value: 'confirmation_date' },
    { title: 'profile.employment_info.organization', keys: ['organisation'], value: 'organization' },
    { title: 'profile.employment_info.manager', keys: ['manager'], value: 'manager' },
    { title: 'profile.employment_info.time_in_position', keys: ['time_in_position'], value: 'time_in_position' },
    {
      title: 'profile.employment_info.length_of_service',
      keys: ['total_length_of_service'],
      value: 'total_length_of_service',
    },
    { title: 'profile.employment_info.employee_tag', value: 'employee_tag' },
  ],
  none: 'profile.family_card.no_record',
  hasCustomFields: true,
}
