import { readFile } from '@zelto/platform/fileTransfer'
import { type SupportRequest, type UploadAnswer } from '@zelto/wire/supportRequest'
import { SUPPORT_SERVICE_URL } from '../settings'
import { isRefusal } from './apiError'
import { request } from './request'

/** Enough for a picture over a slow connection. */
const TIMEOUT_MS = 60_000

const post = (path: string, contentType: string, body: BodyInit) => {
  if (!SUPPORT_SERVICE_URL) throw new Error('This build has no address for requests to support')
  const init: RequestInit = {
    method: 'POST',
    // With the cookies that the help pages have set, the service might take the call for one of those pages, and refuse it.
    credentials: 'omit',
    headers: { 'Content-Type': contentType },
    body,
  }
  return request(`${SUPPORT_SERVICE_URL}/api/v2/${path}`, init, { timeoutMs: TIMEOUT_MS })
}

/** Uploads a picture for a request to support. Returns its token, or undefined if the service doesn't take the picture. */
export const uploadScreenshot = async (uri: string): Promise<string | undefined> => {
  const content = await readFile(uri)
  try {
    const answer = await post('uploads?filename=screenshot.jpg', 'image/jpeg', content)
    return (answer as Partial<UploadAnswer> | undefined)?.upload?.token
  } catch (thrown) {
    if (isRefusal(thrown)) return undefined
    throw thrown
  }
}

/** Sends a request to support. Rejects if support hasn't received it. */
export const createSupportRequest = (supportRequest: SupportRequest['request']) =>
  post('requests', 'application/json', JSON.stringify({ request: supportRequest } satisfies SupportRequest))
