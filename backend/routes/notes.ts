import { randomUUID } from 'node:crypto'
import type { CreateNoteData, PersonalNote } from '@zelto/wire/notes'
import { personData } from '../personData'
import type { Subject } from '../Subject'

/** The person's notes, the oldest first. */
export const notesOf = personData<PersonalNote[]>(() => [])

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
      const personalNote = {
        id: randomUUID(),
        zeltoId: person.zeltoId,
        note,
        createdOnUtc: now,
        recordedOnUtc: now,
      }
      notesOf(person).push(personalNote)
      return { personalNote }
    },
  }),
}
