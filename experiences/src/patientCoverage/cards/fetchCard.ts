import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchWithTimeout } from '@zelto/utils/fetchWithTimeout'
import { type CardImage } from './CardImage'

/** Fetches the file of a card. The caller has to release its `url` by `URL.revokeObjectURL`. */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const response = await fetchWithTimeout(`/get_document_reference_binary/${encodeURIComponent(id)}`)
  if (!response.ok) throw new Error(`The file of a card failed to load: ${response.status}`)

  const type = response.headers.get('Content-Type') ?? ''
  // After the session has ended, the website redirects to its login page. Other redirects are valid, since the file may be
  // stored on another server.
  if (response.redirected && /html/i.test(type)) throw new Error('A web page came in place of a card')

  // Any type but that of a picture or a PDF becomes "application/octet-stream". A web page could otherwise run its scripts.
  const mimetype = safeType(type)
  const content = new Blob([await response.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
