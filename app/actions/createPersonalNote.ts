import { differenceInCalendarDays } from '@zelto/utils/days'
import { gql } from '@zelto/utils/graphql'
import { type HistoryAnswer } from '@zelto/wire/history'
import { type CreateNoteData } from '@zelto/wire/notes'
import { getDraft, saveDraft } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { timeOfEntry } from '../store/historyDays'
import { selectPersonId } from '../store/slices/user'
import { ACTIVITY_ENDPOINT_BASE } from './activityActions'
import { loadAnswer } from './load'
import { sendMutation } from './sendMutation'
import { sessionCheck } from './sessionCheck'
import { ignoreStatus } from './statusHandlers'

const CREATE_PERSONAL_NOTE = gql`
  mutation CreateNote($note: String!) {
    createPersonalNote(note: $note) {
      personalNote {
        id
        zeltoId
        note
        createdOnUtc
        recordedOnUtc
      }
    }
  }
`

/**
 * A note that was sent to the back end, which hasn't confirmed it. It may have been saved nevertheless, if only the response
 * got lost.
 */
interface UnconfirmedNote {
  note: string
  /** When it was first sent, in milliseconds since the epoch. */
  sentAt: number
}

/** The name under which the unconfirmed note is stored among the person's drafts. */
const UNCONFIRMED_NOTE = 'personalNote tried'

/** To be called when the person changes the text: from then on it is another note, even if they write the same words again. */
export const forgetUnconfirmedNote = (): AsyncAction => (_dispatch, getState) =>
  saveDraft(selectPersonId(getState()), UNCONFIRMED_NOTE, undefined)

/** The clocks of the phone and the back end may differ by this much. */
const CLOCK_TOLERANCE_MS = 60_000

/**
 * Whether the patient's history contains the note. The same text from an earlier time doesn't count. Resolves to false if the
 * history can't be loaded.
 */
const isInHistory = ({ note, sentAt }: UnconfirmedNote) => {
  const earliestTime = sentAt - CLOCK_TOLERANCE_MS
  const days = 1 + differenceInCalendarDays(Date.now(), earliestTime)
  return loadAnswer({
    run: async api => {
      const { data } = await api.getLists<HistoryAnswer>(`${ACTIVITY_ENDPOINT_BASE}?limit=${days}`, 'data')
      const entries = data.flatMap(day => Object.values(day ?? {}).flat())
      return entries.some(
        entry =>
          entry?.activity_type_id === 'personal_note' &&
          String(entry.value).trim() === note.trim() &&
          +timeOfEntry(entry) > earliestTime,
      )
    },
    handleStatus: ignoreStatus,
  })
}

/**
 * Saves a note to the patient's history, and resolves to whether that has succeeded. When the person sends the same note again
 * after a failure, it isn't saved a second time if the history already has it. If the history can't be loaded, it is sent all the
 * same: a note that is there twice is better than a lost one.
 */
export const createPersonalNote =
  (note: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const person = selectPersonId(getState())
    const unconfirmed = getDraft<UnconfirmedNote>(person, UNCONFIRMED_NOTE)
    const forgetUnconfirmed = () => saveDraft(person, UNCONFIRMED_NOTE, undefined)

    if (unconfirmed?.note === note) {
      const isSameSession = sessionCheck(getState)
      const hasArrived = await dispatch(isInHistory(unconfirmed))
      // Sent now, the note would end up in the history of the next person.
      if (!isSameSession()) return false
      if (hasArrived) {
        forgetUnconfirmed()
        return true
      }
    } else saveDraft(person, UNCONFIRMED_NOTE, { note, sentAt: Date.now() } satisfies UnconfirmedNote)

    const data = await sendMutation<CreateNoteData>(
      CREATE_PERSONAL_NOTE,
      { note },
      'GraphQL Mutation CreatePersonalNote error',
    )
    if (!data) return false
    forgetUnconfirmed()
    return true
  }
