import { useIsConnected } from '../platform/network'
import { colors } from './colors'
import { Palette } from './Theme'
import { type CustomDesign, useBranding } from './useBranding'
import { useIsBranded } from './useIsBranded'

/** The colours at the top of the home and profile tabs: red without a connection, else the company's own, else orange. */
export function useHeaderColors() {
  const isOffline = useIsConnected() === false
  const isBranded = useIsBranded()
  const branding = useBranding()
  // No other colour shows while the company's own is being read.
  const unread = { brand_color: colors.velmoraWhite }
  const brand: Partial<CustomDesign> = isBranded ? (branding ?? unread) : {}
  // A branded company may have no more than a logo.
  const own = { background: brand.brand_color || Palette.primary, text: brand.brand_text_color || colors.velmoraWhite }
  return isOffline ? { ...own, isOffline, background: Palette.red } : { ...own, isOffline }
}
