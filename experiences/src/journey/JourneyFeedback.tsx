import { FeedbackContainer } from '@zelto/components/cards/FeedbackContainer'

export interface JourneyFeedbackProps {
  onLike: () => void
  onDislike: () => void
  /** Whether the patient has answered already, so that the question isn't shown any more. */
  hasDismissedFeedback?: boolean
}

/** Asks whether a page of the treatment journey was helpful. */
export const JourneyFeedback = ({ onLike, onDislike, hasDismissedFeedback }: JourneyFeedbackProps) =>
  !hasDismissedFeedback && (
    <FeedbackContainer hasBorder={false} direction="column" size="medium" like={onLike} dislike={onDislike} />
  )
