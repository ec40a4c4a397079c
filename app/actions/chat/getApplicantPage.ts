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

/** Loads a page of an applicant's chat. `link` is `APPLICANT_LINK` for the newest page, and otherwise what `older` was. */
export const getApplicantPage = async (link: string) => {
  const pageToken = link.slice(APPLICANT_LINK.length)
  const { data } = await graphqlClient.query<ApplicantMessagesData>({
    query: GET_APPLICANT_MESSAGES,
    variables: { pageToken },
    fetchPolicy: 'network-only',
  })
  const page = data?.applicantMessages
  return {
    source: 'applicant' as const,
    // The back end sends the oldest message first, but for patients the newest one.
    messages: (page?.messages ?? []).map(message => transformApplicantMessage({ message })).reverse(),
    older: page?.nextPageToken ? APPLICANT_LINK + page.nextPageToken : null,
    newer: null,
  }
}
