import { randomUUID } from 'node:crypto'
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import type { CreateNoteData } from '@zelto/wire/notes'
import type { Feature } from '../server/Feature'
import { addReading } from './storedReadings'

/** Stores the notes that patients write for themselves. In the history, they are listed among the readings. */
export const notes: Feature = {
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
  createResolvers: ({ person }) => ({
    createPersonalNote: ({ note }: { note: string }): CreateNoteData['createPersonalNote'] => {
      const now = new Date().toISOString()
      addReading(person, {
        type: 'personal_note',
        body: { note, date: formatDate(Date.now(), FULL_DATE_TIME_STAMP) },
      })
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
