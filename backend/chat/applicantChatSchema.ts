/** The part of the GraphQL schema about the chat of applicants. */
export const APPLICANT_CHAT_SCHEMA = `
  extend type Query {
    applicantMessages(nextPageToken: String): ApplicantMessages
  }
  extend type Mutation {
    createApplicantMessage(content: String!): CreatedApplicantMessage
    markApplicantMessagesAsRead: MarkedApplicantMessages
  }
  type ApplicantMessages {
    messages: [ApplicantMessage!]!
    nextPageToken: String
  }
  type CreatedApplicantMessage {
    message: ApplicantMessage!
  }
  type MarkedApplicantMessages {
    success: Boolean!
  }
  type ApplicantMessage {
    messageId: ID!
    operator: ApplicantMessageOperator
    user: ApplicantMessageUser
    toUser: Boolean!
    content: String!
    zeltoId: String!
    state: String!
    sentOnTime: String!
  }
  type ApplicantMessageOperator {
    operatorId: ID!
    firstName: String
    photoUrl: String
  }
  type ApplicantMessageUser {
    firstName: String
    lastName: String
  }
`
