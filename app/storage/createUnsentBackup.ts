import { type AsyncAction } from '../store/actions'
import { type Store } from '../store/createStore'
import { type RootState } from '../store/rootReducer'
import { selectPersonId, selectZeltoId } from '../store/slices/user'
import { createPersonalItem, type Owner } from './createPersonalItem'
import { type EncryptedFlag, getEncryptedItem } from './encryptedItems'

interface WithId {
  id: string | number
}

interface Options<Item> {
  /** Where the device stores the backup. */
  flag: EncryptedFlag
  /** The unsent items in the store, as the same array until one of them changes. */
  selectItems: (state: RootState) => Item[]
  /** Puts items of an earlier session into the store again, so that they are sent. */
  restore: (items: Item[]) => AsyncAction<unknown>
}

const without = <Item extends WithId>(items: Item[], others: WithId[]) =>
  items.filter(({ id }) => !others.some(other => other.id === id))

/** Adds these items to the stored ones, or replaces the versions that are stored. */
const upsertItems = <Item extends WithId>(stored: Item[], items: Item[]) => [
  ...without(stored, items),
  ...items,
]

/** Whether the owner of a backup is logged in, somebody else, or nobody. */
const whoIsLoggedIn = (owner: Owner, state: RootState) => {
  const personId = selectPersonId(state)
  // An applicant is known by their zeltoId alone, and gets a user id as well when they become a patient.
  if (owner === personId || owner === selectZeltoId(state)) return 'owner'
  return personId ? 'somebodyElse' : 'nobody'
}

/**
 * Creates an encrypted backup of what people have saved in the app and what still has to be sent, such as readings. An item
 * stays in the backup until it is sent or deleted, even if the person logs out or the app ends.
 *
 * Returns a function to be called each time the first screen of somebody's session opens. It restores what an earlier session
 * of the same person hasn't sent, and from then on updates the backup with each change in the store.
 */
export const createUnsentBackup = <Item extends WithId>({ flag, selectItems, restore }: Options<Item>) => {
  // A backup that can't be read counts as empty. If the phone has lost its key, it never becomes readable again, and new items
  // have to be stored all the same.
  const backup = createPersonalItem<Item[]>(flag, async owner => (await getEncryptedItem(flag, owner)) ?? [])

  /** Updates the owner's backup with each change of the items in the store. Returns the function that stops this. */
  const updateOnChange = (store: Store, owner: Owner) => {
    let latestItems = selectItems(store.getState())

    return store.subscribe(() => {
      const state = store.getState()
      const previousItems = latestItems
      const items = selectItems(state)
      latestItems = items
      const areBothEmpty = !items.length && !previousItems.length
      if (items === previousItems || areBothEmpty) return

      switch (whoIsLoggedIn(owner, state)) {
        case 'owner': {
          // An item that is no longer in the store was sent or deleted.
          const removed = without(previousItems, items)
          void backup.change(owner, stored => upsertItems(without(stored, removed), items))
          break
        }
        case 'nobody':
          // The logout has emptied the store, but the backup keeps its items. A dialog that is still open can even add one.
          if (items.length) void backup.change(owner, stored => upsertItems(stored, items))
          break
        case 'somebodyElse':
          break
      }
    })
  }

  let stopUpdates = () => {}

  return async (store: Store) => {
    stopUpdates()
    const owner = selectPersonId(store.getState())
    if (!owner) return
    const itemsAtStart = selectItems(store.getState())
    const stopTheseUpdates = updateOnChange(store, owner)
    stopUpdates = stopTheseUpdates

    // What a patient couldn't send as an applicant is stored under their zeltoId.
    const zeltoId = selectZeltoId(store.getState())
    if (zeltoId && zeltoId !== owner)
      void backup.moveToPatient(zeltoId, owner, (applicantItems, patientItems) => [
        ...patientItems,
        ...without(applicantItems, patientItems),
      ])

    const storedItems = await backup.read(owner)
    // While they were read, the screen may have opened again, and that later call restores them. Or somebody else has logged
    // in.
    const isLatestCall = stopUpdates === stopTheseUpdates
    if (isLatestCall && whoIsLoggedIn(owner, store.getState()) === 'owner')
      await store.dispatch(restore(without(storedItems, itemsAtStart)))
  }
}
