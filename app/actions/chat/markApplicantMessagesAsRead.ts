/*
 * Sends a mutation without variables through `load`, with store actions for its start, success and
 * failure.
 */
import { messages } from '@zelto/translations/messages'
import { gql } from '@zelto/utils/graphql'
import { type MarkApplicantMessagesAsReadData } from '@zelto/wire/chat'
import { graphqlClient } from '../../api/graphqlClient'
import { RequestFailure } from '../../api/RequestFailure'
import {
  markApplicantMessagesReadFailed,
  markApplicantMessagesReadRequest,
  markApplicantMessagesReadSuccess,
} from '../../store/creators/chat'
import { load } from '../load'

const MARK_APPLICANT_MESSAGES_AS_READ = gql`
  mutation markApplicantMessagesAsRead {
    markApplicantMessagesAsRead {
      success
    }
  }
`

/** Records that an applicant has read all messages, in the store and at the back end. */
export const markApplicantMessagesAsRead = () =>
  load({
    request: markApplicantMessagesReadRequest,
    run: async () => {
      const { data } = await graphqlClient.mutate<MarkApplicantMessagesAsReadData>({
        mutation: MARK_APPLICANT_MESSAGES_AS_READ,
      })
      // The back end can answer without an error and still report no success, or send no data.
      // Throwing here turns such an answer into a failed load, so the messages don't count as read
      // in the store while the back end hasn't confirmed it.
      if (!data?.markApplicantMessagesAsRead?.success) throw new RequestFailure({})
    },
    success: markApplicantMessagesReadSuccess,
    failure: markApplicantMessagesReadFailed,
    defaultText: messages.chatMessagesNotRead,
  })
