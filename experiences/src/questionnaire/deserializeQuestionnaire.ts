import {
  type Questionnaire,
  type QuestionnaireItem,
  type ValueSet,
} from '@zelto/components/questionnaire/fhir'
import { type ScreenerAnswer, type WireCoding, type WireItem, type WireValueSet } from '@zelto/wire/screeners'

/** A question, or a group of questions. */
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
  // FHIR allows several codes, but the components for questions only use the first one.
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

/**
 * Converts a questionnaire from the form in which the back end sends it, where each value is wrapped as `{ value }`, to plain
 * FHIR. Throws if something is missing that every questionnaire has.
 */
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
