import { View } from 'react-native'

import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { type DatePickerProps, OutlinedDatePicker } from './OutlinedDatePicker'

/** The date field of a form, below its heading. */
export function FormDatePicker({ heading, ...picker }: DatePickerProps & { heading: string }) {
  return (
    <View style={{ gap: 4 }}>
      {/* The control below says it. */}
      <AppText aria-hidden textStyle={appStyle.formDefaultHeading}>
        {heading}
      </AppText>
      <OutlinedDatePicker {...picker} label={heading} />
    </View>
  )
}
