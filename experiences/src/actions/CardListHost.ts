import { type SharedValues } from '@zelto/components/context/clients'
import { type ReactNode } from 'react'
import { type ActionListEntry, type SingleAction } from './SingleAction'

/** What the screen around a list of action cards passes to it. */
export interface CardListCallbacks {
  /** Limits the loaded actions to those of these care protocols. */
  careProtocols?: string[]
  /** Called with the loaded entries after each successful load. */
  onRetrieveActions?: (entries: ActionListEntry[]) => void
  /** Called with the entries when a series has moved on to its next step, which needs no load. */
  onSkipRetrieveActions?: (entries: ActionListEntry[]) => void
  /** Called for each action once the back end has accepted that it is complete. */
  onMarkedComplete?: (id: string) => void
  /** Opens what an action is about. */
  goToLink?: (link: string, action: SingleAction) => void
  /** Shows the details of the action with this id, until `closeActionDetails` is called. */
  displayActionDetails?: (details: ReactNode, id: string) => void
  closeActionDetails?: () => void
  /**
   * Loads the patient's healthy habits again, since completing an action may have added one. In names of the programme,
   * "Roviviy" stands for healthy.
   */
  refreshRoviviyHabits?: () => void
  scrollToRoviviyHabits?: () => void
  /** Called when a load has ended: after a successful one, and when the error is shown. */
  doneLoading?: () => void
}

/** The callbacks of the screen, and the clients and the patient of the surrounding context. */
export type CardListHost = CardListCallbacks & Partial<SharedValues>

/** What the screen can do with the list, through its `ref`. */
export interface ActionCardListHandle {
  /** Marks an action as complete, or as open again. If `isImmediate`, it is sent at once and can't be undone. */
  toggleComplete: (id: string, isImmediate: boolean) => void
  forceReload: () => void
  /** Loads again if the last load has failed. */
  retry: () => void
}
