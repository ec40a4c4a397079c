import { mockServicesUrl } from '../configuration/externalServices'
import { appendFile } from '../fileTransfer'
import { helpCenterUser } from './index.web'
import type { CreateRequest } from './types'

/** Enough for the pictures over a slow line. By itself a browser would wait for minutes. */
const TIMEOUT_MS = 60_000

/** Only the local help centre takes tickets from a browser. */
export const createRequest: CreateRequest = async (subject, body, attachments) => {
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
