import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'

interface Props {
  /** The applicant's cards, as Today has retrieved them. */
  actions: ActionListEntry[]
  isRetrievingActions: boolean
  /** Until the whole page is shown, it loads but draws nothing. */
  noDisplay: boolean
  /** To be called once, when all that it needs for its first sight has come, or has failed. */
  doneLoading: () => void
}

export const EnrollmentCalloutsContainer = (_props: Props) => null
