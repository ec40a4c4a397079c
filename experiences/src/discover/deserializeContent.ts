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

/** "5 min", "3 minutes"; "" without a time. */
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
  name: record.name,
  title: record.name,
  description: record.description ?? '',
  contents: readItems(record.content_items, deserializeContentResponseItem),
})

/** Nobody could choose a collection without a name. */
export const deserializeCollectionsResponse = ({ collections }: CollectionsAnswer) =>
  readEach(collections, deserializeCollectionItem).filter(({ id, title }) => id && title)
