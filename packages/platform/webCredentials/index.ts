import { requireOptionalNativeModule } from 'expo'
import type { WebCredentials } from './types'

/** Not every build has this module. Its functions are those of `WebCredentials`. */
const nativeSide = () => requireOptionalNativeModule<WebCredentials>('SharedWebCredentials')

export const webCredentials: WebCredentials = {
  request: async domain => (await nativeSide()?.request(domain)) ?? null,
  save: async (domain, credential) => nativeSide()?.save(domain, credential),
}
