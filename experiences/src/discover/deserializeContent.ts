// Converts the responses of the back end into the records that Discover shows.

import { readEach } from '@zelto/utils/readEach'
import { unitWord } from '@zelto/utils/unitWord'
import {
  type CollectionRecord,
  type CollectionsAnswer,
  type ContentRecord,
  type TimeToComplete,
} from '@zelto/wire/collections'
import { type ContentCollection, type ContentItem } from './ContentItem'
import { readItems } from './readItems'

/** Returns a text such as "5 min" or "3 minutes", or "" without a time. */
export const deserializeTimeToComplete = (time: TimeToComplete | null | undefined) => {
  const { amount = 0, unit } = time ?? {}
  if (!amount || !unit?.label) return ''
  return `${amount} ${unitWord(amount, { ...unit, labelPlural: unit.label_plural })}`
}

export const deserializeContentResponseItem = (record: ContentRecord): ContentItem => ({
  id: record._id,
  title: record.title,
  heroImage: record.image_source_url ?? '',
  type: record._type,
  previewText: record.preview_text ?? '',
  timeToComplete: deserializeTimeToComplete(record.timeToComplete),
})

export const deserializeCollectionItem = (record: CollectionRecord): ContentCollection => ({
  id: record._id,
  // The same text twice: the components show `title`, and `name` is the back end's own field.
  name: record.name,
  title: record.name,
  description: record.description ?? '',
  contents: readItems(record.content_items, deserializeContentResponseItem),
})

/** Leaves out collections without a name, because their tabs would be empty. */
export const deserializeCollectionsResponse = ({ collections }: CollectionsAnswer) =>
  readEach(collections, deserializeCollectionItem).filter(({ id, title }) => id && title)
