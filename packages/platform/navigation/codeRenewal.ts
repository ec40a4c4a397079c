import type { CodeRenewal } from './twins'

/** A phone has all of its code from the start, so there is nothing to fetch anew. */
export const codeRenewal: CodeRenewal = {
  changeAddresses: () => {},
  reloadPage: async () => {},
}
