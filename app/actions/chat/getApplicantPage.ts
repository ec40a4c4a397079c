import { gql } from '@zelto/utils/graphql'
import { APPLICANT_MESSAGE_FIELDS } from '@zelto/utils/queryFields'
import { type ApplicantMessagesData } from '@zelto/wire/chat'
import { graphqlClient } from '../../api/graphqlClient'
import { APPLICANT_LINK } from '../../store/chatPages'
import { transformApplicantMessage } from './transformApplicantMessage'

const GET_APPLICANT_MESSAGES = gql`
  query GetApplicantMessages($pageToken: String) {
    applicantMessages(nextPageToken: $pageToken) {
      messages {
        ${APPLICANT_MESSAGE_FIELDS}
      }
      nextPageToken
    }
  }
`

/** Gets a page of an applicant's chat: the newest one, or the one to which the token leads. */
export const getApplicantPage = async (pageToken: string) => {
  const { data } = await graphqlClient.query<ApplicantMessagesData>({
    query: GET_APPLICANT_MESSAGES,
    variables: { pageToken },
    fetchPolicy: 'network-only',
  })
  const page = data?.applicantMessages
  return {
    source: 'applicant' as const,
    // The newest comes first, as in a patient's chat.
    messages: (page?.messages ?? []).map(message => transformApplicantMessage({ message })).reverse(),
    older: page?.nextPageToken ? APPLICANT_LINK + page.nextPageToken : null,
    newer: null,
  }
}
