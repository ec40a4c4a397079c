import { type JourneyLinks } from '@zelto/experiences/journey/MilestoneCard'
import { dismissAllTJModals, navigateToActionDetails } from '../../navigation/modals'
import { navigateToActionLink } from '../actionLink/navigateToActionLink'

/** Where a stage and a course lead. */
export const journeyLinks: JourneyLinks = {
  goToLink: (link, action) => void navigateToActionLink(link, action),
  displayActionDetails: navigateToActionDetails,
  // A second press finds nothing left to close.
  goToTodayPage: () => void dismissAllTJModals().catch(() => {}),
}
