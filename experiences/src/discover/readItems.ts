import { uniqueBy } from '@zelto/utils/collections'
import { readEach } from '@zelto/utils/readEach'
import { type ContentItem } from './ContentItem'

/**
 * Converts records into cards with `read`. Records without an id are left out, since they couldn't be opened, and so are
 * repeated ones.
 */
export const readItems = <Raw>(
  records: readonly (Raw | null)[],
  read: (record: Raw) => ContentItem | null | undefined,
) => {
  const items = readEach(records, read).filter(({ id }) => id)
  return uniqueBy(items, ({ id }) => id)
}
