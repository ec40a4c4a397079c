import { cloneDeep } from '@zelto/utils/values'
import { type ResponseItem } from './fhir'

export const findResponse = (linkId: string, items: ResponseItem[] | undefined) =>
  items?.find(item => item.linkId === linkId)

/**
 * Stores an item in its parent: in the whole response, or in the item of a group or question. The item replaces the one
 * with the same `linkId`, if there is one. `parent` stays as it is; `setParent` gets a changed copy.
 */
export const setSubItemResponse = <Parent extends { item?: ResponseItem[] }>(
  item: ResponseItem,
  parent: Parent,
  setParent: (changed: Parent) => void,
) => {
  const copy = cloneDeep(parent)
  const items = (copy.item ??= [])
  const index = items.findIndex(({ linkId }) => linkId === item.linkId)
  if (index < 0) items.push(item)
  else items[index] = item
  setParent(copy)
}

/** Both functions together, for users of the package. */
export const FhirQuestionnaireUtils = { findResponse, setSubItemResponse }
