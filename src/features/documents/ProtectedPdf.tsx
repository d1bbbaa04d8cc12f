/*
 * Alternates between the PDF view and a page that asks for a password. When the view calls
 * `onPassword`, `lock` puts the question in its place; an answer is stored and brings the view
 * back with it. This goes round until the view no longer asks.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { PdfView, type PdfViewProps } from '../../platform/PdfView'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { notify } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { IconButton } from '../../ui/IconButton'

/** A PDF file that may be locked: the user is asked for its password until one opens it. */
export function ProtectedPdf(file: Pick<PdfViewProps, 'source' | 'onShown' | 'onFail'>) {
  const [password, setPassword] = useState<string>()
  const [isLocked, setIsLocked] = useState(false)

  // An undefined `password` means that none has been tried, so the first request leads straight to
  // the question. After an answer of "abc", a second request means that "abc" was refused: the
  // notice comes first, and the question follows once it has been awaited.
  async function lock() {
    if (password !== undefined) await notify(t('alert.document.statutory.wrong_password'))
    setIsLocked(true)
  }

  if (!isLocked) return <PdfView {...file} password={password} onPassword={() => void lock()} />
  return (
    <PasswordQuestion
      onAnswer={(answer) => {
        // Both updates take effect in one render, so the PDF view is mounted anew with the new
        // password and not with the old one.
        setPassword(answer)
        setIsLocked(false)
      }}
    />
  )
}

function PasswordQuestion({ onAnswer }: { onAnswer: (password: string) => void }) {
  const [text, setText] = useState('')
  // The empty list of dependencies ties the event to mounting, so it is logged for each time the
  // question appears and not for each letter typed.
  useEffect(() => firebaseLogEvent('view_password_modal_statutory_documents'), [])
  return (
    <View style={styles.page}>
      <AppText textStyle={styles.title}>{t('document.statutory.title')}</AppText>
      <FormTextInput
        secureTextEntry
        autoFocus
        autoCapitalize="none"
        placeholder={t('document.statutory.placeholder')}
        returnKeyType="go"
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => onAnswer(text)}
        style={styles.input}
      />
      <IconButton buttonText={t('common.ok')} disabled={!text} onPress={() => onAnswer(text)} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24, padding: 24 },
  title: { textAlign: 'center' },
  input: { textAlign: 'center' },
})
