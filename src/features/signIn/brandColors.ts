import type { CustomDesign } from '../../ui/useBranding'

/** What a button wears at a company that has its own colours. */
export const brandColors = (branding?: CustomDesign) =>
  branding?.brand_color
    ? { textColor: branding.brand_text_color, customStyle: { backgroundColor: branding.brand_color } }
    : {}
