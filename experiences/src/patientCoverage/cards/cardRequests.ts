import { type RestClient } from '@zelto/components/context/clients'
import { fetchWithTimeout } from '@zelto/utils/fetchWithTimeout'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'

// The website stores an insurance card as a record (`CoverageDocumentReference`) and a file. `fetchCard.ts` loads the file.

/** The status of a card that staff have removed. The website keeps its record. */
const SUPERSEDED = 'SUPERSEDED'

export const cardId = ({ id }: CoverageDocumentReference) => id?.value

/** Loads the records of a patient's cards, without the removed ones. */
export const fetchDocumentReferences = async (
  client: RestClient | undefined,
  patientId: string,
): Promise<CoverageDocumentReference[]> => {
  const references: unknown = await client?.get(
    `/coverage_document_references/${encodeURIComponent(patientId)}`,
  )
  if (!Array.isArray(references)) throw new Error('The response is no list of cards')
  return (references as CoverageDocumentReference[]).filter(({ status }) => status?.value !== SUPERSEDED)
}

interface Upload {
  patientId: string
  coverageId: string
  file: File
}

/** Stores a new card, and returns its record. */
export const uploadCard = async ({ patientId, coverageId, file }: Upload) => {
  const form = new FormData()
  form.append('file', file)
  form.append('coverage_id', coverageId)
  // The website writes the token into its page. Without a valid one it refuses the upload.
  form.append('csrf_token', (globalThis as { zelto?: { csrf_token?: string } }).zelto?.csrf_token ?? '')
  const response = await fetchWithTimeout(`/coverage_document_reference/${encodeURIComponent(patientId)}`, {
    method: 'POST',
    credentials: 'same-origin',
    // `no-cors` hides the responses of other servers. This one comes from the page's own server, so it can be read.
    mode: 'no-cors',
    body: form,
  })
  const reference = response.ok && ((await response.json()) as CoverageDocumentReference | null)
  if (!reference || !cardId(reference)) throw new Error(`The upload of a card failed: ${response.status}`)
  return reference
}

interface Removal {
  patientId: string
  coverageId: string
  reference: CoverageDocumentReference
}

/** Removes a card from the patient's list. Its record stays, with another status. */
export const markCardAsRemoved = async (
  client: RestClient | undefined,
  { patientId, coverageId, reference }: Removal,
) => {
  if (!client) throw new Error('The website has passed no REST client')
  await client.patch(`/coverage_document_reference/${encodeURIComponent(cardId(reference) ?? '')}`, {
    zelto_id: patientId,
    document_reference: { ...reference, status: { ...reference.status, value: SUPERSEDED } },
    coverage_id: coverageId,
  })
}
