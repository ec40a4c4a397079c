import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { type RootState } from '../store/rootReducer'
import { selectPersonId, selectZeltoId } from '../store/slices/user'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

interface Unsent<Item> {
  flag: EncryptedFlag
  /** The items in the store. A new list means that something has changed. */
  selectItems: (state: RootState) => Item[]
  /** Gets the items of an earlier session, to put them into the store again. */
  restore: (items: Item[]) => AsyncAction<unknown>
}

interface WithId {
  id: string | number
}

const without = <Item extends WithId>(items: Item[], others: WithId[]) =>
  items.filter(({ id }) => !others.some(other => other.id === id))

/**
 * Keeps an encrypted copy of what a person has saved until it leaves the store because it was sent or deleted. An end of
 * the app or of the session leaves the copies. Call the function that this gives whenever the person's first screen
 * opens: it restores what an earlier session has left, and follows the store from then on.
 */
export const keepUnsent = <Item extends WithId>({ flag, selectItems, restore }: Unsent<Item>) => {
  /** The stored copies, once all earlier reads and writes are done; undefined if nothing was found. */
  let copies = Promise.resolve<Item[] | undefined>(undefined)
  let stop = () => {}

  return async (store: Store) => {
    stop()
    const owner = selectPersonId(store.getState())
    if (!owner) return
    const zeltoId = selectZeltoId(store.getState())
    // An applicant is known by the zeltoId, and gets another id when the treatment starts.
    const isLoggedIn = () =>
      [selectPersonId(store.getState()), selectZeltoId(store.getState())].includes(owner)
    const read = () => getEncryptedItem<Item[]>(flag, owner)
    /** What a patient couldn't send as an applicant is theirs from now on. */
    const readAll = async () => {
      const own = await read()
      const earlier = zeltoId && zeltoId !== owner && (await getEncryptedItem<Item[]>(flag, zeltoId))
      if (!earlier) return own
      const all = [...(own ?? []), ...without(earlier, own ?? [])]
      if (await setEncryptedItem(flag, all, owner)) await removeEncryptedItem(flag, zeltoId)
      return all
    }
    const known = selectItems(store.getState())
    let items = known

    const unsubscribe = store.subscribe(() => {
      const before = items
      const now = selectItems(store.getState())
      items = now
      // A logout empties the store. A dialog that is still open may add something until somebody else logs in.
      const isOwners = isLoggedIn() || (!!now.length && !selectPersonId(store.getState()))
      if (now === before || !isOwners) return
      copies = copies.then(async stored => {
        const next = [...without(stored ?? (await read()) ?? [], [...before, ...now]), ...now]
        await setEncryptedItem(flag, next, owner)
        return next
      })
    })
    stop = unsubscribe

    copies = copies.then(readAll)
    const left = without((await copies) ?? [], known)
    // Unless the screen has opened again meanwhile: then the later call restores them.
    if (stop === unsubscribe && isLoggedIn()) await store.dispatch(restore(left))
  }
}
