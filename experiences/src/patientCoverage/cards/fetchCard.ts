import { safeType } from '@zelto/platform/openedFiles/safeType'
import { type CardImage } from './CardImage'

/** A file may have 25 MB, and the line may be slow. */
export const TIMEOUT_MS = 5 * 60_000

/** Whoever calls it releases the `url`. */
export const fetchCard = async (id: string): Promise<CardImage> => {
  const answer = await fetch(`/get_document_reference_binary/${encodeURIComponent(id)}`, {
    signal: AbortSignal.timeout(TIMEOUT_MS),
  })
  if (!answer.ok) throw new Error(`The file of a card: ${answer.status}`)
  const mimetype = safeType(answer.headers.get('Content-Type'))
  const content = new Blob([await answer.arrayBuffer()], { type: mimetype })
  return { mimetype, document_reference_id: id, url: URL.createObjectURL(content) }
}
