import { PAClient } from '../api/PAClient'
import { getSharedLaunchDarklyProps, ZeltoLaunchDarklyClient } from '../flags/flagClient'

// Every screen is drawn as a tree of its own, so what they share of a session is kept here, once for the whole app.

let patientClient: PAClient | undefined

/** The patient client of the session on hand: another one only for another token or website. */
export const clientOf = (token: string | null, websiteURL: string) => {
  if (patientClient?.authToken !== token || patientClient.websiteURL !== websiteURL)
    patientClient = new PAClient(token, websiteURL)
  return patientClient
}

let identified: string | null = null

/** Tells the flag service who the person is. A later change of the plan alone doesn't tell it again. */
export const identifyOnce = (zeltoId: string | null, plan?: string | null, subtype?: string | null) => {
  if (zeltoId === identified) return
  identified = zeltoId
  void ZeltoLaunchDarklyClient.identify(zeltoId, {
    ...getSharedLaunchDarklyProps(),
    ...(plan && { care_plan: plan }),
    ...(subtype && { participant_subtype: subtype }),
  })
}
