/*
 * The form has no action, so the browser posts it back to the same path, where a fixed thank-you
 * page answers.
 */
import { anyone, type Routes } from '../routes'
import { page } from './page'

const FORM = `
<p>What could be better? We read every answer.</p>
<form method="post">
  <label style="width: 100%">Your feedback <textarea name="feedback" required></textarea></label>
  <button>Send</button>
</form>`

export const feedback: Routes = {
  'GET pages/feedback': anyone(() => page('Feedback', FORM)),
  'POST pages/feedback': anyone(() => page('Thank you', '<p>Your feedback has been sent.</p>')),
}
