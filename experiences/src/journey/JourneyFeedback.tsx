import { FeedbackContainer } from '@zelto/components/cards/FeedbackContainer'

export interface JourneyFeedbackProps {
  onLike: () => void
  onDislike: () => void
  hasDismissedFeedback?: boolean
}

/** Asks how somebody likes the treatment journey, until they have answered. */
export const JourneyFeedback = ({ onLike, onDislike, hasDismissedFeedback }: JourneyFeedbackProps) =>
  !hasDismissedFeedback && (
    <FeedbackContainer hasBorder={false} direction="column" size="medium" like={onLike} dislike={onDislike} />
  )
