import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { type RootState } from '../store/rootReducer'
import { selectPersonId, selectZeltoId } from '../store/slices/user'
import { type EncryptedFlag, getEncryptedItem } from './encryptedItems'
import { keptItem } from './keptItem'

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
  const copies = keptItem<Item[]>(flag, async owner => (await getEncryptedItem(flag, owner)) ?? [])
  let stop = () => {}

  return async (store: Store) => {
    stop()
    const owner = selectPersonId(store.getState())
    if (!owner) return
    const zeltoId = selectZeltoId(store.getState())
    // An applicant is known by the zeltoId, and gets another id when the treatment starts.
    const isLoggedIn = () =>
      [selectPersonId(store.getState()), selectZeltoId(store.getState())].includes(owner)
    const known = selectItems(store.getState())
    let items = known

    const unsubscribe = store.subscribe(() => {
      const before = items
      const now = selectItems(store.getState())
      items = now
      // A logout empties the store. A dialog that is still open may add something until somebody else logs in.
      const isOwners = isLoggedIn() || (!!now.length && !selectPersonId(store.getState()))
      if (now === before || !isOwners) return
      void copies.change(owner, kept => [[...without(kept, [...before, ...now]), ...now], undefined])
    })
    stop = unsubscribe

    // What a patient couldn't send as an applicant is theirs from now on.
    if (zeltoId && zeltoId !== owner)
      void copies.passOn(zeltoId, owner, (earlier, own) => [...own, ...without(earlier, own)])
    const left = await copies.change(owner, kept => [kept, without(kept, known)])
    // Unless the screen has opened again meanwhile: then the later call restores them.
    if (stop === unsubscribe && isLoggedIn()) await store.dispatch(restore(left))
  }
}
