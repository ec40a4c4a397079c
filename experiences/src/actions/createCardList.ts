import { type SharedValues } from '@zelto/components/context/clients'
import { onAppStateChange } from '@zelto/platform/appState'
import { captureException } from '@zelto/platform/crashReporter'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ReactNode, type RefObject } from 'react'
import { logActionCardViewed } from './actionEvents'
import { type CardListEvent, firstCardListState, reduceCardList } from './cardListState'
import { getAllActions } from './getAllActions'
import { markAction } from './markAction'
import { type ActionListEntry, actionsOf, type SingleAction } from './SingleAction'

/** So long can "Done" be undone. */
const UNDO_MS = 2500
const IMMEDIATELY_MS = 1
/** Gives the cards time to be drawn. */
const DONE_LOADING_MS = 333

/** What the list asks of its owner. */
export interface CardListOwner {
  careProtocols?: string[]
  onRetrieveActions?: (entries: ActionListEntry[]) => void
  /** A series has gone on to its next step without a load. */
  onSkipRetrieveActions?: (entries: ActionListEntry[]) => void
  /** Called for each action once the back end has accepted that it is complete. */
  onMarkedComplete?: (id: string) => void
  goToLink?: (link: string, action: SingleAction) => void
  displayActionDetails?: (details: ReactNode, id: string) => void
  closeActionDetails?: () => void
  refreshRoviviyHabits?: () => void
  scrollToRoviviyHabits?: () => void
  /** Called after each load. After a failed one, once the second try has failed too. */
  doneLoading?: () => void
}

/** What surrounds the list: its owner and the shared clients, as they are at the moment. */
export type Surroundings = RefObject<CardListOwner & Partial<SharedValues>>

export type CardList = ReturnType<typeof createCardList>

/**
 * A list of action cards without its looks: keeps the state, and does what follows from each change. It lives outside of
 * React's rendering, because what is marked has to be sent even while the page is being closed.
 */
export const createCardList = (surroundings: Surroundings) => {
  const { zeltoId: person } = surroundings.current
  const listeners = new Set<() => void>()
  let state = firstCardListState
  let isClosed = true
  /** The action whose details were opened last. */
  let detailed: string | undefined
  let sendTimer: ReturnType<typeof setTimeout> | undefined
  let doneTimer: ReturnType<typeof setTimeout> | undefined

  /**
   * Runs a request for the person, and reports its failure. None after a logout: it would be sent for nobody, or for the
   * next person.
   */
  const ask = async <Answer>(request: (zeltoId: string, client: GraphQLClient) => Promise<Answer>) => {
    const { gqlClient, zeltoId } = surroundings.current
    return gqlClient && zeltoId && zeltoId === person
      ? request(zeltoId, gqlClient).catch(captureException)
      : undefined
  }

  const load = async () => {
    const { load: number } = state
    const { careProtocols } = surroundings.current
    const entries = await ask((zeltoId, client) => getAllActions(zeltoId, client, careProtocols))
    if (!entries) return dispatch({ type: 'loadFailed', load: number })
    if (!dispatch({ type: 'loaded', load: number, entries })) return
    surroundings.current.onRetrieveActions?.(entries)
    clearTimeout(doneTimer)
    doneTimer = setTimeout(() => surroundings.current.doneLoading?.(), DONE_LOADING_MS)
  }

  const send = async () => {
    const { timezone = 'UTC', closeActionDetails } = surroundings.current
    // They offer to undo what can't be undone any more. Those of another action may still be being read.
    if (detailed && state.sending.includes(detailed)) closeActionDetails?.()
    const open = state.entries.flatMap(actionsOf).filter(({ endDate }) => !endDate)
    const answers = await Promise.all(
      state.sending.map(sent => {
        // Only the first one: a course may have the same step twice.
        const action = open.find(({ id }) => id === sent)
        return ask((zeltoId, client) => markAction(zeltoId, action, client, timezone))
      }),
    )
    const results = answers.filter(answer => !!answer)
    if (!dispatch({ type: 'sent', results, at: new Date() })) return
    for (const { justMarkedId } of results) surroundings.current.onMarkedComplete?.(justMarkedId)
    if (results.some(({ refreshHH }) => refreshHH)) surroundings.current.refreshRoviviyHabits?.()
    if (!state.isLoading && results.some(({ nextBackendId }) => nextBackendId))
      surroundings.current.onSkipRetrieveActions?.(state.entries)
  }

  /** Gives whether the event has changed anything. */
  const dispatch = (event: CardListEvent): boolean => {
    const previous = state
    if (!isClosed) state = reduceCardList(previous, event)
    if (state === previous) return false
    for (const listener of listeners) listener()
    if (state.load !== previous.load) void load()
    if (state.sending !== previous.sending && state.sending.length) void send()
    if (state.isErrorShown && !previous.isErrorShown) surroundings.current.doneLoading?.()
    const viewed = state.viewed.filter(id => !previous.viewed.includes(id))
    for (const action of viewed.length ? state.entries.flatMap(actionsOf) : [])
      if (viewed.includes(action.id)) logActionCardViewed(surroundings.current.analyticsClient, action)
    return true
  }

  const sendNow = () => {
    clearTimeout(sendTimer)
    dispatch({ type: 'due' })
  }

  return {
    surroundings,
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    dispatch,
    toggleComplete: (id: string, isImmediate = false) => {
      if (!dispatch({ type: 'toggled', id })) return
      clearTimeout(sendTimer)
      sendTimer = setTimeout(sendNow, isImmediate ? IMMEDIATELY_MS : UNDO_MS)
    },
    showDetails: (details: ReactNode, id: string) => {
      detailed = id
      surroundings.current.displayActionDetails?.(details, id)
    },
    /** Starts to load. Gives a function that ends it all, and sends what is marked. */
    open: () => {
      isClosed = false
      void load()
      const stopWatching = onAppStateChange(sendNow)
      return () => {
        stopWatching()
        clearTimeout(doneTimer)
        sendNow()
        isClosed = true
      }
    },
  }
}
