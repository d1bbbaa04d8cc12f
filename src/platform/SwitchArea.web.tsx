import type { ReactNode } from 'react'

/** A browser turns the switch in a label wherever the label is hit. */
export const SwitchArea = ({ children }: { children: ReactNode }) => (
  <label style={{ minHeight: 44, display: 'flex', alignItems: 'center' }}>{children}</label>
)
