import { messages as texts } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
} from '../../navigation/screenIds'
import { hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { sortFeedback } from '../../store/feedback'

// The back end's response to a reading can have several parts. Each of the functions with a name such as `advicePage` returns
// the page that shows one part, or undefined if the response doesn't have it.

export type Page = ResponseModalTarget | undefined

/** Advice, such as "Have 4 glucose tabs". Each item is complete by itself, so those without a text are left out. */
export const advicePage = ({ feedback }: BiomarkerSubmitResponse): Page => {
  const advice = sortFeedback(feedback ?? []).staticResponse?.filter(hasSomethingToShow)
  if (!advice?.length) return undefined
  return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: advice } }
}

/**
 * Texts about the reading, each under a title. If glucose is dangerous and a text is missing, the app's own guidance takes
 * their place, because the missing one may have said what to do.
 */
export const messagesPage = ({ messages }: BiomarkerSubmitResponse, ownGuidance: Page): Page => {
  const contents = Object.values(messages ?? {})
  if (!contents.length) return undefined
  if (ownGuidance && !contents.every(Boolean)) return ownGuidance
  // Without any text, the page would be empty.
  if (!contents.some(Boolean)) return undefined
  return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
}

/** A badge, either in the older format (an item of `feedback`) or in the newer one. */
export const badgePage = ({ feedback, achievement }: BiomarkerSubmitResponse): Page => {
  const { achievement: legacyAchievement } = sortFeedback(feedback ?? [])
  if (!legacyAchievement && !achievement) return undefined
  return {
    location: UNIVERSAL_ACHIEVEMENT_MODAL_ID,
    passProps: {
      // Not named `key`, which React doesn't pass on to components.
      achievement: legacyAchievement?.key || achievement?.icon,
      content: legacyAchievement?.content || achievement?.description || '',
      title: legacyAchievement ? undefined : achievement?.title,
      buttonLabel: intlFormatMessage(legacyAchievement ? texts.gotIt : texts.continue),
      isLegacyAchievement: !!legacyAchievement,
    },
  }
}

/** Any other place in the app, such as a chat about fasting. */
export const linkedPage = ({ primaryCta }: BiomarkerSubmitResponse): Page => {
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}

/**
 * The app's own guidance, if glucose is dangerous and the response has a question or advice. `chooseResponse` tries those two
 * first, so this page only opens if neither is complete.
 */
export const ownGuidancePage = ({ feedback }: BiomarkerSubmitResponse, ownGuidance: Page): Page => {
  // If the response has neither, the app adds no guidance, because only the back end knows which medicines the patient takes.
  const hasQuestionOrAdvice = (feedback ?? []).some(({ type }) => type !== 'achievement')
  return hasQuestionOrAdvice ? ownGuidance : undefined
}
