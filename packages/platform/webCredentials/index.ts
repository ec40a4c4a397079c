import { requireOptionalNativeModule } from 'expo'
import type { WebCredentials } from './types'

/** The native module, which some builds lack. It has the same functions as `WebCredentials`. */
const nativeModule = () => requireOptionalNativeModule<WebCredentials>('SharedWebCredentials')

export const webCredentials: WebCredentials = {
  request: async domain => (await nativeModule()?.request(domain)) ?? null,
  save: async (domain, credential) => nativeModule()?.save(domain, credential),
}
