import {
  type Questionnaire,
  type QuestionnaireItem,
  type QuestionnaireResponse,
  type ResponseItem,
  type ValueSet,
} from '@zelto/components/questionnaire/fhir'
import {
  type ScreenerAnswer,
  type ScreenerResponseItem,
  type ScreenerResponseRequest,
  type WireCoding,
  type WireItem,
  type WireValueSet,
} from '@zelto/wire/screeners'

interface ScreenerItem extends QuestionnaireItem {
  required?: boolean
}

export interface ScreenerQuestionnaire extends Questionnaire {
  id?: string
  title?: string
  publisher?: string
  status?: string
  meta?: object
  item: ScreenerItem[]
  contained: ValueSet[]
}

const deserializeCoding = ({ code, display, system }: WireCoding = {}) => ({
  code: code?.value,
  display: display?.value,
  system: system?.value,
})

const deserializeItem = ({ code, linkId, required, text, type, options, item }: WireItem): ScreenerItem => ({
  code: [deserializeCoding(code[0])],
  linkId: linkId.value,
  required: required?.value,
  text: text?.value,
  type: type.value.toLowerCase(),
  options: { reference: `#${options?.fragment?.value ?? ''}` },
  item: (item ?? []).map(deserializeItem),
})

const deserializeValueSet = ({ description, id, name, status, immutable, compose }: WireValueSet) => ({
  resourceType: 'ValueSet',
  description: description?.value,
  id: id?.value,
  name: name?.value,
  status: status?.value,
  immutable: immutable.value,
  compose: {
    include: [
      {
        concept: (compose?.include[0]?.concept ?? []).map(({ code, display }) => ({
          code: code?.value,
          display: display?.value,
        })),
      },
    ],
  },
})

/** Takes every value out of its record. Throws if something is missing that every questionnaire has. */
export const deserializeQuestionnaire = ({
  id,
  title,
  publisher,
  status,
  meta,
  item,
  contained,
}: ScreenerAnswer): ScreenerQuestionnaire => ({
  id: id?.value,
  title: title?.value,
  publisher: publisher?.value,
  status: status?.value,
  meta: meta && {
    lastUpdated: meta.lastUpdated,
    profile: meta.profile?.value,
    versionId: meta.versionId?.value,
  },
  item: item.map(deserializeItem),
  contained: (contained ?? []).flatMap(({ valueSet }) => (valueSet ? deserializeValueSet(valueSet) : [])),
})

const isGroup = ({ type }: QuestionnaireItem) => type === 'group'
const questionsOf = ({ item }: Questionnaire) =>
  (item ?? []).flatMap(each => (isGroup(each) ? each.item! : each))

export const getFlattenedQuestionnaireItemLinkIds = (questionnaire: Questionnaire) =>
  questionsOf(questionnaire).map(({ linkId }) => linkId)

/** Whether there are answers to choose from, and a person can read each. */
const hasTexts = ({ compose }: ValueSet) => {
  const concepts = compose?.include?.[0]?.concept ?? []
  return concepts.length > 0 && concepts.every(({ display }) => display)
}

/** Whether it has questions, and each of them is shown and has answers to choose from. */
export const canBeCompleted = (questionnaire: ScreenerQuestionnaire) => {
  const { item, contained } = questionnaire
  const hasChoices = ({ type, options }: QuestionnaireItem) =>
    type === 'choice' && contained.some(set => options?.reference === `#${set.id}` && hasTexts(set))
  const linkIds = getFlattenedQuestionnaireItemLinkIds(questionnaire)
  return (
    linkIds.length > 0 &&
    new Set(linkIds).size === linkIds.length &&
    item.every(isGroup) &&
    questionsOf(questionnaire).every(hasChoices)
  )
}

export const getQuestionnaireTitle = (questionnaire?: { title?: string }) => questionnaire?.title ?? ''

/** Those of the questions that are answered, and of the next one. */
export const getLinkIdsForAvailableQuestionItems = (linkIds: string[], { item }: QuestionnaireResponse) =>
  linkIds.slice(0, item?.length ? linkIds.indexOf(item.at(-1)!.linkId) + 2 : 1)

export interface Section {
  title: string
  data: QuestionnaireItem[]
}

/** The questions to show, by the texts of their groups. */
export const groupQuestionnaireItemsBySection = (
  items: QuestionnaireItem[] = [],
  shownLinkIds: string[],
): Section[] => {
  const sections = new Map<string, QuestionnaireItem[]>()
  for (const { text = '', item = [] } of items)
    sections.set(text, [
      ...(sections.get(text) ?? []),
      ...item.filter(({ linkId }) => shownLinkIds.includes(linkId)),
    ])
  return [...sections].map(([title, data]) => ({ title, data })).filter(({ data }) => data.length)
}

export const getLinkIdToQuestionnaireResponseItemMap = (items: ResponseItem[]) =>
  new Map(items.map(item => [item.linkId, { ...item }]))

/** The answers in the order of the questionnaire, as it is sent. */
export const serializeQuestionnaireResponse = (
  { item: answers }: QuestionnaireResponse,
  { id, item: items }: Pick<ScreenerQuestionnaire, 'id'> & Questionnaire,
  zeltoId: string,
): ScreenerResponseRequest | undefined => {
  if (!answers || !items) return undefined
  const answerTo = getLinkIdToQuestionnaireResponseItemMap(answers)
  const serialize = (item: QuestionnaireItem): ScreenerResponseItem =>
    isGroup(item)
      ? { linkId: item.linkId, item: (item.item ?? []).map(serialize) }
      : (answerTo.get(item.linkId) ?? { linkId: item.linkId, answer: [] })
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
