import { randomUUID } from 'node:crypto'
import type { CreateNoteData } from '@zelto/wire/notes'
import type { Subject } from '../Subject'

export const notes: Subject = {
  schema: `
    extend type Mutation {
      createPersonalNote(note: String!): CreatedNote
    }
    type CreatedNote {
      personalNote: PersonalNote
    }
    type PersonalNote {
      id: ID!
      zeltoId: String!
      note: String!
      createdOnUtc: String!
      recordedOnUtc: String!
    }
  `,
  start: () => person => ({
    createPersonalNote: ({ note }: { note: string }): CreateNoteData['createPersonalNote'] => {
      const now = new Date().toISOString()
      return {
        personalNote: {
          id: randomUUID(),
          zeltoId: person.zeltoId,
          note,
          createdOnUtc: now,
          recordedOnUtc: now,
        },
      }
    },
  }),
}
