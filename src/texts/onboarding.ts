/**
 * Words the invitation, the choice of a first password and the end of the onboarding. The consent
 * is one sentence cut into four texts: 'click_agree', 'terms_of_use', 'and' and 'privacy_policy',
 * in this order in both languages. None of them has a space at its ends, so whoever joins them
 * must add the spaces. The first piece quotes the label of a button, "Continue" or "Teruskan", and
 * has to change together with it.
 */
export const onboarding = {
  'onboarding.invitation_code_label': ['Enter the invitation code here', 'Masukkan Kod Jemputan di sini'],
  'onboarding.first_invitation_code_label': [
    'Enter your one time invitation code here',
    'Masukkan Kod Jemputan sekali guna anda di sini',
  ],
  'onboarding.you_are_done': ['You are done', 'Anda telah selesai'],
  'onboarding.onboarding_completed': [
    'Congratulations! You have finished your company onboarding journey',
    'Tahniah! Anda telah menamatkan proses onboarding syarikat anda',
  ],
  'onboarding.orientation': ['Orientation', 'Orientasi'],
  'onboarding.view_again': ['View Again', 'Lihat Semula'],
  'onboarding.onboarding_form.password': ['Password', 'Kata Laluan'],
  'onboarding.onboarding_form.password_label': ['Enter your password', 'Masukkan Kata Laluan anda'],
  'onboarding.onboarding_form.retype_password': ['Retype Password', 'Taip Semula Kata Laluan'],
  'onboarding.onboarding_form.retype_password_label': ['Retype your password', 'Taip semula Kata Laluan anda'],
  'onboarding.onboarding_form.show_password': ['Show password', 'Tunjukkan Kata Laluan'],
  'onboarding.onboarding_form.hide_password': ['Hide password', 'Sembunyikan Kata Laluan'],
  'onboarding.onboarding_form.click_agree': [
    'By clicking "Continue" I hereby agree to the',
    'Dengan menekan "Teruskan", saya bersetuju dengan',
  ],
  'onboarding.onboarding_form.terms_of_use': ['Terms of Use', 'Syarat Penggunaan'],
  'onboarding.onboarding_form.and': ['and', 'dan'],
  'onboarding.onboarding_form.privacy_policy': ['Privacy Policy', 'Dasar Privasi'],
} as const
