import { messages as texts } from '@zelto/translations/messages'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { glucoseGuidance, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  GLUCOSE_GUIDANCE_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
} from '../../navigation/screenIds'
import {
  getGlucoseDanger,
  enteredAt,
  type GlucoseDanger,
  type QueuedReading,
} from '../../readings/QueuedReading'
import { hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { readReflection, type Reflection, sortFeedback } from '../../store/feedback'

// The programme answers a reading with any of these parts. Each function gives the page for one part, if the answer has it.

type Page = ResponseModalTarget | undefined

/** Advice, such as "Have 4 glucose tabs". */
const advicePage = ({ feedback }: BiomarkerSubmitResponse): Page => {
  const advice = sortFeedback(feedback ?? []).staticResponse?.filter(hasSomethingToShow)
  if (!advice?.length) return undefined
  return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: advice } }
}

/** Texts about anything, each under its title. If one is missing, it may have said what to do about dangerous glucose. */
const messagesPage = ({ messages }: BiomarkerSubmitResponse, danger: GlucoseDanger | 'none'): Page => {
  const contents = Object.values(messages ?? {})
  if (!contents.length) return undefined
  if (danger !== 'none' && !contents.every(Boolean)) return glucoseGuidance(danger)
  return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
}

const badgePage = ({ feedback, achievement }: BiomarkerSubmitResponse): Page => {
  const { achievement: legacyAchievement } = sortFeedback(feedback ?? [])
  if (!legacyAchievement && !achievement) return undefined
  return {
    location: UNIVERSAL_ACHIEVEMENT_MODAL_ID,
    passProps: {
      // React keeps a property called `key` to itself.
      achievement: legacyAchievement?.key || achievement?.icon,
      content: legacyAchievement?.content || achievement?.description || '',
      title: legacyAchievement ? undefined : achievement?.title,
      buttonLabel: intlFormatMessage(legacyAchievement ? texts.gotIt : texts.continue),
      isLegacyAchievement: !!legacyAchievement,
    },
  }
}

/** Any other place in the app, such as a chat about fasting. */
const linkedPage = ({ primaryCta }: BiomarkerSubmitResponse): Page => {
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}

/** Whether the app knows the subject of a question, and there are answers to choose from. */
const canBeAnswered = ({ key, content: [first] }: Reflection) =>
  REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1

interface Circumstances {
  /** Whether the reading couldn't be sent at first. Then the moment for a badge is over. */
  isLate?: boolean
  /** Of the reading's glucose. */
  danger?: GlucoseDanger | 'none'
}

/**
 * Chooses the one page that opens after a reading. A question that can be answered comes first. Otherwise it is the first of
 * these pages for which the programme's answer has something:
 *
 * | glucose                | pages                                                               |
 * | ---------------------- | ------------------------------------------------------------------- |
 * | low, with advice       | advice, or the app's own guidance if the programme's can't be shown |
 * | else low, or above 400 | a question (for its text), advice, messages, a badge, a link        |
 * | any other              | a badge, a question (for its text), advice, messages, a link        |
 *
 * The app's own guidance also stands in for the first three pages if what they are made of is missing, and glucose is dangerous.
 * If the programme answers without any of them, the app adds none: only the programme knows the patient's medicines.
 */
export const chooseResponse = (
  answer: BiomarkerSubmitResponse,
  { isLate = false, danger = 'none' }: Circumstances = {},
): Page => {
  const feedback = answer.feedback ?? []
  const { reflection } = sortFeedback(feedback)
  const question = reflection && readReflection(reflection)
  const questionPage = question && {
    location: REFLECTION_MODAL_ID,
    passProps: { reflectionTemplate: question },
  }
  if (questionPage && canBeAnswered(question)) return questionPage

  // A question that can't be answered counts, too: the answer would have led to advice.
  const hasAdvice = feedback.some(({ type }) => type !== 'achievement')
  if (danger === 'low' && hasAdvice) return advicePage(answer) ?? glucoseGuidance(danger)

  const guidance = questionPage ?? advicePage(answer) ?? messagesPage(answer, danger)
  if (danger === 'high' && hasAdvice && !guidance) return glucoseGuidance(danger)
  const badge = isLate ? undefined : badgePage(answer)
  return (danger === 'none' ? (badge ?? guidance) : (guidance ?? badge)) ?? linkedPage(answer)
}

/**
 * Whether the chosen page may still open. Since the reading was entered, the app may have opened its own guidance
 * (`hasGuidance`), and a later value may have made guidance for this one harmful (`isOutdated`):
 *
 * | the page                                  | opens                                                     |
 * | ----------------------------------------- | --------------------------------------------------------- |
 * | any for low glucose, more than a day late | never: "Have 4 glucose tabs" would seem to be about today |
 * | the app's own guidance                    | only once                                                 |
 * | guidance for high glucose                 | unless it is outdated                                     |
 * | the question about low glucose            | always, since only the answer to it leads to what to do   |
 * | other guidance for low glucose            | unless it is outdated, and the app's own has opened       |
 * | all else                                  | always                                                    |
 */
export const mayOpen = ({ location }: ResponseModalTarget, reading: QueuedReading) => {
  const { hasGuidance, isOutdated } = reading
  const isLow = getGlucoseDanger(reading) === 'low'
  if (isLow && isOverADayAgo(enteredAt(reading))) return false
  if (location === GLUCOSE_GUIDANCE_MODAL_ID && hasGuidance) return false
  if (!isOutdated || !modalKindOf(location).isGuidance) return true
  return isLow && (location === REFLECTION_MODAL_ID || !hasGuidance)
}
