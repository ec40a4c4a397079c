import { captureException } from '@zelto/platform/crashReporter'

/**
 * Reads the records of a list. One that is empty, or of which nothing can be read, is left out. One that can't be read is
 * also reported, since whoever wrote it has to mend it.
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
