/** A note that a patient has written to themselves. The care team doesn't see it. */
export interface PersonalNote {
  id: string
  zeltoId: string
  note: string
  createdOnUtc: string
  recordedOnUtc: string
}

/** Mutation CreateNote */
export interface CreateNoteData {
  createPersonalNote: { personalNote: PersonalNote | null } | null
}
