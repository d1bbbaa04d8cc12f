import { Switch, type SwitchProps } from 'react-native'

import { SwitchArea } from '../platform/SwitchArea'
import { colors } from './colors'

/** Browsers know the colour of a thumb that is on under a name of its own. */
const browserThumb = { activeThumbColor: colors.velmoraWhite }

/** The switch of every settings row and form. */
export function Toggle(props: SwitchProps & { 'aria-label': string }) {
  return (
    <SwitchArea>
      <Switch
        thumbColor={colors.velmoraWhite}
        trackColor={{ true: colors.velmoraOrange, false: colors.velmoraProfileImgGrey }}
        {...browserThumb}
        {...props}
        // By `aria-label` a phone's switch gets no name.
        accessibilityLabel={props['aria-label']}
      />
    </SwitchArea>
  )
}
