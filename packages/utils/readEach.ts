import { captureException } from '@zelto/platform/crashReporter'

/**
 * Converts the records of a server's list with `read`, so that one broken record doesn't take away the others. Records that are
 * null, or for which `read` returns nothing, are left out. If `read` throws, the record is left out and the error reported.
 */
export const readEach = <Raw, Item extends object>(
  records: readonly (Raw | null)[],
  read: (record: Raw) => Item | null | undefined,
): Item[] =>
  records.flatMap(record => {
    if (record === null) return []
    try {
      return read(record) ?? []
    } catch (error) {
      captureException(error)
      return []
    }
  }) as Item[]
