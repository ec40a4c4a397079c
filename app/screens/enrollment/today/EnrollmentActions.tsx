import { noop } from '@zelto/utils/noop'
import { type ActionsPage, SanityActions } from '../../today/actionCards/SanityActions'
import { type SectionProps } from '../../today/useSectionLoad'
import { type ApplicantPage } from './ApplicantPage'
import { useVisitCheckOff } from './useVisitCheckOff'

/** The groups of cards that applicants get, by the names that the back end has for them. */
const CARE_PROTOCOLS = ['onboarding-dm', 'onboarding-reversal', 'enrollment']

/** `SanityActions` is also a section of the patients' Today. Applicants have no treatment journey and no healthy habits. */
const ACTIONS_PAGE: ActionsPage = {
  flags: { isTreatmentJourneyUIEnabled: false },
  refreshHabits: noop,
  scrollToHabits: noop,
}

/** The section of an applicant's Today with a card for each next step of the enrollment. */
export const EnrollmentActions = ({ page, doneLoading, ...section }: SectionProps<ApplicantPage>) => {
  // Not before the page is loaded: until then, the card list ignores the request to load again that follows a completed card.
  useVisitCheckOff(section.allLoaded ? page.actions : undefined)
  return (
    <SanityActions
      {...section}
      page={ACTIONS_PAGE}
      careProtocols={CARE_PROTOCOLS}
      onRetrieveActions={page.setActions}
      doneLoading={() => {
        // After a failure there is no list. An empty one ends the wait of the section below, which needs the cards, too.
        page.setActions((actions = []) => actions)
        doneLoading()
      }}
    />
  )
}
