// The rules of feature flags depend on the person, so the flag service has to know who is logged in.

import { getSharedLaunchDarklyProps, ZeltoLaunchDarklyClient } from './flagClient'

/** The person whom the flag service knows. Null stands for nobody, as before the login. */
let identifiedZeltoId: string | null = null

/** Tells the flag service who is logged in, with the attributes that its rules may use. */
export const identifyPerson = (zeltoId: string | null, attributes: Record<string, unknown>) => {
  identifiedZeltoId = zeltoId
  return ZeltoLaunchDarklyClient.identify(zeltoId, attributes)
}

interface Patient {
  zeltoId: string | null
  plan?: string | null
  subtype?: string | null
}

/**
 * Calls `identifyPerson` if somebody else has logged in or out since the last call. Every screen can call this after each
 * render. A plan or subtype that changes later is only sent at the next login or start of the app.
 */
export const identifyIfChanged = ({ zeltoId, plan, subtype }: Patient) => {
  if (zeltoId === identifiedZeltoId) return
  void identifyPerson(zeltoId, {
    ...getSharedLaunchDarklyProps(),
    ...(plan && { care_plan: plan }),
    ...(subtype && { participant_subtype: subtype }),
  })
}
