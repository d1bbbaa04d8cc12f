import { StyleSheet, View } from 'react-native'

import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { appStyle } from '../../../ui/appStyle'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { openDocument } from '../../../ui/openDocument'
import { generateStatus, RequestStatus } from '../../../ui/requestStatus'
import { type StoredAttachment, StoredAttachments } from '../../../ui/StoredAttachments'
import { SummaryItem } from '../../../ui/SummaryItem'
import { Touchable } from '../../../ui/Touchable'
import { dayWord } from '../LeavePolicy'
import type { LeaveSummary } from './LeaveRequest'
import { LeaveSummaryDayRows } from './LeaveSummaryDayRows'

/** Mails open in the phone's own viewer. */
const MAILS = ['msg', 'eml']

function openAttachment(attachment: StoredAttachment) {
  if (MAILS.includes(attachment.file_extension?.toLowerCase() ?? '')) return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}

/** A leave request, item by item. */
export function LeaveRequestDetails({ summary, onOpenRoute }: { summary: LeaveSummary; onOpenRoute: () => void }) {
  const { request, approval } = summary
  const { details: days, cancellation, request_status, attachments = [], total_taken_days } = request
  const isOwnRejected = !approval && request_status === RequestStatus.rejected
  const isDayByDay = request.allow_half_day === 1 || request.request_type === 3

  return (
    <>
      <SummaryItem heading={t('leaves.type')}>
        <AppText textStyle={[appStyle.summaryContent, styles.type]}>
          {cancellation ? `${request.display_name} ${t('common.cancellation')}` : request.display_name}
        </AppText>
      </SummaryItem>
      <View style={styles.pair}>
        <View style={styles.half}>
          <SummaryItem heading={t('common.status')}>
            <AppText textStyle={[appStyle.summaryContent, isOwnRejected && styles.rejected]}>
              {generateStatus(cancellation?.status ?? request_status)}
            </AppText>
          </SummaryItem>
        </View>
        <Touchable role="button" onPress={onOpenRoute} style={styles.route}>
          <AppText textStyle={styles.routeText}>{t('leaves.my_request.view_approve')}</AppText>
        </Touchable>
      </View>
      <SummaryItem heading={t('leaves.my_request.request_id')} content={request.request_code} />
      {approval ? (
        <SummaryItem
          heading={t('common.employee')}
          content={request.user?.name || t('leaves.my_request.no_employee')}
        />
      ) : null}
      <View style={styles.pair}>
        <View style={styles.half}>
          <SummaryItem heading={t('leaves.my_request.organisation')} content={request.user?.organisation_name} />
        </View>
        {request.company_name ? (
          <View style={styles.half}>
            <SummaryItem heading={t('common.company')} content={request.company_name} />
          </View>
        ) : null}
      </View>
      {isDayByDay ? (
        <SummaryItem heading={t('common.dates')}>
          <LeaveSummaryDayRows days={days} />
        </SummaryItem>
      ) : (
        <View style={styles.pair}>
          <View style={styles.half}>
            <SummaryItem heading={t('common.start_date')} content={convertApiDateTime(days[0]?.taken_date)} />
          </View>
          <View style={styles.half}>
            <SummaryItem heading={t('common.end_date')} content={convertApiDateTime(days.at(-1)?.taken_date)} />
          </View>
        </View>
      )}
      <SummaryItem heading={t('common.duration')} content={`${total_taken_days} ${dayWord(total_taken_days)}`} />
      <SummaryItem
        heading={t('common.description')}
        content={request.description || (approval ? '' : t('common.no_description'))}
      />
      <SummaryItem heading={t('common.attachments')} content={attachments.length === 0 ? t('common.none') : undefined}>
        <StoredAttachments attachments={attachments} onOpenDocument={openAttachment} />
      </SummaryItem>
    </>
  )
}

const styles = StyleSheet.create({
  type: { color: colors.velmoraFontBlue },
  rejected: { fontWeight: '700', color: colors.velmoraFontRed },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
  route: {
    flexShrink: 1,
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: colors.velmoraCyanBlue,
  },
  routeText: { fontSize: 12, fontWeight: '600', textAlign: 'center', color: colors.velmoraWhite },
})
