import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { type Dispatch, type SetStateAction } from 'react'

/** The state that the sections of an applicant's Today share: one section loads the action cards, another one needs them, too. */
export interface ApplicantPage {
  /** The cards with the applicant's next steps. Undefined until the first load ends, and empty if it has failed. */
  actions: ActionListEntry[] | undefined
  setActions: Dispatch<SetStateAction<ActionListEntry[] | undefined>>
}
