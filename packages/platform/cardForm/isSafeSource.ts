import { originOf } from '../links/allowedAddresses'

/** Whether a script may run from there: on its way to the page nobody can have changed it. */
export const isSafeSource = (address: string) =>
  /^(https:|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$)/.test(originOf(address) ?? '')
