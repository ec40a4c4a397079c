import { captureException } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { noop } from '@zelto/utils/noop'
import { type RootState } from './rootReducer'

export type Slices = Partial<RootState>
export type StoredFields = { [Name in keyof RootState]?: Partial<RootState[Name]> }

const STORAGE_KEY = 'root'

/**
 * Returns no slices if the device can't read them, or if the text is damaged. The store then keeps its initial state, and the next
 * change replaces what is stored: otherwise nothing could ever be saved again.
 */
const read = async (): Promise<Slices> => {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(STORAGE_KEY)) ?? '{}')
    return typeof stored === 'object' && stored ? (stored as Slices) : {}
  } catch {
    return {}
  }
}

/** Creates the functions that read, write and delete slices of the store on the device. */
export const createSliceStorage = () => {
  /** Writes and deletions run one after the other. Never rejects. */
  let lastWrite: Promise<unknown> = Promise.resolve()
  let latest: Slices | undefined

  const save = (slices: Slices) => {
    latest = slices
    // During the write before this one there may be another change, which then writes the newer state.
    lastWrite = lastWrite
      .then(() => (slices === latest ? storage.setItem(STORAGE_KEY, JSON.stringify(slices)) : undefined))
      .catch(captureException)
  }

  /** Deletes everything but the given fields. Rejects if that fails. */
  const purge = (remaining?: StoredFields) => {
    // Waits, because a change that is still being written would otherwise bring the deleted fields back.
    const deletion = lastWrite.then(() =>
      remaining ? storage.setItem(STORAGE_KEY, JSON.stringify(remaining)) : storage.removeItem(STORAGE_KEY),
    )
    lastWrite = deletion.catch(noop)
    return deletion
  }
  return { read, save, purge }
}
