import { type MarkActionResult } from './markAction'
import { type ActionListEntry, actionsOf, type SingleAction } from './SingleAction'

/** All that a list of action cards knows. Timers, requests and animations only report to `reduceCardList`. */
interface CardListState {
  /** As loaded, with what was completed since then. */
  entries: ActionListEntry[]
  /** The ids of the actions that the person has marked as complete, as long as they aren't sent. */
  marked: string[]
  /** The ids of those on their way to the back end. */
  sending: string[]
  /** The keys of the entries whose cards have been shown. */
  revealed: string[]
  /** The ids of the actions whose views are recorded. */
  viewed: string[]
  /** Counts the loads: only the answer to the last one matters. */
  load: number
  isLoading: boolean
  /** A load or a sending has failed, and everything is being tried once more. */
  isRetrying: boolean
  isErrorShown: boolean
  isNewHabitShown: boolean
}

export type CardListEvent =
  | { type: 'loaded'; load: number; entries: ActionListEntry[] }
  | { type: 'loadFailed'; load: number }
  | { type: 'toggled'; id: string }
  /** It is time to send what is marked. */
  | { type: 'due' }
  /** What isn't in the results has failed. */
  | { type: 'sent'; results: MarkActionResult[]; at: Date }
  /** No card is moving, so the next one may be shown. */
  | { type: 'atRest' }
  | { type: 'refreshed' }
  | { type: 'retried' }
  | { type: 'newHabitSeen' }

const FIRST_LOAD = 1

export const firstCardListState: CardListState = {
  entries: [],
  marked: [],
  sending: [],
  revealed: [],
  viewed: [],
  load: FIRST_LOAD,
  isLoading: true,
  isRetrying: false,
  isErrorShown: false,
  isNewHabitShown: false,
}

/** A series goes by its last action, so the next series that takes its place has a card of its own. */
const lastAction = (entry: ActionListEntry) => actionsOf(entry).at(-1)
export const keyOf = (entry: ActionListEntry) => lastAction(entry)?.id

/** Complete as far as the back end knows, or soon will. What is only marked can still be undone. */
const isSettled = ({ sending }: CardListState, { id, endDate }: SingleAction) =>
  !!endDate || sending.includes(id)

export const isComplete = (state: CardListState, action: SingleAction) =>
  isSettled(state, action) || state.marked.includes(action.id)

/** A series without actions counts as complete. */
export const isOver = (state: CardListState, entry: ActionListEntry) => {
  const last = lastAction(entry)
  return !last || isSettled(state, last)
}

/** Of all actions, in the list's order. */
export const completedIds = (state: CardListState) =>
  state.entries
    .flatMap(actionsOf)
    .filter(action => isComplete(state, action))
    .map(({ id }) => id)

export const isShown = (state: CardListState, entry: ActionListEntry) =>
  !isOver(state, entry) && state.revealed.includes(keyOf(entry)!)

export const isBusy = ({ isLoading, sending }: CardListState) => isLoading || sending.length > 0

/** The index of the step that a card shows: the first that isn't settled, or else the last one. */
export const stepOf = (state: CardListState, entry: ActionListEntry) => {
  const actions = actionsOf(entry)
  const index = actions.findIndex(action => !isSettled(state, action))
  return index < 0 ? actions.length - 1 : index
}

const startLoad = (state: CardListState) => ({ ...state, load: state.load + 1, isLoading: true })

/** Empties the list and loads it. What is marked stays, and is sent once the answer shows that it is still open. */
const startAfresh = (state: CardListState) =>
  startLoad({ ...state, entries: [], revealed: [], viewed: [], isRetrying: true })

/** The first failure is answered by another try, the second one is told. */
const fail = (state: CardListState, tryAgain = startAfresh) =>
  state.isRetrying ? { ...state, isRetrying: false, isErrorShown: true } : tryAgain(state)

/** The cards that are known stay. */
const loadAgain = (state: CardListState) => startLoad({ ...state, isRetrying: true })

const openActions = (entries: ActionListEntry[]) =>
  entries
    .flatMap(actionsOf)
    .filter(({ endDate }) => !endDate)
    .map(({ id }) => id)

/** One round at a time. What isn't in the list at the moment waits for the next load. */
const send = (state: CardListState) => {
  const open = openActions(state.entries)
  const sending = state.marked.filter(id => open.includes(id))
  if (state.sending.length || !sending.length) return state
  return { ...state, sending, marked: state.marked.filter(id => !sending.includes(id)) }
}

