/*
 * Maps the treatment journey's modals to their names, all under the logged-in wrapper, for
 * `sessionScreens` to merge.
 */
import * as names from '../../navigation/screenIds'
import TreatmentJourneyFeedbackModal from '../../screens/feedback/TreatmentJourneyFeedbackModal'
import CourseDetailsModal from '../../screens/journey/CourseDetailsModal'
import StageDetailsModal from '../../screens/journey/StageDetailsModal'
import TreatmentJourneyModal from '../../screens/journey/TreatmentJourneyModal'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * The feedback modal belongs to this group by subject, though its component lives in the feedback
 * folder beside `InsightFeedbackModal`, which `todayScreens` registers.
 */
export const journeyScreens = {
  [names.TREATMENT_JOURNEY_MODAL_NAME]: within(FullWidthLoggedInScreen, TreatmentJourneyModal),
  [names.STAGE_DETAILS_MODAL_NAME]: within(FullWidthLoggedInScreen, StageDetailsModal),
  [names.COURSE_DETAILS_MODAL_NAME]: within(FullWidthLoggedInScreen, CourseDetailsModal),
  [names.TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    TreatmentJourneyFeedbackModal,
  ),
}
