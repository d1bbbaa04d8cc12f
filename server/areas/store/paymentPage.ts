import { escape, page } from '../../pages/page'
import { anyone, ok, type OpenCall, refuse, type Routes } from '../../routes'
import { ringgit } from './prices'
import { pay, type Payment } from './store'

/** The application hears the verdict. Payment pages also post other things, which are none. */
const SCRIPT = `
<p><output id="result"></output></p>
<script>
  const post = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message))
  const tell = (status) => post({ status, referenceId: location.pathname.split('/').pop() })
  async function pay() {
    post({ event: 'processing' })
    const { status, message } = await (await fetch(location.href, { method: 'POST' })).json()
    result.value = status === 200 ? 'Paid' : message
    tell(status === 200 ? '1' : '0')
  }
</script>`

const content = ({ order: { product, due } }: Payment) => `
<p>${escape(product.title)}: <b>${ringgit(due)}</b></p>
<button onclick="pay()">Pay</button>
<button onclick="tell('0')">Fail</button>
<button onclick="result.value = 'Waiting for your bank…'">Stay silent</button>`

function findPayment({ company, params }: OpenCall): Payment {
  const payment = company.store.payments.find(({ reference }) => reference === params.reference)
  if (!payment) throw refuse('This payment does not exist.', 404)
  return payment
}

/** Stands in for the pages of the payment provider. */
export const paymentPages: Routes = {
  'GET pages/payments/:reference': anyone((call) => page('Payment', content(findPayment(call)) + SCRIPT)),
  'POST pages/payments/:reference': anyone((call) => {
    pay(call.company.store, findPayment(call))
    return ok()
  }),
}
