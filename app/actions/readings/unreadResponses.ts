// Questions and guidance that have opened after a reading. If the session or the app ends before the patient has gone through
// them, they open again after their next login.

import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { isEmpty } from '@zelto/utils/values'
import { navigateToBiomarkerResponseModal, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import { encryptedFlags } from '../../storage/encryptedItems'
import { setUnread, loadUnread, getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { selectPersonId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'

const { unreadResponses } = encryptedFlags

interface UnreadResponse {
  response: ResponseModalTarget
  /** When it was saved, in milliseconds since the epoch. */
  since: number
}

type Person = ReturnType<typeof selectPersonId>

const unreadResponsesOf = (person: Person) => getUnread<UnreadResponse[]>(person, unreadResponses) ?? []

/** Whether the response has to be read. A badge, for example, is only of interest right after the reading. */
const hasToBeRead = ({ location, passProps }: ResponseModalTarget) => {
  // A link can open the same modals without any content.
  const isBlank = !!passProps && Object.values(passProps).every(isEmpty)
  return !!modalKindOf(location).mustBeRead && !isBlank
}

/**
 * Saves a question or guidance, so that it opens after the person's next login. Does nothing for all other responses.
 *
 * A response is saved twice: by `openResponse` until its modal opens, and by the modal until the person closes it
 * (`useReopenAfterLogin`). Both then call `discard`. It returns false if a login has opened the response in the meantime.
 */
export const saveUnreadResponse = (person: Person, response: ResponseModalTarget) => {
  if (!person || !hasToBeRead(response)) return { discard: () => true }

  const saved: UnreadResponse = { response, since: Date.now() }
  setUnread(person, unreadResponses, [...unreadResponsesOf(person), saved])
  return {
    discard: () => {
      // As long as the app runs, the list has the same objects. Copies only come from the device, after a restart.
      const responses = unreadResponsesOf(person)
      setUnread(
        person,
        unreadResponses,
        responses.filter(each => each !== saved),
      )
      return responses.includes(saved)
    },
  }
}

/**
 * Opens the responses that the person hadn't read when their last session or the app ended, the latest on top. Those that were
 * saved more than a day ago are dropped.
 */
export const openUnreadResponses = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const person = selectPersonId(getState())
  await loadUnread(person, unreadResponses)
  const unread = unreadResponsesOf(person)
  if (!isSameSession() || !unread.length) return

  // Each modal saves its response again when it opens.
  setUnread(person, unreadResponses, [])
  for (const { response, since } of unread)
    if (!isOverADayAgo(since)) navigateToBiomarkerResponseModal(response)
}
