/*
 * Shows one stage with its feedback buttons and opens the details of a course when one is pressed.
 * The stage comes from the store where possible, so progress made while the modal is open shows
 * up. All hooks run before the check for a missing stage, because their order must be the same on
 * every render.
 */
import { TJStage } from '@zelto/experiences/journey/TJStage'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { ClickableElement, ViewableElement } from '../../analytics/elements'
import { navigateToCourseDetails } from '../../navigation/modals'
import { useSelector } from '../../store/hooks'
import { selectTreatmentJourney } from '../../store/slices/treatmentJourney'
import { journeyLinks } from './journeyLinks'
import { journeyModalOptions } from './journeyModalOptions'
import { useJourneyFeedback } from './useJourneyFeedback'
import { useJourneyModal } from './useJourneyModal'

const feedbackButtons = {
  like: ClickableElement.StageDetailsLikeButton,
  dislike: ClickableElement.StageDetailsDislikeButton,
}

/** One stage of the treatment journey. It is opened with a stage, which may change while it is on show. */
const StageDetailsModal = ({
  componentId,
  stage: openedStage,
}: ScreenProps & { stage?: TreatmentJourneyStage }) => {
  const stages = useSelector(selectTreatmentJourney)
  // Looks up the current version by id and falls back to the one passed in, for example while the
  // store has no such stage.
  const stage = stages.find(({ id }) => id === openedStage?.id) ?? openedStage
  useJourneyModal(componentId, ViewableElement.StageDetails)
  const feedback = useJourneyFeedback({
    componentId,
    source: stage?.slug || componentId,
    buttons: feedbackButtons,
  })
  // A link can't name a stage.
  if (!stage) return null
  return (
    <TJStage
      {...journeyLinks}
      {...feedback}
      stage={stage}
      onCoursePressed={course => void navigateToCourseDetails({ course })}
    />
  )
}
StageDetailsModal.options = journeyModalOptions(messages.stageDetails, 'stage-details-back-button')

export default StageDetailsModal
