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
 * Saves a question or guidance, so that it opens after the person's next login. Does nothing for all other responses. To be
 * discarded once the person has read the response, or once its modal has saved it again.
 *
 * `discard` returns false if `openUnreadResponses` has opened the response in the meantime. It is no longer saved then.
 */
export const saveUnreadResponse = (person: Person, response: ResponseModalTarget) => {
  if (!person || !hasToBeRead(response)) return { discard: () => true }

  const saved: UnreadResponse = { response, since: Date.now() }
  setUnread(person, unreadResponses, [...unreadResponsesOf(person), saved])
  return {
    discard: () => {
      // The list still contains the object `saved` itself. Only after a restart of the app are there copies, read from the device.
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

  // Each modal saves its response again when it opens (`useReopenAfterLogin`).
  setUnread(person, unreadResponses, [])
  for (const { response, since } of unread)
    if (!isOverADayAgo(since)) navigateToBiomarkerResponseModal(response)
}
