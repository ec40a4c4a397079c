import { type ActionsDefaults } from './ActionsContext'

/** Assigns the actions that follow another one, and then completes that. */
export const replaceAction = async (
  { assignActions, retrieveAndCompleteActions }: typeof ActionsDefaults,
  zeltoId: string,
  actionContentId: string | undefined,
  following: string[],
) => {
  await assignActions(zeltoId, following)
  // Not before: its card is the way back to those that couldn't be assigned.
  await retrieveAndCompleteActions(zeltoId, { actionContentId })
}
