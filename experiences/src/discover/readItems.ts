import { uniqueBy } from '@zelto/utils/collections'
import { readEach } from '@zelto/utils/readEach'
import { type ContentItem } from './ContentItem'

/** The cards of a list, each once. A record that has no id, or no text to choose it by, has none. */
export const readItems = <Raw>(
  records: readonly (Raw | null)[],
  read: (record: Raw) => ContentItem | null | undefined,
) => {
  const items = readEach(records, read).filter(({ id, title, previewText }) => id && (title || previewText))
  return uniqueBy(items, ({ id }) => id)
}
