import {
  type Questionnaire,
  type QuestionnaireItem,
  type QuestionnaireResponse,
  type ResponseItem,
  type ValueSet,
} from '@zelto/components/questionnaire/fhir'
import { type ScreenerResponseItem, type ScreenerResponseRequest } from '@zelto/wire/screeners'
import { type ScreenerQuestionnaire } from './deserializeQuestionnaire'

// In FHIR, the standard for this data, an "item" is a question or a group of them, and the "link id" of a question is also that
// of its answer.

const isGroup = ({ type }: QuestionnaireItem) => type === 'group'

/** The questions of all groups, in their order. Groups within groups aren't supported: see `canBeCompleted`. */
const getQuestions = ({ item }: Questionnaire) =>
  (item ?? []).flatMap(each => (isGroup(each) ? (each.item ?? []) : each))

/** The link ids of all questions, in their order. */
export const getFlattenedQuestionnaireItemLinkIds = (questionnaire: Questionnaire) =>
  getQuestions(questionnaire).map(({ linkId }) => linkId)

/** Whether the value set has choices, and each of them has a text to show. */
const hasReadableChoices = ({ compose }: ValueSet) => {
  const choices = compose?.include?.[0]?.concept ?? []
  return choices.length > 0 && choices.every(({ display }) => display)
}

/** Whether a patient can answer every question. Otherwise the questionnaire isn't shown, since nothing could submit it. */
export const canBeCompleted = (questionnaire: ScreenerQuestionnaire) => {
  const { item, contained } = questionnaire
  const isAnswerable = ({ type, options }: QuestionnaireItem) =>
    type === 'choice' && contained.some(set => options?.reference === `#${set.id}` && hasReadableChoices(set))
  const linkIds = getFlattenedQuestionnaireItemLinkIds(questionnaire)
  return (
    linkIds.length > 0 &&
    // Answers are stored by link id, so two questions with the same one would overwrite each other's.
    new Set(linkIds).size === linkIds.length &&
    // A question outside of a group is never shown.
    item.every(isGroup) &&
    getQuestions(questionnaire).every(isAnswerable)
  )
}

export const getQuestionnaireTitle = (questionnaire?: { title?: string }) => questionnaire?.title ?? ''

/** The link ids of the questions to show: all up to the last answered one, and the one after that. */
export const getLinkIdsForAvailableQuestionItems = (linkIds: string[], { item }: QuestionnaireResponse) => {
  const answeredIds = new Set(item?.map(({ linkId }) => linkId))
  const lastAnswered = linkIds.findLastIndex(linkId => answeredIds.has(linkId))
  return linkIds.slice(0, lastAnswered + 2)
}

export interface Section {
  title: string
  data: QuestionnaireItem[]
}

/** The questions to show, grouped under the titles of their groups. Groups with the same title become one section. */
export const groupQuestionnaireItemsBySection = (
  groups: QuestionnaireItem[] = [],
  shownLinkIds: string[],
): Section[] => {
  const sections = new Map<string, QuestionnaireItem[]>()
  for (const { text: title = '', item: questions = [] } of groups) {
    const shownQuestions = questions.filter(({ linkId }) => shownLinkIds.includes(linkId))
    sections.set(title, [...(sections.get(title) ?? []), ...shownQuestions])
  }
  return [...sections].map(([title, data]) => ({ title, data })).filter(({ data }) => data.length)
}

/** The answers, by the link id of their question. */
export const getLinkIdToQuestionnaireResponseItemMap = (items: ResponseItem[]) =>
  new Map(items.map(item => [item.linkId, { ...item }]))

/** The request that submits the answers. They are in the questionnaire's order, whatever the order of answering. */
export const serializeQuestionnaireResponse = (
  { item: answers }: QuestionnaireResponse,
  { id, item: items }: Pick<ScreenerQuestionnaire, 'id'> & Questionnaire,
  zeltoId: string,
): ScreenerResponseRequest | undefined => {
  if (!answers || !items) return undefined
  const answersByLinkId = getLinkIdToQuestionnaireResponseItemMap(answers)
  const serialize = (item: QuestionnaireItem): ScreenerResponseItem => {
    const { linkId } = item
    if (isGroup(item)) return { linkId, item: (item.item ?? []).map(serialize) }
    return answersByLinkId.get(linkId) ?? { linkId, answer: [] }
  }
  const patient = { reference: `Patient/${zeltoId}` }
  return {
    resourceType: 'QuestionnaireResponse',
    status: 'completed',
    source: patient,
    subject: patient,
    author: patient,
    questionnaire: { reference: `Questionnaire/${id}` },
    item: items.map(serialize),
  }
}
