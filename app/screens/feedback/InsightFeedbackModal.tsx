/*
 * Connects the shared feedback form to insights. An answer goes from the form through
 * `createEntityValue`, which makes one string of it, to the mutation together with the insight and
 * the patient's id. The submit event is logged only after the mutation has succeeded, and the
 * result goes back to the form, which closes or stays open accordingly.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { insightsFeedbackMutation } from '../../actions/insightActions'
import { ClickableElement } from '../../analytics/elements'
import { logClickEvent } from '../../analytics/events'
import { useModalScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { getInsightAnalyticsProperties, type ShownInsight } from '../today/insights/parseInsightAction'
import { DownvoteFeedbackForm } from './DownvoteFeedbackForm'
import { createEntityValue } from './reasons'

interface Props extends ScreenProps {
  /** Undefined if a link has opened the modal. */
  insightAction?: ShownInsight
  /** The place in the app where the patient has seen the insight. */
  insightViewedLocation?: string
}

/** Asks why an insight wasn't helpful. */
const InsightFeedbackModal = ({ componentId, insightAction, insightViewedLocation }: Props) => {
  useModalScreen(componentId)
  const zeltoId = useSelector(selectZeltoId)
  // Used for both events, so a submitted and a cancelled form are described by the same
  // properties.
  const properties = getInsightAnalyticsProperties(componentId, insightAction)
  return (
    <DownvoteFeedbackForm
      subject={insightAction?.patientActionId ?? ''}
      onSubmit={async (...answer) => {
        const isSent = await insightsFeedbackMutation(
          { ...insightAction, zeltoId },
          createEntityValue(...answer),
          insightViewedLocation,
        )
        if (isSent) logClickEvent(ClickableElement.InsightFeedbackSubmit, properties)
        // The form needs a plain boolean. On false it shows an error and keeps the answer for
        // another try.
        return !!isSent
      }}
      onCancel={() => logClickEvent(ClickableElement.InsightFeedbackCancel, properties)}
    />
  )
}
// `DownvoteFeedbackForm` has a header of its own.
InsightFeedbackModal.options = { topBar: { visible: false } }

export default InsightFeedbackModal
