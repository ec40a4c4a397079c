import { safeType } from '@zelto/platform/openedFiles/safeType'
import { fetchInTime } from '@zelto/utils/fetchInTime'
import { type CardImage } from './CardImage'

/** Whoever calls it releases the `url`. */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetchInTime(`/get_document_reference_binary/${encodeURIComponent(id)}`)
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const type = answer.headers.get('Content-Type')
  // A web page comes from a hotel's network, or from a site under maintenance.
  if (/html|json/.test(type ?? '')) throw new Error('Something else came in place of the card')
  const mimetype = safeType(type)
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
