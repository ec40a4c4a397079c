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

/** A question or guidance after a reading that the person hasn't gone through yet. */
interface Unread {
  response: ResponseModalTarget
  /** When it was opened, or opened again. */
  since: number
}

type Person = ReturnType<typeof selectPersonId>

/** While the app runs, these are the very objects that were kept. */
const responsesOf = (person: Person) => getUnread<Unread[]>(person, unreadResponses) ?? []

/**
 * Keeps a question or guidance after a reading, in case the session or the app ends before the person has closed it. Gives
 * a function that forgets it, and tells whether it was still kept: `openUnreadResponses` may have opened it meanwhile.
 */
export const keepResponse = (person: Person, response: ResponseModalTarget) => {
  const { location, passProps } = response
  // A link opens these modals without anything to read.
  const isBlank = !!passProps && Object.values(passProps).every(isEmpty)
  // All else, such as a badge, only counts at its moment.
  if (!person || !modalKindOf(location).isGuidance || isBlank) return () => true

  const unread: Unread = { response, since: Date.now() }
  setUnread(person, unreadResponses, [...responsesOf(person), unread])
  return () => {
    const kept = responsesOf(person)
    setUnread(
      person,
      unreadResponses,
      kept.filter(each => each !== unread),
    )
    return kept.includes(unread)
  }
}

/**
 * Opens what the person hadn't closed when an earlier session or the app ended, the latest on top. What was opened more
 * than a day ago stays closed.
 */
export const openUnreadResponses = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const person = selectPersonId(getState())
  await loadUnread(person, unreadResponses)
  const unread = responsesOf(person)
  if (!isSameSession() || !unread.length) return
  // As soon as a modal is open, it keeps its response again (`useKeptResponse`).
  setUnread(person, unreadResponses, [])
  for (const { response, since } of unread)
    if (!isOverADayAgo(since)) navigateToBiomarkerResponseModal(response)
}
