/*
 * Connects the shared feedback form to the treatment journey. The source, which is a stage or else
 * the id of the screen, both names the form's draft and tells the back end what the answer is
 * about. Sending comes first and logging second, so a failed attempt leaves no submit event.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { submitUserFeedback } from '../../actions/submitUserFeedback'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { useModalScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { DownvoteFeedbackForm } from './DownvoteFeedbackForm'
import { createEntityValue } from './reasons'

interface Props extends ScreenProps {
  /** The slug of a stage. By default, the question is about the whole journey. */
  source?: string
}

/** Asks why the treatment journey, or one of its stages, wasn't helpful. */
const TreatmentJourneyFeedbackModal = ({ componentId, source = componentId }: Props) => {
  useModalScreen(componentId)
  const zeltoId = useSelector(selectZeltoId)
  const screen = getCommonProperties(componentId)
  return (
    <DownvoteFeedbackForm
      subject={source}
      onSubmit={async (value, reason, comments) => {
        const isSent = await submitUserFeedback(zeltoId, source, value, reason, comments)
        // The form then stays open with its entries and shows an error.
        if (!isSent) return false
        // The request has value, reason and comments apart, but the event has them as one string,
        // such as "dislike: It does not reflect my experience". Comments are part of that string
        // only for the reason "Other".
        const entityValue = createEntityValue(value, reason, comments)
        logClickEvent(ClickableElement.TreatmentJourneyFeedbackSubmit, { ...screen, entityValue })
        return true
      }}
      onCancel={() => logClickEvent(ClickableElement.TreatmentJourneyFeedbackCancel, screen)}
    />
  )
}
TreatmentJourneyFeedbackModal.options = { topBar: { visible: false } }

export default TreatmentJourneyFeedbackModal