const receive = (state: CardListState, entries: ActionListEntry[]) => {
  const open = openActions(entries)
  const marked = state.marked.filter(id => open.includes(id))
  const next = {
    ...state,
    entries,
    marked,
    isLoading: false,
    isRetrying: state.isRetrying && marked.length > 0,
    isErrorShown: false,
  }
  if (state.load > FIRST_LOAD) return send(next)
  return { ...next, revealed: entries.filter(entry => !isOver(next, entry)).map(entry => keyOf(entry)!) }
}

/**
 * The buttons of the cards rest while the list is busy. Details and questionnaires may end at any time, even while the
 * list is empty because it is loaded afresh: what they complete is kept.
 */
const toggle = (state: CardListState, id: string) => {
  const isListed = state.entries.flatMap(actionsOf).some(action => action.id === id)
  const isOpen = !isListed || openActions(state.entries).includes(id)
  if (!isOpen || state.sending.includes(id)) return state
  const isMarked = state.marked.includes(id)
  return { ...state, marked: isMarked ? state.marked.filter(each => each !== id) : [...state.marked, id] }
}

/** Ends the action, and gives the next one of its series the id that the back end has for it. */
const advance = (
  entry: ActionListEntry,
  { justMarkedId, nextBackendId }: MarkActionResult,
  endDate: Date,
) => {
  const index = actionsOf(entry).findIndex(({ id, endDate: end }) => id === justMarkedId && !end)
  if (index < 0) return entry
  if (entry.singleAction) return { singleAction: { ...entry.singleAction, endDate } }
  const actions = entry.actionSeries.actions.map((action, each) => {
    if (each === index) return { ...action, endDate }
    return each === index + 1 && nextBackendId ? { ...action, backendId: nextBackendId } : action
  })
  return { actionSeries: { ...entry.actionSeries, actions } }
}

const endSending = (state: CardListState, results: MarkActionResult[], at: Date) => {
  const done = results.map(({ justMarkedId }) => justMarkedId)
  const failed = state.sending.filter(id => !done.includes(id))
  const entries = state.entries.map(entry =>
    results.reduce((each, result) => advance(each, result, at), entry),
  )
  const next = {
    ...state,
    entries,
    marked: [...failed, ...state.marked],
    sending: [],
    isNewHabitShown: state.isNewHabitShown || results.some(({ refreshHH }) => refreshHH),
  }
  if (failed.length) return fail(next)
  // The end of a series brings another one, and only a load tells what follows a questionnaire.
  const isNextUnknown = entries.some(({ actionSeries }) =>
    actionSeries?.actions.some(({ id }, index, all) => done.includes(id) && !all[index + 1]?.backendId),
  )
  const sent = { ...next, isRetrying: false, isErrorShown: false }
  // A load that is under way may not know of what was completed meanwhile, and one that failed has left nothing.
  return isNextUnknown || state.isLoading || state.isErrorShown ? startLoad(sent) : send(sent)
}

/** Shows one more card. Once all are shown, the current action of each counts as viewed. */
const reveal = (state: CardListState) => {
  const { entries, revealed, viewed } = state
  const next = entries.find(entry => !isOver(state, entry) && !revealed.includes(keyOf(entry)!))
  if (next) return { ...state, revealed: [...revealed, keyOf(next)!] }
  const current = entries.flatMap(entry => actionsOf(entry).find(({ endDate }) => !endDate)?.id ?? [])
  const isNew = current.some(id => !viewed.includes(id))
  return isNew ? { ...state, viewed: [...new Set([...viewed, ...current])] } : state
}

const refresh = (state: CardListState) => {
  if (isBusy(state)) return state
  const hasCards = state.entries.some(entry => isShown(state, entry))
  return hasCards ? startLoad({ ...state, viewed: [] }) : startAfresh(state)
}

export const reduceCardList = (state: CardListState, event: CardListEvent): CardListState => {
  switch (event.type) {
    case 'loaded':
      return event.load === state.load ? receive(state, event.entries) : state
    case 'loadFailed':
      return event.load === state.load ? fail({ ...state, isLoading: false }, loadAgain) : state
    case 'toggled':
      return toggle(state, event.id)
    case 'due':
      return send(state)
    case 'sent':
      return endSending(state, event.results, event.at)
    case 'atRest':
      return reveal(state)
    case 'refreshed':
      return refresh(state)
    case 'retried':
      return state.isErrorShown ? startLoad({ ...state, isErrorShown: false }) : state
    case 'newHabitSeen':
      return { ...state, isNewHabitShown: false }
  }
}
