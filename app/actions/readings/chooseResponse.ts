import { messages as texts } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { glucoseGuidance, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
} from '../../navigation/screenIds'
import { type GlucoseDanger } from '../../readings/QueuedReading'
import { saysSomething } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { readReflection, type Reflection, sortFeedback } from '../../store/feedback'

/** Whoever can't choose between answers can't say how they feel. */
const canBeAsked = (reflection: Reflection) => {
  const { key, content } = readReflection(reflection)
  const [first] = content
  return REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1
}

/**
 * The question or guidance that the programme answers with. Nobody with low glucose goes without guidance because
 * something is missing in that of the programme: then the app's own opens.
 */
const chooseGuidance = (
  answer: BiomarkerSubmitResponse,
  danger: GlucoseDanger | 'none',
): ResponseModalTarget | undefined => {
  const feedback = answer.feedback ?? []
  const messages = answer.messages ?? {}
  const { reflection, staticResponse } = sortFeedback(feedback)
  const responses = staticResponse?.filter(saysSomething)
  if (reflection && (danger !== 'low' || canBeAsked(reflection)))
    return { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate: readReflection(reflection) } }
  if (responses?.length)
    return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: responses } }
  if (danger === 'low' && feedback.some(({ type }) => type !== 'achievement')) return glucoseGuidance(danger)
  if (Object.keys(messages).length) return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
  return undefined
}

/**
 * What opens after a reading. What to do comes before praise: a question about it, and all that is said about dangerous
 * glucose. Otherwise a badge comes first, unless the reading is late, since it couldn't be sent at first: then the moment
 * for a badge is over.
 */
export const chooseResponse = (
  answer: BiomarkerSubmitResponse,
  isLate = false,
  danger: GlucoseDanger | 'none' = 'none',
): ResponseModalTarget | undefined => {
  const { achievement, primaryCta } = answer
  const { achievement: legacyAchievement, reflection } = sortFeedback(answer.feedback ?? [])
  const guidance = chooseGuidance(answer, danger)
  const hasBadge = !isLate && !!(legacyAchievement || achievement)
  const isUrgent = danger !== 'none' || (!!reflection && canBeAsked(reflection))
  if (guidance && (isUrgent || !hasBadge)) return guidance
  if (hasBadge)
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
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}
