import type { ComponentProps } from 'react'

import { AppText } from './AppText'

export interface SpokenTextProps extends ComponentProps<typeof AppText> {
  /** What a screen reader says in its place. */
  spoken: string
}

/** A text whose look or place says more than its characters, such as a price struck through. */
export const SpokenText = ({ spoken, ...text }: SpokenTextProps) => <AppText aria-label={spoken} {...text} />
