import { useIsConnected } from '../platform/network'
import { colors } from './colors'
import { Palette } from './Theme'
import { useBranding } from './useBranding'
import { useIsBranded } from './useIsBranded'

/** The colours at the top of the home and profile tabs: red without a connection, else the company's own, else orange. */
export function useHeaderColors() {
  const isOffline = useIsConnected() === false
  const isBranded = useIsBranded()
  const branding = useBranding()
  // A branded company may have no more than a logo. While its colours are being read, no other shows.
  const ownColor = isBranded && (branding ? branding.brand_color : colors.velmoraWhite)
  const own = {
    background: ownColor || Palette.primary,
    text: (isBranded && branding?.brand_text_color) || colors.velmoraWhite,
  }
  return isOffline ? { ...own, isOffline, background: Palette.red } : { ...own, isOffline }
}
