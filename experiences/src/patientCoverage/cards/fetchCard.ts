import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchInTime } from '@zelto/utils/fetchInTime'
import { type CardImage } from './CardImage'

/** Whoever calls it releases the `url`. */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetchInTime(`/get_document_reference_binary/${encodeURIComponent(id)}`, {
    // Another address has another page, such as a login. A web page that comes from this one was stored as the card.
    redirect: 'error',
  })
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const mimetype = safeType(answer.headers.get('Content-Type'))
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
