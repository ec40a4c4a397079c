import { mockServicesUrl } from '../configuration/externalServices'
import { appendFile } from '../fileTransfer'
import { helpCenterUser } from './index.web'
import type { CreateRequest } from './types'

/** Enough to send the pictures over a slow connection. Without a limit, a browser would wait for minutes. */
const TIMEOUT_MS = 60_000

/**
 * Sends a support ticket to the local server that stands in for the help centre during development. The real help centre accepts
 * no tickets from a browser, so builds without that server can't send any.
 */
export const createRequest: CreateRequest = async (subject, body, attachments) => {
  // This server stands in for all services outside the programme. Only builds for development have its address.
  if (!mockServicesUrl) throw new Error('A browser can file no tickets')

  const { name = '', email = '' } = helpCenterUser() ?? {}
  const form = new FormData()
  for (const [field, text] of Object.entries({ name, email, subject, body })) form.append(field, text)
  for (const [index, uri] of attachments.entries())
    await appendFile(form, 'attachments', uri, `screenshot-${index + 1}.jpg`, 'image/jpeg')

  const signal = AbortSignal.timeout(TIMEOUT_MS)
  const { status } = await fetch(`${mockServicesUrl}/requests`, { method: 'POST', body: form, signal })
  if (status !== 201) throw new Error(`The ticket was answered with ${status}`)
}
