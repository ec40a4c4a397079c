import { messages } from '@zelto/translations/messages'
import { type SingleAction } from '../actions/SingleAction'
import { getActionProgress } from './actionProgress'
import { type JourneyLinks } from './MilestoneCard'

/** The button of an action. The current one leads to Today, and some can be opened again once they are complete. */
export const getMilestoneButton = (action: SingleAction, { goToLink, goToTodayPage }: JourneyLinks) => {
  const { ctaLink, reviewEnabled, reviewText = messages.defaultReviewText } = action
  const progress = getActionProgress(action)
  if (!ctaLink || progress === 'future') return undefined
  if (progress === 'current') return { label: messages.viewTodayScreen, onPress: goToTodayPage }
  return reviewEnabled ? { label: reviewText, onPress: () => goToLink(ctaLink, action) } : undefined
}
