import { messages as texts } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerFeedbackItem, type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  LOW_GLUCOSE_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
} from '../../navigation/screenIds'
import { saysSomething } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { readReflection, sortFeedback } from '../../store/feedback'

/** Whoever can't choose between answers can't say how they feel. */
const canBeAsked = ({ key, content: [first] }: BiomarkerFeedbackItem & { type: 'reflection' }) =>
  REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1

/**
 * What opens after a reading: the first of these that the answer has. If the reading is late, since it couldn't be sent at
 * first, the moment for a badge is over, but not that for a question or for guidance. Nobody with low glucose goes without
 * guidance because something is missing in that of the programme: then the app's own opens.
 */
export const chooseResponse = (
  answer: BiomarkerSubmitResponse,
  isLate = false,
  isLow = false,
): ResponseModalTarget | undefined => {
  const { achievement, primaryCta, messages } = answer
  const feedback = sortFeedback(answer.feedback ?? [])
  const legacyAchievement = feedback.achievement
  const reflection = feedback.reflection && readReflection(feedback.reflection)
  const staticResponse = feedback.staticResponse?.filter(saysSomething)
  if (!isLate && (legacyAchievement || achievement))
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
  if (reflection && (!isLow || canBeAsked(reflection)))
    return { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate: reflection } }
  if (staticResponse?.length)
    return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: staticResponse } }
  if (isLow && answer.feedback?.length && !legacyAchievement) return { location: LOW_GLUCOSE_MODAL_ID }
  if (Object.keys(messages ?? {}).length)
    return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}
