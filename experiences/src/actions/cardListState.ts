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
  openDetailsId?: string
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

/** The actions that aren't complete yet, as far as the back end knows. */
export const getOpenActions = (entries: ActionListEntry[]) =>
  entries.flatMap(actionsOf).filter(({ endDate }) => !endDate)

const lastActionOf = (entry: ActionListEntry) => actionsOf(entry).at(-1)

/** Identifies the card of an entry: the id of its last action. Undefined for a series without actions, which has no card. */
export const keyOf = (entry: ActionListEntry) => lastActionOf(entry)?.id

/** Whether an action is complete and can't be undone any more: the back end has accepted it, or is just being told. */
const isSubmitted = ({ sendingIds }: CardListState, { id, endDate }: SingleAction) =>
  !!endDate || sendingIds.includes(id)

/** Whether the card shows an action as complete. */
export const isComplete = (state: CardListState, action: SingleAction) =>
  isSubmitted(state, action) || state.markedIds.includes(action.id)

export const getCompletedIds = (state: CardListState) =>
  state.entries
    .flatMap(actionsOf)
    .filter(action => isComplete(state, action))
    .map(({ id }) => id)

/** Whether the last action of an entry is submitted, which closes its card. Usually the steps before it are submitted, too. */
export const isEntryOver = (state: CardListState, entry: ActionListEntry) => {
  const lastAction = lastActionOf(entry)
  return !lastAction || isSubmitted(state, lastAction)
}

export const isCardShown = (state: CardListState, entry: ActionListEntry) =>
  !isEntryOver(state, entry) && state.revealedKeys.includes(keyOf(entry)!)

/** Whether the buttons of the cards are disabled. */
export const isBusy = ({ isLoading, sendingIds }: CardListState) => isLoading || sendingIds.length > 0

/** The index of the step that the card of a series shows: the first one that isn't submitted, or else the last one. */
export const getCurrentStep = (state: CardListState, entry: ActionListEntry) => {
  const actions = actionsOf(entry)
  const index = actions.findIndex(action => !isSubmitted(state, action))
  return index < 0 ? actions.length - 1 : index
}

/**
 * Whether an action can be marked or unmarked. One that isn't listed can: a questionnaire may end while the list is empty
 * because it loads again.
 */
export const canToggle = ({ entries, sendingIds }: CardListState, id: string) => {
  const actions = entries.flatMap(actionsOf).filter(action => action.id === id)
  const isCompleted = actions.length > 0 && actions.every(({ endDate }) => endDate)
  return !isCompleted && !sendingIds.includes(id)
}
