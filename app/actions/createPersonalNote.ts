import { gql } from '@zelto/utils/graphql'
import { type CreateNoteData } from '@zelto/wire/notes'
import { sendMutation } from './sendMutation'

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

/** Saves a note to the patient's history. Gives whether it succeeded. */
export const createPersonalNote = async (note: string) =>
  !!(await sendMutation<CreateNoteData>(
    CREATE_PERSONAL_NOTE,
    { note },
    'GraphQL Mutation CreatePersonalNote error',
  ))
