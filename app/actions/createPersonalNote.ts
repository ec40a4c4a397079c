import { gql } from '@zelto/utils/graphql'
import { type HistoryAnswer } from '@zelto/wire/history'
import { type CreateNoteData } from '@zelto/wire/notes'
import { getDraft, saveDraft } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { timeOfEntry } from '../store/slices/activity'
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

/** A note that couldn't be saved, as far as the phone knows. */
interface Try {
  note: string
  time: number
}

const TRY = 'personalNote tried'
/** So far the clocks of the phone and the back end may differ. */
const CLOCK_MS = 60_000

/**
 * Finds out whether the history has the note after all, and only the answer got lost. An equal one from before doesn't count.
 * Gives false if the history can't be read.
 */
const hasArrived = ({ note, time }: Try) =>
  loadAnswer({
    run: async api => {
      const { data } = await api.getLists<HistoryAnswer>(`${ACTIVITY_ENDPOINT_BASE}?limit=1`, 'data')
      return data
        .flatMap(day => Object.values(day ?? {}).flat())
        .some(
          entry =>
            entry?.activity_type_id === 'personal_note' &&
            String(entry.value).trim() === note.trim() &&
            +timeOfEntry(entry) > time - CLOCK_MS,
        )
    },
    handleStatus: ignoreStatus,
  })

/** Saves a note to the patient's history. Gives whether it is there. */
export const createPersonalNote =
  (note: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const person = selectPersonId(getState())
    const tried = getDraft<Try>(person, TRY)
    const isSameSession = sessionCheck(getState)
    const isAgain = tried?.note === note
    if (!isAgain) saveDraft(person, TRY, { note, time: Date.now() } satisfies Try)
    const isThere = isAgain && (await dispatch(hasArrived(tried)))
    // It would stand in the history of the next person.
    if (!isSameSession()) return false
    const isSaved =
      isThere ||
      !!(await sendMutation<CreateNoteData>(
        CREATE_PERSONAL_NOTE,
        { note },
        'GraphQL Mutation CreatePersonalNote error',
      ))
    if (isSaved) saveDraft(person, TRY, undefined)
    return isSaved
  }
