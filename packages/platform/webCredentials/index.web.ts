import type { WebCredentials } from './types'

/** Does nothing: browsers fill in login forms themselves. */
export const webCredentials: WebCredentials = {
  request: async () => null,
  save: async () => {},
}
