/*
 * Frames a claim form: the policy's name in the header, a banner for a claim on someone's behalf,
 * a scrolling area for the fields and a bar with the submit button. It keeps no state; everything
 * it shows or calls comes from the claim object. The save action appears only where the rules of
 * the policy have drafts.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { t } from '../../../texts/translator'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { rulesOf } from '../generations'
import type { Claim } from './useClaimForm'

const firebase = {
  sceneName: 'apply_expense_details_screen',
  className: 'ApplyExpenseDetailScreen',
  logEvent: 'view_apply_expense_details_screen',
}

/** The frame of the form of a claim, which each kind fills with its fields. */
export function ClaimScreen({ claim, children }: { claim: Claim; children: ReactNode }) {
  // The claim must be the same one that the children change, since saveForm and sendForm are
  // called without arguments and act on what it holds.
  const { policy, manager, busy, goBack, saveForm, sendForm } = claim
  return (
    <ScreenLayout
      headerText={policy.display_name}
      onBack={goBack}
      actions={rulesOf(policy).hasDrafts ? [{ label: t('common.save'), onPress: () => void saveForm() }] : []}
      busy={busy}
      firebase={firebase}
    >
      <OnBehalfBanner manager={manager} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {children}
      </ScrollView>
      <BottomButtonBar
        buttons={[{ text: t('expense.expense_form_labels.submit_claim'), onPress: () => void sendForm() }]}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ form: { padding: 20, paddingTop: 12 } })
