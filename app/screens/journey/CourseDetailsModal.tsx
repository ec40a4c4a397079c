import { TJCourse } from '@zelto/experiences/journey/TJCourse'
import { type TreatmentJourneySeries } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { ViewableElement } from '../../analytics/elements'
import { journeyLinks } from './journeyLinks'
import { journeyModalOptions } from './journeyModalOptions'
import { useJourneyModal } from './useJourneyModal'

/** One course of the treatment journey, as it was when it was opened. */
const CourseDetailsModal = ({ componentId, course }: ScreenProps & { course?: TreatmentJourneySeries }) => {
  useJourneyModal(componentId, ViewableElement.CourseDetails)
  // A link can't name a course.
  return course ? <TJCourse {...journeyLinks} course={course} /> : null
}
CourseDetailsModal.options = journeyModalOptions(messages.courseDetails, 'course-details-back-button', false)

export default CourseDetailsModal
