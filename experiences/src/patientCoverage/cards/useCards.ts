import { type RestClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { isCardFile } from '../../insurance/isCardFile'
import { editorMessages } from '../editorMessages'
import { type Notice } from '../useNotice'
import { cardId, markCardAsRemoved, uploadCard } from './cardRequests'
import { type References, useCardList } from './useCardList'

interface Change {
  analyticsEvent: string
  /** Sends the change and returns the new list of cards. Rejects if the website doesn't confirm the change. */
  send: (before: References, coverageId: string) => Promise<References>
  /** Whether the change was stored without a confirmation, judging by the stored lists before and after the request. */
  isStored: (after: References, before: References) => boolean
  errorMessage: MessageDescriptor
}

interface Options {
  patientId: string
  client: RestClient | undefined
  /** The coverage to which the cards belong. Without one, cards can't be added or removed. */
  coverageId: string | undefined
  logEvent: (name: string) => void
  /** Shows the errors. */
  notice: Notice
}

/** Loads the patient's insurance cards for the coverage editor, and returns functions that add and remove one. */
export const useCards = ({ patientId, client, coverageId, logEvent, notice }: Options) => {
  const { run, isRunning: isUpdating } = useOneAtATime()
  const { references, setReferences, loadReferences, images } = useCardList({
    patientId,
    client,
    notice,
    run,
  })

  /** Does nothing while another change is being sent. */
  const changeCards = ({ analyticsEvent, send, isStored, errorMessage }: Change) =>
    run(async () => {
      logEvent(analyticsEvent)
      notice.close()
      if (!coverageId) return notice.show(editorMessages.addCoverageBefore)

      const before = references ?? (await loadReferences())
      if (!before) return notice.show(errorMessage)
      try {
        setReferences(await send(before, coverageId))
      } catch {
        // The change may be stored even so, if only the response got lost.
        const after = await loadReferences()
        if (after) setReferences(after)
        if (!after || !isStored(after, before)) notice.show(errorMessage)
      }
    })

  const addCard = (file: File) => {
    if (!isCardFile(file)) return notice.show(messages.cardFileRefused)
    return changeCards({
      analyticsEvent: 'Patient Coverage: User added image',
      send: async (before, coverageId) => [await uploadCard({ patientId, coverageId, file }), ...before],
      isStored: (after, before) => {
        const idsBefore = before.map(cardId)
        return after.some(card => !idsBefore.includes(cardId(card)))
      },
      errorMessage: editorMessages.uploadImageError,
    })
  }

  const removeCard = (id: string) =>
    changeCards({
      // The analytics know removals by this name, although nothing is created.
      analyticsEvent: 'Patient Coverage: User created image',
      send: async (before, coverageId) => {
        const reference = before.find(card => cardId(card) === id)
        if (reference) await markCardAsRemoved(client, { patientId, coverageId, reference })
        return before.filter(card => cardId(card) !== id)
      },
      isStored: after => !after.some(card => cardId(card) === id),
      errorMessage: editorMessages.deleteImageError,
    })

  return { references, images, isUpdating, addCard, removeCard }
}
