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

/** Whether this person is logged in. An applicant is known by the zeltoId, and gets another id when the treatment starts. */
const isLoggedIn = (person: Owner, state: RootState) =>
  [selectPersonId(state), selectZeltoId(state)].includes(person)

/**
 * Keeps an encrypted copy of each item that a person has saved, such as a reading, until it was sent or deleted. The copies
 * outlast the session and the app.
 *
 * Gives a function to be called whenever the person's first screen opens. It puts what an earlier session has left into the
 * store again, and updates the copies from then on.
 */
export const keepUnsent = <Item extends WithId>({ flag, selectItems, restore }: Unsent<Item>) => {
  const copies = keptItem<Item[]>(flag, async owner => (await getEncryptedItem(flag, owner)) ?? [])

  /**
   * Updates the owner's copies after each change of the items in the store. Gives the function that ends this.
   *
   * | who is logged in       | items in the store                             | items that have left it                     |
   * | ---------------------- | ---------------------------------------------- | ------------------------------------------- |
   * | the owner              | are copied                                     | were sent or deleted, and lose their copies |
   * | nobody, after a logout | are copied: an open dialog has just added them | keep their copies                           |
   * | somebody else          | aren't the owner's                             | keep their copies                           |
   */
  const updateCopies = (store: Store, owner: Owner) => {
    let items = selectItems(store.getState())
    return store.subscribe(() => {
      const state = store.getState()
      const before = items
      items = selectItems(state)
      if (items === before) return

      const isOwner = isLoggedIn(owner, state)
      const isNobody = !selectPersonId(state)
      const present = isOwner || isNobody ? items : []
      const gone = isOwner ? without(before, items) : []
      if (present.length || gone.length)
        void copies.change(owner, kept => [...without(kept, [...gone, ...present]), ...present])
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

    const copied = await copies.read(owner)
    // Meanwhile the screen may have opened again: then that later call restores them. Or somebody else may have logged in.
    const isLatestCall = stopUpdating === stop
    if (isLatestCall && isLoggedIn(owner, store.getState()))
      await store.dispatch(restore(without(copied, itemsAtStart)))
  }
}
