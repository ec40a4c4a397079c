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
import { hasSomethingToShow } from '../../readings/reflectionResponseKeys'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { readReflection, type Reflection, sortFeedback } from '../../store/feedback'

// The back end's response to a reading can have several parts. Each of the functions with a name such as `advicePage` returns
// the page that shows one part, or undefined if the response doesn't have it.

type Page = ResponseModalTarget | undefined

/** Whether the page for questions can send an answer to this one, and has at least two to choose from. */
const isAnswerable = ({ key, content: [first] }: Reflection) =>
  REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1

/** Advice, such as "Have 4 glucose tabs". */
const advicePage = ({ feedback }: BiomarkerSubmitResponse): Page => {
  const advice = sortFeedback(feedback ?? []).staticResponse?.filter(hasSomethingToShow)
  if (!advice?.length) return undefined
  return { location: REFLECTION_RESPONSE_MODAL_ID, passProps: { reflectionTemplate: advice } }
}

/**
 * Texts about the reading, each under a title. If glucose is dangerous and a text is missing, the app's own guidance takes
 * their place, because the missing one may have said what to do.
 */
const messagesPage = ({ messages }: BiomarkerSubmitResponse, danger: GlucoseDanger | 'none'): Page => {
  const contents = Object.values(messages ?? {})
  if (!contents.length) return undefined
  if (danger !== 'none' && !contents.every(Boolean)) return glucoseGuidance(danger)
  return { location: BIOMETRICS_MESSAGES_MODAL_ID, passProps: { messages } }
}

/** A badge, either in the older format (an item of `feedback`) or in the newer one. */
const badgePage = ({ feedback, achievement }: BiomarkerSubmitResponse): Page => {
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
const linkedPage = ({ primaryCta }: BiomarkerSubmitResponse): Page => {
  if (!primaryCta?.forwardedUri) return undefined
  return { location: primaryCta.forwardedUri, passProps: { topicKey: primaryCta.topicKey } }
}

/** The app's own guidance, in place of a question or advice that can't be shown because it is incomplete. */
const ownGuidancePage = ({ feedback }: BiomarkerSubmitResponse, danger: GlucoseDanger | 'none'): Page => {
  // If the response has neither, the app adds no guidance: only the back end knows which medicines the patient takes.
  const hasQuestionOrAdvice = (feedback ?? []).some(({ type }) => type !== 'achievement')
  return danger !== 'none' && hasQuestionOrAdvice ? glucoseGuidance(danger) : undefined
}

type PageName = 'readOnlyQuestion' | 'advice' | 'ownGuidance' | 'messages' | 'badge' | 'link'

/**
 * The order in which the pages are tried, by the danger that the reading shows. The first one that the response has opens.
 *
 * The app can't send an answer to a `readOnlyQuestion`, so the patient can only read it. Its text doesn't say what to do, so for
 * low glucose it isn't enough.
 */
const PAGE_ORDER: Record<GlucoseDanger | 'none', PageName[]> = {
  // The patient has to act at once, so what to do comes before any other text.
  low: ['advice', 'ownGuidance', 'messages', 'badge', 'link'],
  high: ['readOnlyQuestion', 'advice', 'messages', 'ownGuidance', 'badge', 'link'],
  none: ['badge', 'readOnlyQuestion', 'advice', 'messages', 'link'],
}

interface Options {
  /** Whether the reading's glucose is dangerously low or high. */
  danger?: GlucoseDanger | 'none'
  isTooLateForBadge?: boolean
}

/**
 * Chooses the page that opens after a reading, from the back end's response to it. A question that can be answered always comes
 * first, and all other pages in the `PAGE_ORDER`.
 */
export const chooseResponse = (
  response: BiomarkerSubmitResponse,
  { danger = 'none', isTooLateForBadge = false }: Options = {},
): Page => {
  const { reflection } = sortFeedback(response.feedback ?? [])
  const reflectionTemplate = reflection && readReflection(reflection)
  const question: Page = reflectionTemplate
    ? { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate } }
    : undefined
  if (reflectionTemplate && isAnswerable(reflectionTemplate)) return question

  const pages: Record<PageName, Page> = {
    readOnlyQuestion: question,
    advice: advicePage(response),
    ownGuidance: ownGuidancePage(response, danger),
    messages: messagesPage(response, danger),
    badge: isTooLateForBadge ? undefined : badgePage(response),
    link: linkedPage(response),
  }
  const firstPage = PAGE_ORDER[danger].find(name => pages[name])
  return firstPage && pages[firstPage]
}
