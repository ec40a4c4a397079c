import type { UserFeedbackData } from '@zelto/wire/insights'
import { requireProfile } from '../people'
import type { Feature } from '../server/Feature'

export const userFeedback: Feature = {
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
  createResolvers: ({ person }) => ({
    submitUserFeedback: ({ zeltoId }: { zeltoId: string }): UserFeedbackData['submitUserFeedback'] => {
      requireProfile(person, zeltoId)
      return { ok: true }
    },
  }),
}
