/*
 * Answers the workflow calls. Templates are listed and read, and a new request is checked, stored
 * and announced to its approver here. Lists, withdrawals and decisions go to the request functions
 * shared with other areas, which reach the workflow's data through `workflowModule`. Refusals are
 * thrown, so a handler simply stops at the step that fails.
 */
import { Status, timestamp } from '../../requests/approvals'
import { askApprover } from '../../requests/news'
import { findOwn, listOwn, withdraw } from '../../requests/ownRequests'
import { decideOne, findTurn, listTurns } from '../../requests/teamRequests'
import { ok, refuse, type Routes, text } from '../../routes'
import { readFields } from './readFields'
import { approvalItem, approvalRequestRecord, fieldRecords, ownItem, ownRequestRecord, templateRecord } from './records'
import { addRequest } from './requests'
import { type Template, TEMPLATES } from './templates'
import { workflowModule } from './workflowModule'

/**
 * Template ids are numbers from 1 on. A missing or non-numeric id becomes NaN, which equals no id,
 * and so ends in the 404 as well.
 */
function findTemplate(id: string | undefined): Template {
  const template = TEMPLATES.find((one) => one.id === Number(id))
  if (!template) throw refuse('This kind of workflow does not exist any more.', 404)
  return template
}

export const workflow: Routes = {
  'GET v1/users/workflow/company-workflow-templates': () => ok(TEMPLATES.map(templateRecord)),
  'GET v1/users/workflow/company-workflow-templates/:id': ({ params }) => ok(fieldRecords(findTemplate(params.id))),

  'POST v1/users/workflow/requests': ({ company, person, body }) => {
    const template = findTemplate(text(body.template_id))
    // Must come before `addRequest`: a refused field throws here, while nothing is stored yet.
    const filled = readFields(template, body.fields)
    const request = addRequest(company.workflow, { person, template, filled, submittedAt: timestamp() })
    askApprover(workflowModule, company, request)
    return ok()
  },
  'GET v1/users/workflow/requests': (call) => {
    // The parameter may be repeated, so one match among its values is enough.
    const isWithdrawn = call.query.getAll('status[]').map(Number).includes(Status.withdrawn)
    return listOwn(workflowModule, call, ownItem, isWithdrawn)
  },
  'GET v1/users/workflow/requests/:id': (call) => ok(ownRequestRecord(findOwn(workflowModule, call))),
  'DELETE v1/users/workflow/requests/:id/withdraw': (call) => {
    withdraw(findOwn(workflowModule, call))
    return listOwn(workflowModule, call, ownItem)
  },

  'GET v1/users/workflow/approval-requests': (call) => listTurns(workflowModule, call, approvalItem),
  'GET v1/users/workflow/approval-requests/:id': (call) => ok(approvalRequestRecord(findTurn(workflowModule, call))),
  'POST v1/users/workflow/requests/:id/approve-reject-request': (call) => decideOne(workflowModule, call),
}
