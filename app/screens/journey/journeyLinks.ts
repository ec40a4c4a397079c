import { type JourneyLinks } from '@zelto/experiences/journey/MilestoneOverview'
import { dismissAllTJModals, navigateToActionDetails } from '../../navigation/modals'
import { navigateToActionLink } from '../actionLink/navigateToActionLink'

/** Where a stage and a course lead. */
export const journeyLinks: JourneyLinks = {
  goToLink: (link, action) => void navigateToActionLink(link, action),
  displayActionDetails: navigateToActionDetails,
  // The overview may not be open: a link can lead to a stage, too.
  goToTodayPage: () => void dismissAllTJModals().catch(() => {}),
}
