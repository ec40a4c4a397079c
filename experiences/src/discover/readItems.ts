import { uniqueBy } from '@zelto/utils/collections'
import { readEach } from '@zelto/utils/readEach'
import { type ContentItem } from './ContentItem'

/** The cards of a list, each once. What has no id can't be opened, so it has none. */
export const readItems = <Raw>(
  records: readonly (Raw | null)[],
  read: (record: Raw) => ContentItem | null | undefined,
) => {
  const items = readEach(records, read).filter(({ id }) => id)
  return uniqueBy(items, ({ id }) => id)
}
