import { noop } from '@zelto/utils/noop'
import { isEmpty } from '@zelto/utils/values'
import { navigateToBiomarkerResponseModal, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
} from '../../navigation/screenIds'
import { draftOf, keepDraft } from '../../storage/drafts'
import { type AsyncAction } from '../../store/actions'
import { selectPersonId } from '../../store/slices/user'

/** Those with questions and guidance. All else, such as a badge, only counts at its moment. */
const KEPT_MODALS: string[] = [
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
]

const NAME = 'responses'

type Person = ReturnType<typeof selectPersonId>

const unreadOf = (person: Person) => draftOf<ResponseModalTarget[]>(person, NAME) ?? []

/**
 * Keeps a question or guidance after a reading, in case the session ends by itself before the person has closed it. Gives
 * the function that forgets it.
 */
export const keepResponse = (person: Person, response: ResponseModalTarget) => {
  const { location, passProps = {} } = response
  // A link opens these modals without anything to read.
  if (!KEPT_MODALS.includes(location) || Object.values(passProps).every(isEmpty)) return noop
  keepDraft(person, NAME, [...unreadOf(person), response])
  return () =>
    keepDraft(
      person,
      NAME,
      unreadOf(person).filter(each => each !== response),
    )
}

/** Opens what the person hadn't closed when an earlier session ended, the latest on top. */
export const openUnreadResponses = (): AsyncAction => (_dispatch, getState) => {
  const person = selectPersonId(getState())
  const unread = unreadOf(person)
  keepDraft(person, NAME, undefined)
  unread.forEach(navigateToBiomarkerResponseModal)
}
