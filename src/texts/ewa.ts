/**
 * Words the consent to share personal data with a wage provider. PROVIDER_NAME has no double
 * braces, so the translator leaves it in the text, and the caller has to replace it. It is spelled
 * alike in both languages, so one replacement serves both.
 */
export const ewa = {
  'ewa.header': ['Earned Wage Access', 'Akses Gaji Diperoleh'],
  'ewa.title': ['Earned Wage Access Service', 'Perkhidmatan Akses Gaji Diperoleh'],
  'ewa.description': [
    'We will share your Tavlo personal data to PROVIDER_NAME for the Earned Wage Service.',
    'Kami akan berkongsi data peribadi Tavlo anda dengan PROVIDER_NAME untuk Perkhidmatan Gaji Diperoleh.',
  ],
  'ewa.checkbox_text': [
    '"I consent and agree to share my personal data with Tavlo\'s EWA service provider, PROVIDER_NAME"',
    '"Saya mengizinkan dan bersetuju untuk berkongsi data peribadi saya dengan penyedia perkhidmatan EWA Tavlo, PROVIDER_NAME"',
  ],
  'ewa.consent_button': ['Log Into PROVIDER_NAME', 'Log Masuk ke PROVIDER_NAME'],
  'ewa.unnamed_provider': ['our partner', 'rakan kami'],
} as const
