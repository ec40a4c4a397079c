/*
 * Sends a note to the server by a GraphQL mutation, and turns each kind of failure into a report
 * and `false`, so that callers need no `catch` of their own for a failed request.
 */
import { captureException } from '@zelto/platform/crashReporter'
import { gql } from '@zelto/utils/graphql'
import { type CreateNoteData } from '@zelto/wire/notes'
import { graphqlClient } from '../../../api/graphqlClient'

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
export const createPersonalNote = async (note: string) => {
  try {
    const { error } = await graphqlClient.mutate<CreateNoteData>({
      mutation: CREATE_PERSONAL_NOTE,
      variables: { note },
      errorPolicy: 'all',
    })
    // Thrown inside the `try`, so that an error in the answer takes the same path as a request
    // that fails.
    if (error)
      throw new Error(`GraphQL Mutation CreatePersonalNote error: ${JSON.stringify(error)}`, { cause: error })
    return true
  } catch (thrown) {
    captureException(thrown)
    return false
  }
}
