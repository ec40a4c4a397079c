/*
 * Posts an applicant's text through the GraphQL client: an action announces the text to the store,
 * then the mutation runs, and its payload is turned into the message shape that the chat uses.
 */
import { gql } from '@zelto/utils/graphql'
import { APPLICANT_MESSAGE_FIELDS } from '@zelto/utils/queryFields'
import { type CreateApplicantMessageData, type ServerChatMessage } from '@zelto/wire/chat'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import { sendApplicantChatMessageRequest } from '../../store/creators/chat'
import { transformApplicantMessage } from './transformApplicantMessage'

const CREATE_APPLICANT_MESSAGE = gql`
  mutation CreateApplicantMessage($content: String!) {
    createApplicantMessage(content: $content) {
      message {
        ${APPLICANT_MESSAGE_FIELDS}
      }
    }
  }
`

/** Sends an applicant's message, and gives it as the back end has stored it, if the answer holds it. */
export const sendApplicantChatMessage =
  (content: string): AsyncAction<Promise<ServerChatMessage | undefined>> =>
  async dispatch => {
    // Dispatched before the first wait, so the store knows of the text while the request is still
    // running.
    dispatch(sendApplicantChatMessageRequest(content))
    const { data } = await graphqlClient.mutate<CreateApplicantMessageData>({
      mutation: CREATE_APPLICANT_MESSAGE,
      variables: { content },
    })
    const created = data?.createApplicantMessage
    // The transformer takes the whole payload, not just its `message`. Without data or a message,
    // it isn't called.
    return created?.message && transformApplicantMessage(created)
  }
