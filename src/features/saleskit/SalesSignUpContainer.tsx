/*
 * Shows one text input for each field name that the form details carry and sends what was typed
 * under the form's id. The answers are kept in an array that runs parallel to the field names, so
 * a position ties an input, its value and its name together from the first render to the request.
 * Submitting goes through a confirmation, a check for blanks, the request and a success message,
 * in that order, and the scene closes only at the end. A refusal or a blank field leaves the typed
 * answers where they are.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { saleskitActionExecute } from '../../actions/saleskit'
import { record, type ValueOf } from '../../api/readers'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { AppConfig } from '../../platform/configuration'
import { open, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { confirm, notify, notifyFailure } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { salesKitForm } from './SalesKit'

/**
 * The component's props are typed from this reader, so a change to what is read changes the props
 * with it.
 */
export const reads = record({ saleskitFormDetails: salesKitForm })

/** Passes what a customer has told on to the company. */
export default function SalesSignUpContainer({ saleskitFormDetails }: ValueOf<typeof reads>) {
  const form = useScene()
  const { busy, call } = useCall()
  const { saleskit_form_id, fields } = saleskitFormDetails
  /** By position: two fields may have the same name. */
  const [values, setValues] = useState(fields.map(() => ''))
  // One typed character is enough for the question, even a space, although submitting counts a
  // value of spaces as blank. With nothing typed the argument is false.
  const goBack = useGuardedBack(values.some(Boolean) && t('saleskit.discard_changes_alert'))

  async function submit(): Promise<void> {
    if (!(await confirm(t('saleskit.form_send_alert')))) return
    // Blank means empty after trimming. With the fields Name, Email and Phone and the values
    // 'Ann', '  ' and '', the message names 'Email, Phone'.
    const missing = fields.filter((_, position) => !values[position]?.trim())
    if (missing.length > 0) {
      return notify(t('alert.saleskit.field_required_err', { fieldName: missing.join(', ') }))
    }
    // Logged only once the user has agreed and no field is blank, so it counts attempts that
    // really go out.
    firebaseLogEvent('click_submit_leads_form_sales_kits')
    // Each value goes out as typed, not trimmed, paired with the field name at its position. Two
    // fields of the same name therefore give two entries.
    const reply = await stayWhileSending(
      form.key,
      call(saleskitActionExecute, 'post_saleskitForm', {
        id: saleskit_form_id,
        fields: values.map((value, position) => ({ key: fields[position], value })),
      }),
    )
    if (!reply.ok) return notifyFailure(reply, t('alert.common.oops'), t('saleskit.may_have_arrived'))
    await notify(t('common.success'), t('saleskit.form_sent'))
    // Waits for the success message. The return above keeps a failed form open, so the user can
    // send it again.
    form.close()
  }

  return (
    <ScreenLayout
      headerText={t('saleskit.sign_up_form')}
      busy={busy}
      onBack={goBack}
      backEvent="click_back_leads_form_sales_kits"
      firebase={{
        sceneName: 'sales_kits_leads_form_screen',
        className: 'SalesKitLeadsFormScreen',
        logEvent: 'view_leads_form_sales_kits',
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {fields.map((name, position) => (
          <FormTextInput
            key={position}
            heading={name}
            placeholder={t('saleskit.enter_data_label', { data: name })}
            value={values[position]}
            onChangeText={(text) => setValues((before) => before.with(position, text))}
          />
        ))}
        <AppText textStyle={styles.notice}>
          {t('saleskit.disclaimer')}
          <AppText
            role="link"
            onPress={() =>
              open('WebViewContainer', {
                source: AppConfig.PRIVACY_POLICY,
                headerText: t('common.privacy'),
                event: 'privacy_policy',
                isLoading: true,
              })
            }
            textStyle={styles.link}
          >
            {t('saleskit.korvanePrivacyNotice')}
          </AppText>
        </AppText>
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('common.submit'), onPress: () => void submit() }]} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  notice: { fontSize: 13, lineHeight: 20, color: colors.velmoraTextGrey },
  link: { fontSize: 13, fontWeight: '600', color: colors.velmoraLinkBlue },
})
