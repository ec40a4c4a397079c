import { PAClient } from '../api/PAClient'
import { getSharedLaunchDarklyProps, ZeltoLaunchDarklyClient } from '../flags/flagClient'

// Each screen brings its own providers, so the clients that all of them share are kept here.

let patientClient: PAClient | undefined

/** The client of the current session: a new one only for a new token or website. */
export const clientOf = (token: string | null, websiteURL: string) => {
  if (patientClient?.authToken !== token || patientClient.websiteURL !== websiteURL)
    patientClient = new PAClient(token, websiteURL)
  return patientClient
}

let identified: string | null = null

/** Tells the flag service who the person is, and all that it is to go by. */
export const identify = (zeltoId: string | null, details: Record<string, unknown>) => {
  identified = zeltoId
  return ZeltoLaunchDarklyClient.identify(zeltoId, details)
}

/** The same, unless it knows the person already. So a later change of the plan alone doesn't tell it again. */
export const identifyOnce = (zeltoId: string | null, plan?: string | null, subtype?: string | null) => {
  if (zeltoId === identified) return
  void identify(zeltoId, {
    ...getSharedLaunchDarklyProps(),
    ...(plan && { care_plan: plan }),
    ...(subtype && { participant_subtype: subtype }),
  })
}
