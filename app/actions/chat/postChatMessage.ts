import { appendFile } from '@zelto/platform/fileTransfer'
import { gql } from '@zelto/utils/graphql'
import { parseTime } from '@zelto/utils/parseTime'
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
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type WrittenMessage } from '../../store/unsentMessages'
import { transformApplicantMessage } from './transformApplicantMessage'
import { photoAge, withAge } from './withAge'

const CREATE_APPLICANT_MESSAGE = gql`
  mutation CreateApplicantMessage($content: String!) {
    createApplicantMessage(content: $content) {
      message {
        ${APPLICANT_MESSAGE_FIELDS}
      }
    }
  }
`

const postText = (api: PAClient, text: string, clientToken: string) =>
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

/**
 * Says below a photo how old it is, if it has waited. An earlier try may have brought the photo in time, and only its answer got lost.
 * The back end then answers with the message as it was stored at that time, and nothing has to be said.
 */
const postPhotoAge = async (
  api: PAClient,
  message: WrittenMessage,
  stored: ServerChatMessage | undefined,
) => {
  const age = photoAge(message)
  const storedAt = parseTime(stored?.sent_on).getTime()
  // Stored nearer to this moment than to that of the photo.
  const isStoredLate = storedAt - message.sentOn.getTime() > Math.abs(Date.now() - storedAt)
  if (!age || !isStoredLate) return

  // Tokens are numbers. With one more digit than any other, this is no other message's, and the text arrives once.
  const postAge = () => postText(api, age, `${message.id}1`)
  // The photo has arrived, so this error must not make the app send it again.
  await postAge().catch(() => void retryTemporaryFailures(postAge))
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
  if (!picture) return (await postText(api, withAge(message), clientToken))?.message
  const response = await postPicture(api, picture, clientToken)
  await postPhotoAge(api, message, response?.message)
  return response?.message
}
