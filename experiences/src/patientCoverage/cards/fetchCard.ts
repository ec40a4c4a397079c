import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchInTime } from '@zelto/utils/fetchInTime'
import { type CardImage } from './CardImage'

/** Fetches the file of a card. Its `url` keeps it in memory, until the caller releases that (`URL.revokeObjectURL`). */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetchInTime(`/get_document_reference_binary/${encodeURIComponent(id)}`)
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const type = answer.headers.get('Content-Type') ?? ''
  // The file may be kept at another address, to which the answer leads. But after the end of the session it leads to the page
  // for the login. A card that is itself a web page comes without such a detour.
  if (answer.redirected && /html/i.test(type)) throw new Error('A web page came in place of a card')
  const mimetype = safeType(type)
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
