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
 * The copies once the items in the store have changed from `before` to `now`. What has left the store was sent or deleted, and
 * loses its copy. What an earlier session has left, and was never in this store, keeps it.
 */
const updateCopies = <Item extends WithId>(copies: Item[], before: Item[], now: Item[]) => [
  ...without(copies, [...before, ...now]),
  ...now,
]

/**
 * Keeps an encrypted copy of what a person has saved until it leaves the store because it was sent or deleted. An end of
 * the app or of the session leaves the copies. Call the function that this gives whenever the person's first screen
 * opens: it restores what an earlier session has left, and follows the store from then on.
 */
export const keepUnsent = <Item extends WithId>({ flag, selectItems, restore }: Unsent<Item>) => {
  const copies = keptItem<Item[]>(flag, async owner => (await getEncryptedItem(flag, owner)) ?? [])
  let stopFollowing = () => {}

  return async (store: Store) => {
    stopFollowing()
    const owner = selectPersonId(store.getState())
    if (!owner) return
    // An applicant is known by the zeltoId, and gets another id when the treatment starts.
    const isOwnerLoggedIn = () =>
      [selectPersonId(store.getState()), selectZeltoId(store.getState())].includes(owner)

    const itemsAtStart = selectItems(store.getState())
    let items = itemsAtStart
    const unsubscribe = store.subscribe(() => {
      const before = items
      const now = selectItems(store.getState())
      if (now === before) return
      items = now
      // A logout empties the store: that deletes no copies. What a dialog that is still open adds afterwards is the owner's.
      const isAddedAfterLogout = !selectPersonId(store.getState()) && now.length > 0
      if (!isOwnerLoggedIn() && !isAddedAfterLogout) return
      void copies.change(owner, kept => [updateCopies(kept, before, now), undefined])
    })
    stopFollowing = unsubscribe

    // What a patient couldn't send as an applicant is theirs from now on.
    const zeltoId = selectZeltoId(store.getState())
    if (zeltoId && zeltoId !== owner)
      void copies.passOn(zeltoId, owner, (applicants, patients) => [
        ...patients,
        ...without(applicants, patients),
      ])

    const left = await copies.change(owner, kept => [kept, without(kept, itemsAtStart)])
    // If the screen has opened again meanwhile, that later call restores them.
    const isLatestCall = stopFollowing === unsubscribe
    if (isLatestCall && isOwnerLoggedIn()) await store.dispatch(restore(left))
  }
}
