import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type ReactNode } from 'react'
import { CoverageEditor } from './CoverageEditor'

export { OFFICIAL_USE, USUAL_USE } from './readers/patientReaders'

// Websites may write their CSRF token to `window.zelto.csrf_token` at any time, where `cardRequests.ts` reads it. So the object has
// to exist.
Object.assign(globalThis, { zelto: (globalThis as { zelto?: object }).zelto ?? {} })

export interface PatientCoverageProps {
  /** The patient's id. */
  zeltoId: string
  /** The website's REST client. Without one, insurance cards can't be loaded. */
  client?: RestClient
  /** Displayed above the editor. */
  headerComponent?: ReactNode
  /** Whether the user is an enrollment advisor. They can't exclude a coverage from the eligibility check. */
  isEaUser?: boolean
  /** Whether staff choose the insurer for the eligibility check from a list. */
  structuredPayersEnabled?: boolean
  /** Logs an analytics event. */
  sendAmplitudeLogEvent?: (name: string, properties: null, callback: null, zeltoId: string) => void
}

/** The editor with which staff see and correct a patient's insurance. Another `zeltoId` starts a new editor. */
export const PatientCoverage = (props: PatientCoverageProps) => (
  <CoverageEditor key={props.zeltoId} {...props} />
)

/** The same with the properties from the website's `ZeltoContext`, such as `client`. */
export const PatientCoverageExperience = withZelto(PatientCoverage)
