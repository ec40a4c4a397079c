import { type FeedbackChoice } from '@zelto/components/cards/FeedbackButton'
import { submitUserFeedback } from '../../actions/submitUserFeedback'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { navigateToTreatmentJourneyFeedbackModal } from '../../navigation/modals'
import { useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'

interface Feedback {
  componentId: string
  /** What it is about. The form for the reason gets it, too. */
  source?: string
  /** What the buttons are called in events. */
  buttons: Record<FeedbackChoice, string>
}

/** Sends whether the screen was helpful. If it wasn't, a form asks why. */
export const useJourneyFeedback = ({ componentId, source, buttons }: Feedback) => {
  const zeltoId = useSelector(selectZeltoId)
  const send = (choice: FeedbackChoice) => {
    void submitUserFeedback(zeltoId, source ?? componentId, choice)
    logClickEvent(buttons[choice], getCommonProperties(componentId))
  }
  return {
    hasDismissedFeedback: false,
    onLike: () => send('like'),
    onDislike: () => {
      send('dislike')
      void navigateToTreatmentJourneyFeedbackModal(source ? { source } : undefined)
    },
  }
}
