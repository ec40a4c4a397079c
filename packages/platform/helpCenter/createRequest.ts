import { nativeModule } from './nativeModule'
import type { CreateRequest } from './types'

/** Sends a support ticket by the help centre's native module. */
export const createRequest: CreateRequest = async (subject, body, attachments) => {
  const helpCenter = nativeModule()
  if (!helpCenter) throw new Error('This build can file no tickets')
  await helpCenter.createRequest(subject, body, attachments)
}
