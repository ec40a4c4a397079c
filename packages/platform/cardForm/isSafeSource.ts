import { originOf } from '../links/allowedAddresses'

/**
 * Whether a script from this address may run in the page: nobody can change it on its way, thanks to HTTPS or because
 * it is local.
 */
export const isSafeSource = (address: string) =>
  /^(https:|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$)/.test(originOf(address) ?? '')
