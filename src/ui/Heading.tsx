import type { ComponentProps } from 'react'

import { AppText } from './AppText'

interface Props extends ComponentProps<typeof AppText> {
  /** 1 names the scene, 2 a part of it, 3 a part of that. */
  level?: 1 | 2 | 3
}

/** Names what follows it. In a browser, screen readers make an outline of the levels; phones know only one. */
export const Heading = ({ level = 2, ...text }: Props) => (
  <AppText role="heading" {...{ 'aria-level': level }} {...text} />
)
