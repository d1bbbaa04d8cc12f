import { escape, page } from '../../pages/page'
import { anyone, ok, type OpenCall, refuse, type Routes } from '../../routes'
import { ringgit } from './prices'
import { pay, type Payment } from './store'

/** The application hears the verdict. Payment pages also post other things, which are none. */
const SCRIPT = `
<script>
  const post = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message))
  const tell = (status) => post({ status, referenceId: location.pathname.split('/').pop() })
  async function pay() {
    post({ event: 'processing' })
    const { status, message } = await (await fetch(location.href, { method: 'POST' })).json()
    if (status === 200) return location.search = '?receipt=receipt.pdf'
    result.value = message
    tell('0')
  }
</script>`

const BUTTONS = `
<button onclick="pay()">Pay</button>
<button onclick="tell('0')">Fail</button>
<button onclick="result.value = 'Waiting for your bank…'">Stay silent</button>
<p><output id="result"></output></p>`

/** Banks write "00" for a payment that went through. A browser lets the page post only once it has loaded. */
const RECEIPT = `
<p>Paid</p>
<script>addEventListener('load', () => setTimeout(() => tell('00')))</script>`

const content = ({ isPaid, order: { product, due } }: Payment) => `
<p>${escape(product.title)}: <b>${ringgit(due)}</b></p>
${isPaid ? RECEIPT : BUTTONS}`

function findPayment({ company, params }: OpenCall): Payment {
  const payment = company.store.payments.find(({ reference }) => reference === params.reference)
  if (!payment) throw refuse('This payment does not exist.', 404)
  return payment
}

/** Stands in for the pages of the payment provider. */
export const paymentPages: Routes = {
  'GET pages/payments/:reference': anyone((call) => page('Payment', SCRIPT + content(findPayment(call)))),
  'POST pages/payments/:reference': anyone((call) => {
    pay(call.company.store, findPayment(call))
    return ok()
  }),
}
