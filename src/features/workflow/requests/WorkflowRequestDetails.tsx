/*
 * Lays out a request as summary items: the fixed ones first, then those made from the company's
 * own fields. Each such field goes through linesOf, which may give several lines, such as start,
 * end and total time for a period. The company shows only where it has a name, and the employee
 * only for a team's request.
 */
import { StatusItem } from '../../../requests/StatusItem'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SummaryPair } from '../../../ui/SummaryPair'
import { linesOf } from '../fieldTypes'
import type { WorkflowRequest } from './WorkflowRequest'

interface Props {
  /**
   * Already in the shape that readRequest gives. The lines of one field share its field_id, so the
   * keys below add the heading to tell them apart.
   */
  request: WorkflowRequest
  /** In words. */
  status: string | null
  /** An approver is told who asks. */
  isTeam: boolean
  /**
   * Handed on to StatusItem, beside the status; what opening the route means is up to the caller.
   */
  onOpenRoute: () => void
}

/** A workflow request, item by item. */
export const WorkflowRequestDetails = ({ request, status, isTeam, onOpenRoute }: Props) => (
  <>
    <SummaryItem
      heading={t('workflow.workflow_form_labels.application_date_time')}
      content={writeInWords(request.created_at, 'DD MMM YYYY, HH:mm')}
    />
    <SummaryItem
      heading={t('workflow.workflow_form_labels.workflow_type')}
      content={request.display_name}
      contentColor={colors.velmoraLinkBlue}
    />
    <SummaryPair>
      <SummaryItem heading={t('workflow.workflow_form_labels.workflow_id')} content={request.request_code} />
      {request.company_name ? <SummaryItem heading={t('common.company')} content={request.company_name} /> : null}
    </SummaryPair>
    <StatusItem status={status} onOpenRoute={onOpenRoute} />
    {isTeam ? (
      <SummaryPair>
        <SummaryItem heading={t('workflow.workflow_form_labels.employee_name')} content={request.user.name} />
        <SummaryItem heading={t('workflow.workflow_form_labels.employee_id')} content={request.user.employee_id} />
      </SummaryPair>
    ) : null}
    {request.details.flatMap((field) =>
      linesOf(field).map(({ heading, content }) => (
        <SummaryItem key={`${field.field_id} ${heading}`} heading={heading} content={content} />
      )),
    )}
  </>
)
