import { createQueue } from '@zelto/utils/createQueue'

/**
 * For whatever changes the health history. An earlier save that is still under way must not undo a later one, also if the
 * form that has sent it is long closed.
 */
export const inHistoryTurn = createQueue()
