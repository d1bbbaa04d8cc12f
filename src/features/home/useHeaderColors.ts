import { useIsConnected } from '../../platform/network'
import { colors } from '../../ui/colors'
import { Palette } from '../../ui/Theme'
import { useBranding } from '../../ui/useBranding'
import { useIsBranded } from '../../ui/useIsBranded'

/** The colours at the top of the home tab: red without a connection, else the company's own, else orange. */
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
