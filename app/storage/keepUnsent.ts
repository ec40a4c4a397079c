import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { type RootState } from '../store/rootReducer'
import { selectPersonId, selectZeltoId } from '../store/slices/user'
import { type EncryptedFlag, getEncryptedItem } from './encryptedItems'
import { keptItem, type Owner } from './keptItem'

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

/** An applicant is known by the zeltoId, and gets another id when the treatment starts. */
const isLoggedIn = (person: Owner, state: RootState) =>
  [selectPersonId(state), selectZeltoId(state)].includes(person)

/**
 * Keeps an encrypted copy of what a person has saved until it leaves the store because it was sent or deleted. An end of
 * the app or of the session leaves the copies. Call the function that this gives whenever the person's first screen
 * opens: it restores what an earlier session has left, and updates the copies from then on.
 */
export const keepUnsent = <Item extends WithId>({ flag, selectItems, restore }: Unsent<Item>) => {
  const copies = keptItem<Item[]>(flag, async owner => (await getEncryptedItem(flag, owner)) ?? [])

  /** Updates the owner's copies whenever the items in the store change. Gives the function that ends this. */
  const updateCopies = (store: Store, owner: Owner) => {
    let latest = selectItems(store.getState())
    return store.subscribe(() => {
      const state = store.getState()
      const [before, now] = [latest, selectItems(state)]
      latest = now
      if (now === before) return

      const isOwner = isLoggedIn(owner, state)
      const isSomebodyElse = !isOwner && !!selectPersonId(state)
      if (isSomebodyElse) return
      // A logout empties the store, but deletes no copies. A dialog that is still open may add an item of the owner's after it.
      const deleted = isOwner ? without(before, now) : []
      if (deleted.length || now.length)
        void copies.change(owner, kept => [[...without(kept, [...deleted, ...now]), ...now], undefined])
    })
  }

  let stopUpdating = () => {}

  return async (store: Store) => {
    stopUpdating()
    const owner = selectPersonId(store.getState())
    if (!owner) return
    const itemsAtStart = selectItems(store.getState())
    const stop = updateCopies(store, owner)
    stopUpdating = stop

    // What a patient couldn't send as an applicant is theirs from now on.
    const zeltoId = selectZeltoId(store.getState())
    if (zeltoId && zeltoId !== owner)
      void copies.moveToPatient(zeltoId, owner, (applicants, patients) => [
        ...patients,
        ...without(applicants, patients),
      ])

    const left = without(await copies.read(owner), itemsAtStart)
    // While the copies were read, the screen may have opened again, which restores them, or somebody else may have logged in.
    const hasOpenedAgain = stopUpdating !== stop
    if (!hasOpenedAgain && isLoggedIn(owner, store.getState())) await store.dispatch(restore(left))
  }
}
