import type { BrazeViewProps, Marketing } from './types'

/** Does nothing: the service has no messages for the browser. */
export const marketing: Marketing = { changeUser: async () => {}, logCustomEvent: async () => {} }

export const BrazeView = (_props: BrazeViewProps) => null
