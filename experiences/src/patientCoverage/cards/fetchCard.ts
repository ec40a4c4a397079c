import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchInTime } from '@zelto/utils/fetchInTime'
import { type CardImage } from './CardImage'

/** Whoever calls it releases the `url`. */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetchInTime(`/get_document_reference_binary/${encodeURIComponent(id)}`)
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const type = answer.headers.get('Content-Type') ?? ''
  // The files may be kept at another address. A web page from there is one such as a login; from this one it is the card.
  if (answer.redirected && /html/i.test(type)) throw new Error('A web page came in place of a card')
  const mimetype = safeType(type)
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
