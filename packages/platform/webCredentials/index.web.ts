import type { WebCredentials } from './types'

/** A browser fills in its own forms. */
export const webCredentials: WebCredentials = {
  request: async () => null,
  save: async () => {},
}
