/*
 * Answers the helpdesk calls: the choices for a new case, the person's own cases, and sending,
 * commenting and withdrawing. Cases live in `company.cases`, newest first, and are changed in
 * place. Whatever touches an existing case gets it from `findOwn`, and each change waits until all
 * checks have passed.
 */
import { timestamp } from '../../requests/approvals'
import { type Call, ok, refuse, type Routes, text } from '../../routes'
import { keepUploads, readUploads } from '../../uploads'
import { addCase, type Case, caseItem, caseRecord, threadRecords } from './cases'
import { CASE_TYPES, CATEGORIES, categoryRecord } from './categories'

const created = (message: string, data?: object) => ok(data, { status: 201, message })

/**
 * Throws the refusal instead of returning it, so that callers can go on with a case in hand. A
 * colleague's case and an unknown id get the same answer. An id that is no number becomes NaN,
 * which equals nothing.
 */
function findOwn({ company, person }: Call, id: unknown): Case {
  const found = company.cases.find((one) => one.person === person && one.id === Number(id))
  if (!found) throw refuse('This case does not exist.', 404)
  return found
}

export const helpdesk: Routes = {
  'GET v1/cases/get-categories': () => ok({ categories: CATEGORIES.map(categoryRecord) }),
  'GET v1/cases/get-case-types': () => ok({ caseTypes: CASE_TYPES }),

  'GET v1/cases/list': ({ company, person }) =>
    ok({ cases: company.cases.filter((one) => one.person === person).map(caseItem) }),
  'GET v1/cases/show/:id': (call) => ok({ userCaseRequest: caseRecord(findOwn(call, call.params.id)) }),

  'POST v1/cases/create': ({ company, person, body }) => {
    const category = CATEGORIES.find(({ id }) => id === Number(body.case_category_id))
    // Looks only within the chosen category: subcategory 12 is found under category 1 but refused
    // under 2.
    const subCategory = category?.subCategories.find(({ id }) => id === Number(body.case_subcategory_id))
    const type = CASE_TYPES.find(({ id }) => id === Number(body.case_type_id))
    const location = text(body.location)
    const description = text(body.description)
    const uploads = readUploads(body.attachments)
    if (!subCategory || subCategory.isRetired) return refuse('Please choose another category.')
    if (!type) return refuse('Please choose a case type.')
    if (!location) return refuse('Please say where you are.')
    if (!description) return refuse('Please describe your case.')
    // Most subcategories do without a file; this concerns the ones that are marked.
    if (subCategory.needsAttachment && uploads.length === 0) return refuse('Please attach a file.')

    // Files are kept only now, so that a refused case leaves none behind.
    const attachments = keepUploads(company, uploads)
    addCase(company.cases, { person, subCategory, type, location, description, attachments, createdAt: timestamp() })
    return created('Your case was sent.')
  },
  'POST v1/cases/create-thread': (call) => {
    const { company, person, body } = call
    const found = findOwn(call, body.user_case_request_id)
    const message = text(body.message)
    // Anything but a list counts as no files.
    const files = Array.isArray(body.attachments) ? body.attachments : []
    // The content itself comes under the name of an address.
    const uploads = readUploads(files.map((file) => ({ name: file?.file_name, content: file?.file_url })))
    // One of the two is enough, so a comment can consist of files alone. The status isn't asked
    // for, as closed cases take comments too.
    if (!message && uploads.length === 0) return refuse('Please write a comment or attach a file.')

    found.comments.unshift({ author: person, message, attachments: keepUploads(company, uploads) })
    return created('Your comment was sent.', { threads: threadRecords(found) })
  },
  'POST v1/cases/delete/:id': (call) => {
    const found = findOwn(call, call.params.id)
    const message = text(call.body.message)
    if (!message) return refuse('Please say why you withdraw the case.')
    // Closed and withdrawn cases both end here, which also stops a second withdrawal.
    if (found.status !== 'In Review') return refuse('This case is not in review any more.')

    found.status = 'Withdrawn'
    // The helpdesk reads the reason where it reads everything else about the case.
    found.comments.unshift({ author: call.person, message, attachments: [] })
    return ok()
  },
}
