import { CameraView } from 'expo-camera'
import { StyleSheet, View } from 'react-native'

export interface CodeReaderProps {
  /** Given the text of the QR code in view, again and again while it stays there. */
  onRead: (text: string) => void
  /** Told when the camera can't be started. */
  onError: () => void
}

/** What the camera sees, with a mark where the code belongs. The user has let the application use the camera. */
export const CodeReader = ({ onRead, onError }: CodeReaderProps) => (
  <View style={styles.reader}>
    <CameraView
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      // Android has rewritten `data` for people to read.
      onBarcodeScanned={({ data, raw = data }) => onRead(raw)}
      onMountError={onError}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.mark} />
  </View>
)

const styles = StyleSheet.create({
  reader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 240, height: 240, borderWidth: 2, borderColor: '#ffffff', borderRadius: 20 },
})
