import type { UserFeedbackData } from '@zelto/wire/insights'
import { ownProfile } from '../people'
import type { Subject } from '../server/Subject'

export const userFeedback: Subject = {
  schema: `
    extend type Mutation {
      submitUserFeedback(
        zeltoId: String!
        source: String!
        value: String!
        reason: String!
        comments: String!
      ): UserFeedback
    }

    type UserFeedback {
      ok: Boolean
    }
  `,
  start: () => person => ({
    submitUserFeedback: ({ zeltoId }: { zeltoId: string }): UserFeedbackData['submitUserFeedback'] => {
      ownProfile(person, zeltoId)
      return { ok: true }
    },
  }),
}
