import { type ActionListEntry, actionsOf, type SingleAction } from './SingleAction'

/** What a list of action cards shows. Only `createCardList` and `createCardListSync` change it. */
export interface CardListState {
  /** The assigned actions and series: as loaded, with what was completed since then. */
  entries: ActionListEntry[]
  /** The ids of the actions that the patient has marked as complete. Until they are sent, the patient can undo that. */
  markedIds: string[]
  /** The ids of the actions whose completion is being sent. */
  sendingIds: string[]
  /** The keys (see `keyOf`) of the entries whose cards have appeared. */
  revealedKeys: string[]
  /** The ids of the actions whose view was logged since the last refresh. */
  viewedIds: string[]
  /** The action whose details were opened last. They may be closed already. */
  detailsId?: string
  isLoading: boolean
  isErrorShown: boolean
  isNewHabitShown: boolean
}

/** `isLoading` is set from the start, so that the list doesn't say that there are no actions before it has loaded any. */
export const initialCardListState: CardListState = {
  entries: [],
  markedIds: [],
  sendingIds: [],
  revealedKeys: [],
  viewedIds: [],
  isLoading: true,
  isErrorShown: false,
  isNewHabitShown: false,
}

/** The actions that aren't complete in the back end, as far as the list knows. */
export const getIncompleteActions = (entries: ActionListEntry[]) =>
  entries.flatMap(actionsOf).filter(({ endDate }) => !endDate)

/** The marked actions that are listed, in the order in which the patient has marked them. */
export const getMarkedActions = ({ entries, markedIds }: CardListState) => {
  const incompleteActions = getIncompleteActions(entries)
  // If a course was assigned twice, the same action is listed twice. Only the first one is completed.
  return markedIds.flatMap(id => incompleteActions.find(action => action.id === id) ?? [])
}

const lastActionOf = (entry: ActionListEntry) => actionsOf(entry).at(-1)

/** Identifies the card of an entry: the id of its last action. Undefined for a series without actions, which has no card. */
export const keyOf = (entry: ActionListEntry) => lastActionOf(entry)?.id

/**
 * How far the completion of an action is:
 * - "todo": the patient hasn't pressed "Done".
 * - "marked": they have, and can undo it until it is sent.
 * - "submitted": it is being sent, or the back end has accepted it. It can't be undone any more.
 */
const getStatus = ({ sendingIds, markedIds }: CardListState, { id, endDate }: SingleAction) => {
  if (endDate || sendingIds.includes(id)) return 'submitted'
  return markedIds.includes(id) ? 'marked' : 'todo'
}

export const isShownAsComplete = (state: CardListState, action: SingleAction) =>
  getStatus(state, action) !== 'todo'

/** The ids of all actions that are shown as complete. */
export const getCompletedIds = (state: CardListState) =>
  state.entries
    .flatMap(actionsOf)
    .filter(action => isShownAsComplete(state, action))
    .map(({ id }) => id)

/** Whether an entry is finished, so that its card closes. A series is when its last step is submitted. */
const isEntryFinished = (state: CardListState, entry: ActionListEntry) => {
  const lastAction = lastActionOf(entry)
  return !lastAction || getStatus(state, lastAction) === 'submitted'
}

/** Whether the patient has nothing to do. False while that is unknown: if no actions were loaded yet, or the load has failed. */
export const isAllDone = (state: CardListState) => {
  const hasCards = state.entries.some(entry => keyOf(entry))
  const isKnown = hasCards || (!state.isLoading && !state.isErrorShown)
  return isKnown && getUnfinishedEntries(state).length === 0
}

/** The entries that have a card: those that aren't finished. The cards may still have to appear, see `isCardShown`. */
export const getUnfinishedEntries = (state: CardListState) =>
  state.entries.filter(entry => !isEntryFinished(state, entry))

/** Whether the card of an entry has appeared, and not closed since then. */
export const isCardShown = (state: CardListState, entry: ActionListEntry) =>
  !isEntryFinished(state, entry) && state.revealedKeys.includes(keyOf(entry)!)

/** Whether all entries above this one are finished. Still true while the card of this one closes, so that its buttons keep their look. */
export const isFirstCard = (state: CardListState, entry: ActionListEntry) =>
  entry === state.entries.find(each => each === entry || !isEntryFinished(state, each))

/** Whether the buttons of the cards are disabled. */
export const isBusy = ({ isLoading, sendingIds }: CardListState) => isLoading || sendingIds.length > 0

/** The index of the step that the card of a series shows: the first one that isn't submitted, or else the last one. */
export const getCurrentStep = (state: CardListState, entry: ActionListEntry) => {
  const actions = actionsOf(entry)
  const index = actions.findIndex(action => getStatus(state, action) !== 'submitted')
  return index < 0 ? actions.length - 1 : index
}

/**
 * Whether an action can be marked or unmarked. One that isn't listed can: a questionnaire may end while the list is empty
 * because it loads again.
 */
export const canToggle = ({ entries, sendingIds }: CardListState, id: string) => {
  // If a course was assigned twice, the same action is listed twice.
  const actions = entries.flatMap(actionsOf).filter(action => action.id === id)
  const isAccepted = actions.length > 0 && actions.every(({ endDate }) => endDate)
  return !isAccepted && !sendingIds.includes(id)
}
