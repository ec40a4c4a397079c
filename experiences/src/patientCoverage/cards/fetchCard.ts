import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchWithTimeout } from '@zelto/utils/fetchWithTimeout'
import { type CardImage } from './CardImage'

/** Fetches the file of a card. Its `url` keeps it in memory, until the caller releases that (`URL.revokeObjectURL`). */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetchWithTimeout(`/get_document_reference_binary/${encodeURIComponent(id)}`)
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const type = answer.headers.get('Content-Type') ?? ''
  // Once the session has ended, the request is redirected to the page for the login. A redirection alone isn't wrong: the file
  // may be kept elsewhere.
  if (answer.redirected && /html/i.test(type)) throw new Error('A web page came in place of a card')
  const mimetype = safeType(type)
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
