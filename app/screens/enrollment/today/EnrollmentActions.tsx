import { noop } from '@zelto/utils/noop'
import { type ActionsPage, SanityActions } from '../../today/actionCards/SanityActions'
import { type SectionProps } from '../../today/useSectionLoad'
import { type ApplicantPage } from './ApplicantPage'
import { useVisitCheckOff } from './useVisitCheckOff'

const CARE_PROTOCOLS = ['onboarding-dm', 'onboarding-reversal', 'enrollment']

/** Applicants have neither a treatment journey nor habits. */
const ACTIONS_PAGE: ActionsPage = {
  flags: { isTreatmentJourneyUIEnabled: false },
  refreshHabits: noop,
  scrollToHabits: noop,
}

/** The next steps of the enrollment. */
export const EnrollmentActions = ({ page, doneLoading, ...section }: SectionProps<ApplicantPage>) => {
  // Before the page is shown, the cards would not be loaded again.
  useVisitCheckOff(section.allLoaded ? page.actions : undefined)
  return (
    <SanityActions
      {...section}
      page={ACTIONS_PAGE}
      careProtocols={CARE_PROTOCOLS}
      onRetrieveActions={page.setActions}
      doneLoading={() => {
        // If they couldn't be loaded, nobody may wait for them any longer.
        page.setActions((known = []) => known)
        doneLoading()
      }}
    />
  )
}
