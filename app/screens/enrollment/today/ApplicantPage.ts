import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { type Dispatch, type SetStateAction } from 'react'

/** What the sections of an applicant's Today share. */
export interface ApplicantPage {
  /** Undefined until the cards were loaded for the first time, or that has failed. */
  actions: ActionListEntry[] | undefined
  setActions: Dispatch<SetStateAction<ActionListEntry[] | undefined>>
}
