import { type RestClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { fetchWithTimeout } from '@zelto/utils/fetchWithTimeout'
import { type CoverageDocumentReference } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { isCardFile } from '../../insurance/isCardFile'
import { editorMessages } from '../editorMessages'
import { type Notice } from '../useNotice'
import { useCardImages } from './useCardImages'

type References = CoverageDocumentReference[]

/** The status of a card that was removed. */
const SUPERSEDED = 'SUPERSEDED'

const idOf = ({ id }: CoverageDocumentReference) => id?.value

interface Change {
  /** The name by which it is reported. */
  event: string
  /** Gets the cards as they are, and gives them as they are then. */
  make: (before: References, coverageId: string) => Promise<References>
  /** Whether the cards of now show that the change was made. */
  isMade: (now: References, before: References) => boolean
  /** Shown if it wasn't. */
  error: MessageDescriptor
}

interface Options {
  patientId: string
  client: RestClient | undefined
  /** Cards belong to a coverage. */
  coverageId: string | undefined
  logEvent: (name: string) => void
  notice: Notice
}

const upload = async (patientId: string, coverageId: string, file: File) => {
  const form = new FormData()
  form.append('file', file)
  form.append('coverage_id', coverageId)
  form.append('csrf_token', (globalThis as { zelto?: { csrf_token?: string } }).zelto?.csrf_token ?? '')
  const answer = await fetchWithTimeout(`/coverage_document_reference/${encodeURIComponent(patientId)}`, {
    method: 'POST',
    credentials: 'same-origin',
    mode: 'no-cors',
    body: form,
  })
  const added = answer.ok && ((await answer.json()) as CoverageDocumentReference | null)
  if (!added || !idOf(added)) throw new Error(`The upload of a card: ${answer.status}`)
  return added
}

/** The pictures of insurance cards: shows, adds and removes them. */
export const useCards = ({ patientId, client, coverageId, logEvent, notice }: Options) => {
  const [references, setReferences] = useState<References>()
  const { run, isRunning: isUpdating } = useOneAtATime()

  const fetchDocumentReferences = async (): Promise<References> => {
    const all: unknown = await client?.get(`/coverage_document_references/${encodeURIComponent(patientId)}`)
    if (!Array.isArray(all)) throw new Error('No list of cards came')
    return (all as References).filter(({ status }) => status?.value !== SUPERSEDED)
  }
  /** `useCardImages` fetches the files of a new list that are missing. */
  const loadAgain = () =>
    run(async () => {
      const all = await fetchDocumentReferences().catch(() => undefined)
      if (all) setReferences(all)
      else tellFailure()
    })
  const tellFailure = () => notice.show(editorMessages.fetchImagesError, () => void loadAgain())
  const images = useCardImages(references, tellFailure)
  const loadFirst = useEffectEvent(fetchDocumentReferences)
  const tellFirstFailure = useEffectEvent(tellFailure)
  useEffect(() => {
    let isShown = true
    loadFirst().then(
      // A card that was added in the meantime has brought a newer list.
      all => isShown && setReferences(newer => newer ?? all),
      () => isShown && tellFirstFailure(),
    )
    return () => {
      isShown = false
    }
  }, [])

  /** Makes one change at a time. */
  const change = ({ event, make, isMade, error }: Change) =>
    run(async () => {
      logEvent(event)
      notice.close()
      if (!coverageId) return notice.show(editorMessages.addCoverageBefore)
      const load = () => fetchDocumentReferences().catch(() => undefined)
      const before = references ?? (await load())
      if (!before) return notice.show(error)
      try {
        setReferences(await make(before, coverageId))
      } catch {
        // Perhaps only the answer got lost. The list of now shows it.
        const now = await load()
        if (now) setReferences(now)
        if (!now || !isMade(now, before)) notice.show(error)
      }
    })

  return {
    references,
    images,
    isUpdating,
    add: (file: File) => {
      if (!isCardFile(file)) return notice.show(messages.cardFileRefused)
      return change({
        event: 'Patient Coverage: User added image',
        make: async (before, coverage) => [await upload(patientId, coverage, file), ...before],
        isMade: (now, before) => now.some(card => !before.some(each => idOf(each) === idOf(card))),
        error: editorMessages.uploadImageError,
      })
    },
    remove: (id: string) =>
      change({
        // Whoever counts these events knows removals by this name.
        event: 'Patient Coverage: User created image',
        make: async (before, coverage) => {
          if (!client) throw new Error('The website gave no client')
          const removed = before.find(each => idOf(each) === id)
          await client.patch(`/coverage_document_reference/${encodeURIComponent(id)}`, {
            zelto_id: patientId,
            document_reference: { ...removed, status: { ...removed?.status, value: SUPERSEDED } },
            coverage_id: coverage,
          })
          return before.filter(each => idOf(each) !== id)
        },
        isMade: now => !now.some(each => idOf(each) === id),
        // "Issue uploading" also tells of a website that can't change cards at all, since it gave no client.
        error: client ? editorMessages.deleteImageError : editorMessages.uploadImageError,
      }),
  }
}
