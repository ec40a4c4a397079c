import { type ActionCalls } from './actionCalls'
import { getContentId } from './enrollmentActions'

interface Replacement {
  zeltoId: string
  /** The back end's environment, such as "PRODUCTION". */
  env: string | undefined
  /** The slug of the completed step. */
  completedStep: string
  /** The slugs of the steps that follow. */
  nextSteps: string[]
}

/**
 * Each step of an applicant is a card on Today. Once a step is complete, this replaces its card with those of the next steps. If
 * they can't be assigned, it rejects and the old card stays, with which the applicant can do the step again.
 */
export const replaceStepCard = async (
  { assignActions, retrieveAndCompleteActions }: ActionCalls,
  { zeltoId, env, completedStep, nextSteps }: Replacement,
) => {
  await assignActions(zeltoId, nextSteps)
  await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, completedStep) })
}
