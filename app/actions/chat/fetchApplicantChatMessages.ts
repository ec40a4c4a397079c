/*
 * Queries one page of messages over GraphQL and puts it into the store through `load`. The token
 * kept in the store from an earlier page picks the page to ask for, and `pageCheck` tells on
 * arrival whether the list has changed meanwhile. The page, its next token and that verdict then
 * go to the store in one action.
 */
import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { APPLICANT_MESSAGE_FIELDS } from '@zelto/utils/queryFields'
import { type ApplicantMessagesData } from '@zelto/wire/chat'
import { graphqlClient } from '../../api/graphqlClient'
import { type AsyncAction } from '../../store/actions'
import {
  APPLICANT_LINK,
  fetchChatMessagesFailure,
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
} from '../../store/creators/chat'
import { selectNextPageToken } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { load } from '../load'
import { pageCheck } from './pageCheck'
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

/** Loads the newest page of the applicant's chat, or the next older one. */
export const fetchApplicantChatMessages =
  (isOlder = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const pageToken = (isOlder && selectNextPageToken(getState())) || ''
    const direction = isOlder ? 'previous' : undefined
    // Must come before the request, since it notes the state to compare with later. If newest
    // loads 1 and 2 overlap and 2 is answered first, 1 counts as outdated, because 1 < 2.
    const isOutdatedNow = pageCheck(getState, direction)
    await dispatch(
      load({
        request: fetchChatMessagesRequest,
        run: async () => {
          const { data } = await graphqlClient.query<ApplicantMessagesData>({
            query: GET_APPLICANT_MESSAGES,
            variables: { pageToken },
            fetchPolicy: 'network-only',
          })
          return data?.applicantMessages
        },
        success: page => () => {
          // A missing page gives a string, not null, so the null check below fails and an empty
          // answer can't replace the messages in the store.
          const nextPageToken = page ? page.nextPageToken : ''
          const isOutdated = isOutdatedNow()
          dispatch(
            fetchChatMessagesSuccess({
              messages: (page?.messages ?? [])
                .map(message => transformApplicantMessage({ message }))
                .reverse(),
              websiteURL: selectWebsiteURL(getState()),
              nextPageToken,
              nextLink: nextPageToken ? APPLICANT_LINK : null,
              // Without a token the page is the whole history.
              replaceExistingMessages: !isOlder && nextPageToken === null && !isOutdated,
              isOutdated,
              direction,
            }),
          )
        },
        failure: text => fetchChatMessagesFailure(text, direction),
        defaultText: messages.chatNotLoaded,
      }),
    )
  }
