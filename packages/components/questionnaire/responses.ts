import { cloneDeep } from '@zelto/utils/values'
import { type ResponseItem } from './fhir'

export const findResponse = (linkId: string, items: ResponseItem[] | undefined) =>
  items?.find(item => item.linkId === linkId)

/** Hands on a copy of a response, or of an item of it, in which `item` has taken the place of the one before. */
export const setSubItemResponse = <Parent extends { item?: ResponseItem[] }>(
  item: ResponseItem,
  parent: Parent,
  setParent: (changed: Parent) => void,
) => {
  const copy = cloneDeep(parent)
  const items = (copy.item ??= [])
  const index = items.findIndex(({ linkId }) => linkId === item.linkId)
  items.splice(index < 0 ? items.length : index, 1, item)
  setParent(copy)
}

export const FhirQuestionnaireUtils = { findResponse, setSubItemResponse }
