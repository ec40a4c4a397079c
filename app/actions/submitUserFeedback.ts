import { type FeedbackChoice } from '@zelto/components/cards/FeedbackButton'
import { gql } from '@zelto/utils/graphql'
import { type UserFeedbackData } from '@zelto/wire/insights'
import { sendMutation } from './sendMutation'

const SUBMIT_USER_FEEDBACK = gql`
  mutation SubmitUserFeedback(
    $zeltoId: String!
    $source: String!
    $value: String!
    $reason: String!
    $comments: String!
  ) {
    submitUserFeedback(
      zeltoId: $zeltoId
      source: $source
      value: $value
      reason: $reason
      comments: $comments
    ) {
      ok
    }
  }
`

/**
 * Sends the patient's opinion of a part of the app, which `source` names. Never rejects; resolves to undefined after a failure.
 */
export const submitUserFeedback = (
  zeltoId: string | null,
  source: string,
  value: FeedbackChoice,
  reason = '',
  comments = '',
) =>
  sendMutation<UserFeedbackData>(
    SUBMIT_USER_FEEDBACK,
    { zeltoId, source, value, reason, comments },
    'GraphQL Mutation SubmitUserFeedback error',
  )
