import { nativeModule } from './nativeModule'
import type { CreateRequest } from './types'

export const createRequest: CreateRequest = async (...request) => {
  const helpCenter = nativeModule()
  if (!helpCenter) throw new Error('This build can file no tickets')
  await helpCenter.createRequest(...request)
}
