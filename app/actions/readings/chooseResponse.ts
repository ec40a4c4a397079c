import { type BiomarkerSubmitResponse } from '@zelto/wire/readings'
import { REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { fillInReflection, type Reflection, sortFeedback } from '../../store/feedback'
import { advicePage, badgePage, linkedPage, messagesPage, ownGuidancePage, type Page } from './responsePages'

/** Whether the page for questions can send an answer to this one, and has at least two to choose from. */
const isAnswerable = ({ key, content: [first] }: Reflection) =>
  REFLECTION_THEMES.includes(key) && !!first?.question && first.answer_options.length > 1

type PageName = 'readOnlyQuestion' | 'advice' | 'ownGuidance' | 'messages' | 'badge' | 'link'

/**
 * The order in which the pages are tried. The first one that the response has opens.
 *
 * The app can't send an answer to a `readOnlyQuestion`, so the patient can only read it. Its text doesn't say what to do, so for
 * low glucose it isn't enough.
 */
const PAGE_ORDER = {
  // The patient has to act at once, so the pages that say what to do come first.
  treatmentFirst: ['advice', 'ownGuidance', 'messages', 'badge', 'link'],
  // For glucose above 400, ketones and blood pressure.
  guidanceFirst: ['readOnlyQuestion', 'advice', 'messages', 'ownGuidance', 'badge', 'link'],
  badgeFirst: ['badge', 'readOnlyQuestion', 'advice', 'messages', 'link'],
} satisfies Record<string, PageName[]>

interface Options {
  order?: keyof typeof PAGE_ORDER
  /** The app's own guidance about the reading, if its value is dangerous. */
  ownGuidance?: Page
  isTooLateForBadge?: boolean
}

/**
 * Chooses the page that opens after a reading, from the back end's response to it. A question that can be answered always comes
 * first, even if glucose is low: what the patient has to do depends on their symptoms, so the reply to their answer says it. If
 * there is no reply, `ReflectionModal` does. All other pages follow in the `PAGE_ORDER`.
 */
export const chooseResponse = (
  response: BiomarkerSubmitResponse,
  { order = 'badgeFirst', ownGuidance, isTooLateForBadge = false }: Options = {},
): Page => {
  const { reflection } = sortFeedback(response.feedback ?? [])
  const reflectionTemplate = reflection && fillInReflection(reflection)
  // Without its text, the patient would see an empty page.
  const question: Page = reflectionTemplate?.content[0]?.question
    ? { location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate } }
    : undefined
  if (reflectionTemplate && isAnswerable(reflectionTemplate)) return question

  const pages: Record<PageName, Page> = {
    readOnlyQuestion: question,
    advice: advicePage(response),
    ownGuidance: ownGuidancePage(response, ownGuidance),
    messages: messagesPage(response, ownGuidance),
    badge: isTooLateForBadge ? undefined : badgePage(response),
    link: linkedPage(response),
  }
  const firstPage = PAGE_ORDER[order].find(name => pages[name])
  return firstPage && pages[firstPage]
}
