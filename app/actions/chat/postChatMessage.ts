import { appendFile } from '@zelto/platform/fileTransfer'
import { gql } from '@zelto/utils/graphql'
import { APPLICANT_MESSAGE_FIELDS } from '@zelto/utils/queryFields'
import {
  type CreateApplicantMessageData,
  type SendChatAnswer,
  type SendChatRequest,
  type ServerChatMessage,
} from '@zelto/wire/chat'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { graphqlClient } from '../../api/graphqlClient'
import { type PAClient } from '../../api/PAClient'
import { type WrittenMessage } from '../../store/unsentMessages'
import { transformApplicantMessage } from './transformApplicantMessage'
import { withAge } from './withAge'

const CREATE_APPLICANT_MESSAGE = gql`
  mutation CreateApplicantMessage($content: String!) {
    createApplicantMessage(content: $content) {
      message {
        ${APPLICANT_MESSAGE_FIELDS}
      }
    }
  }
`

/** Sends a text. Requests with the same token, which is a number, are one message. */
export const postText = (api: PAClient, text: string, clientToken: string) =>
  api.post<SendChatAnswer | undefined>(CHAT_ENDPOINT, {
    message: text,
    client_token: clientToken,
  } satisfies SendChatRequest)

const postPicture = async (api: PAClient, picture: string, clientToken: string) => {
  const form = new FormData()
  form.append('client_token', clientToken)
  await appendFile(form, 'photo', picture, 'photo.jpg', 'image/jpeg')
  return api.postForm<SendChatAnswer | undefined>(CHAT_ENDPOINT, form)
}

const createApplicantMessage = async (content: string) => {
  const { data } = await graphqlClient.mutate<CreateApplicantMessageData>({
    mutation: CREATE_APPLICANT_MESSAGE,
    variables: { content },
  })
  const created = data?.createApplicantMessage
  return created?.message && transformApplicantMessage(created)
}

/**
 * Sends a message once. Returns it as the back end has stored it, or undefined if the response doesn't contain it. A message has
 * either a text or one picture: `sendChatMessage` makes two messages out of both.
 */
export const postChatMessage = async (
  api: PAClient,
  message: WrittenMessage,
): Promise<ServerChatMessage | undefined> => {
  const { id, source, pictureURLs = [] } = message
  if (source === 'applicant') return createApplicantMessage(withAge(message))
  const [picture] = pictureURLs
  // The back end stores a message with the same token only once, however often it is sent.
  const clientToken = String(id)
  const response = picture
    ? await postPicture(api, picture, clientToken)
    : await postText(api, withAge(message), clientToken)
  return response?.message
}
