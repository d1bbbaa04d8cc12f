import { AppConfig } from '../platform/configuration'

/** What a web view doesn't show well; the phone has something that does. */
const FILES = ['.pdf', '.jpg', '.jpeg', '.png', '.eml', '.xlsx', '.xls']
const UNSUPPORTED = ['maps:', 'geo:', 'sms:', 'tel:']

const startsWithOne = (address: string, starts: string[]) => starts.some((start) => address.startsWith(start))

/** Pages come through https, or from the server that the application itself talks to: in development it has no https. */
export const isSecure = (address: string): boolean => startsWithOne(address, ['https://', AppConfig.API_URL])

/** What becomes of an address that a page leads to. A payment that goes on outside would never be heard of. */
export function linkPolicy(
  address: string,
  isPayment = false,
): 'load' | 'open outside' | 'write mail' | 'unsupported' | 'insecure' {
  const isWebPage = startsWithOne(address, ['http:', 'https:'])
  if (isWebPage && !isPayment && FILES.some((ending) => address.includes(ending))) return 'open outside'
  if (address.startsWith('mailto:')) return 'write mail'
  if (startsWithOne(address, UNSUPPORTED)) return 'unsupported'
  return isWebPage && !isSecure(address) ? 'insecure' : 'load'
}
