import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'

export interface RichTextInputProps {
  /** Names the field. */
  label: string
  placeholder: string
  /** What it starts with; must hold nothing that runs. */
  initialHtml: string
  /** Told after every change. */
  onChange: (html: string) => void
}

const attribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;')

const pageOf = ({ label, placeholder, initialHtml }: RichTextInputProps) => `
<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
  body { margin: 0; font: 14px/20px Roboto, sans-serif; color: #2b2b2b }
  div[role] { min-height: 136px; padding: 12px; outline: none; overflow-wrap: anywhere }
  div[role]:empty::before { content: attr(data-placeholder); color: #707070 }
  img { max-width: 100% }
</style>
<div role="textbox" aria-multiline="true" contenteditable="true" aria-label="${attribute(label)}"
  data-placeholder="${attribute(placeholder)}">${initialHtml}</div>
<script>
  const field = document.querySelector('[role]')
  field.addEventListener('input', () => ReactNativeWebView.postMessage(field.innerHTML))
</script>`

/** A field whose text keeps the formatting that the phone's own menu gives it. A page does the work. */
export function RichTextInput(props: RichTextInputProps) {
  // A new page would lose what was typed.
  const [html] = useState(() => pageOf(props))
  return (
    <View style={styles.box}>
      <WebView
        source={{ html }}
        originWhitelist={['about:blank']}
        onMessage={({ nativeEvent }) => props.onChange(nativeEvent.data)}
        androidLayerType="software"
        nestedScrollEnabled
        setSupportMultipleWindows={false}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { height: 160, borderWidth: 1, borderColor: '#d8d8d8', borderRadius: 4, overflow: 'hidden' },
})
