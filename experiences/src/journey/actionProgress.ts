import { type SingleAction } from '../actions/SingleAction'

/** How far the patient is with an action of the treatment journey. */
export type ActionProgress = 'completed' | 'current' | 'future'

/**
 * Marks an action as reached. Actions of the journey have no `backendId` of their own, so this is no real id. It has to stay in
 * that field: websites that use the journey's components mark the actions themselves, in the same way.
 */
const REACHED = 'defined'

/** Returns the action with the patient's progress marked in it, for `getActionProgress` to read. */
export const markActionProgress = (action: SingleAction, progress: ActionProgress): SingleAction => {
  if (progress === 'future') return action
  const reached = { ...action, backendId: REACHED }
  return progress === 'completed' ? { ...reached, endDate: new Date() } : reached
}

export const getActionProgress = ({ endDate, backendId }: SingleAction): ActionProgress => {
  if (endDate) return 'completed'
  return backendId ? 'current' : 'future'
}
