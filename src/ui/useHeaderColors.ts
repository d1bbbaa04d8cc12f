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
  const own = isBranded
    ? {
        background: branding?.brand_color ?? colors.velmoraWhite,
        text: branding?.brand_text_color ?? colors.velmoraWhite,
      }
    : { background: Palette.primary, text: colors.velmoraWhite }
  return isOffline ? { ...own, isOffline, background: Palette.red } : { ...own, isOffline }
}
