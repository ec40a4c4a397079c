import { messages as texts } from '@zelto/translations/messages'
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
import { dangerOf, type GlucoseDanger, type QueuedReading } from '../../readings/QueuedReading'
import { saysSomething } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { readReflection, type Reflection, sortFeedback } from '../../store/feedback'

/** Whether the app can ask this question: it knows the subject, and there are answers to choose from. */
const canBeAsked = (reflection: Reflection) => {
  const { key, content } = readReflection(reflection)
  const [first] = content
  return REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1
}

/**
 * The question or guidance in an answer. If something is missing in what the programme says to low glucose, the app's own
 * guidance takes its place: nobody may go without any.
 */
const chooseGuidance = (
  answer: BiomarkerSubmitResponse,
  danger: GlucoseDanger | 'none',
): ResponseModalTarget | undefined => {
  const feedback = answer.feedback ?? []
  const messages = answer.messages ?? {}
  const { reflection, staticResponse } = sortFeedback(feedback)
  const responses = staticResponse?.filter(saysSomething)
  // A question that can't be asked is still shown for its text. For low glucose that isn't enough, since only the reply to an
  // answer says what to do.
  if (reflection && (danger !== 'low' || canBeAsked(reflection)))
    return { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate: readReflection(reflection) } }
  if (responses?.length)
    return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: responses } }
  if (danger === 'low' && feedback.some(({ type }) => type !== 'achievement')) return glucoseGuidance(danger)
  if (Object.keys(messages).length) return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
  return undefined
}

const chooseBadge = ({ feedback, achievement }: BiomarkerSubmitResponse): ResponseModalTarget | undefined => {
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

interface Circumstances {
  /** Whether the reading couldn't be sent at first. Then the moment for a badge is over. */
  isLate?: boolean
  /** Of the reading's glucose. */
  danger?: GlucoseDanger | 'none'
}

/**
 * What opens after a reading, by the programme's answer. The first of these that the answer has:
 *
 * 1. a question that the app can ask, and all that is said about dangerous glucose
 * 2. a badge, unless the reading is late
 * 3. other guidance
 * 4. the place that the answer leads to, such as a chat about fasting
 */
export const chooseResponse = (
  answer: BiomarkerSubmitResponse,
  { isLate = false, danger = 'none' }: Circumstances = {},
): ResponseModalTarget | undefined => {
  const { reflection } = sortFeedback(answer.feedback ?? [])
  const guidance = chooseGuidance(answer, danger)
  const isUrgent = danger !== 'none' || (!!reflection && canBeAsked(reflection))
  if (guidance && isUrgent) return guidance

  const badge = isLate ? undefined : chooseBadge(answer)
  if (badge || guidance) return badge ?? guidance

  const { primaryCta } = answer
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}

/**
 * Whether a response may still open. Since the reading was entered, the app may have opened its own guidance
 * (`hasGuidance`), and a later value may have made guidance for this one harmful (`isOutdated`):
 *
 * | the response                    | opens                                                   |
 * | ------------------------------- | ------------------------------------------------------- |
 * | the app's own guidance          | once                                                    |
 * | what is said about high glucose | unless it is outdated                                   |
 * | the question about low glucose  | always, since only the answer to it leads to what to do |
 * | other guidance for low glucose  | unless it is outdated, and the app's own has opened     |
 * | all else                        | always                                                  |
 */
export const mayOpen = ({ location }: ResponseModalTarget, reading: QueuedReading) => {
  const { hasGuidance, isOutdated } = reading
  if (location === GLUCOSE_GUIDANCE_MODAL_ID) return !hasGuidance
  if (!isOutdated || !modalKindOf(location).isGuidance) return true
  return dangerOf(reading) === 'low' && (location === REFLECTION_MODAL_ID || !hasGuidance)
}
