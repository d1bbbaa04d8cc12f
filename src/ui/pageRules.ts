import { AppConfig } from '../platform/configuration'
import { originOf } from '../platform/originOf'
import { withPlainScheme } from '../platform/withPlainScheme'

/** What a web view is opened for: to read something, to pay, or for a module of the company, given by its pages' origin. */
export type Purpose = 'reading' | 'payment' | { module: string }

/** What a web view doesn't show well; the phone has something that does. */
const FILES = ['.pdf', '.jpg', '.jpeg', '.png', '.eml', '.xlsx', '.xls']
const UNSUPPORTED = ['maps:', 'geo:', 'sms:', 'tel:']

const startsWithOne = (address: string, starts: string[]) =>
  starts.some((start) => withPlainScheme(address).startsWith(start))

/** Pages come through https, or from the server that the application itself talks to: in development it has no https. */
const isSecure = (address: string): boolean => startsWithOne(address, ['https://', AppConfig.API_URL])

/** All that pages may do inside the application. A link may lead anywhere, so only addresses count. */
export function pageRules(purpose: Purpose) {
  const isPayment = purpose === 'payment'
  const modules = typeof purpose === 'object' ? [purpose.module] : []

  return {
    mayBegin: isSecure,

    /** What becomes of an address that a page leads to. */
    fateOf(address: string): 'load' | 'open outside' | 'write mail' | 'unsupported' | 'insecure' {
      const isWebPage = startsWithOne(address, ['http:', 'https:'])
      // A payment that goes on outside would never be heard of.
      if (isWebPage && !isPayment && FILES.some((ending) => address.includes(ending))) return 'open outside'
      if (startsWithOne(address, ['mailto:'])) return 'write mail'
      if (startsWithOne(address, UNSUPPORTED)) return 'unsupported'
      return isWebPage && !isSecure(address) ? 'insecure' : 'load'
    },

    /** Whose pages may use the position and the camera. */
    trusted: [originOf(AppConfig.API_URL), ...modules],

    /** Whose messages count. A payment may end on the page of any bank, and the store checks what it says. */
    mayPost: (origin: string): boolean => isPayment || modules.includes(origin),
  }
}
