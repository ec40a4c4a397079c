import { requireOptionalNativeModule } from 'expo'
import type { CreateRequest } from './types'

/** The help centre's own module, which some builds lack. */
const nativeModule = () => requireOptionalNativeModule<{ createRequest: CreateRequest }>('HelpCenter')

export const createRequest: CreateRequest = async (...request) => {
  const helpCenter = nativeModule()
  if (!helpCenter) throw new Error('This build can file no tickets')
  await helpCenter.createRequest(...request)
}
