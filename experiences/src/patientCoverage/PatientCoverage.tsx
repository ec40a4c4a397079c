import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type ReactNode } from 'react'
import { CoverageEditor } from './CoverageEditor'

export { OFFICIAL_USE, USUAL_USE } from './coverageReaders'

// The page keeps its token for forms in there.
Object.assign(globalThis, { zelto: (globalThis as { zelto?: object }).zelto ?? {} })

export interface PatientCoverageProps {
  zeltoId: string
  client?: RestClient
  /** Stands above the editor. */
  headerComponent?: ReactNode
  /** Enrollment advisors don't exclude anybody from the check. */
  isEaUser?: boolean
  /** Whether the insurer that is asked is chosen from a list. */
  structuredPayersEnabled?: boolean
  sendAmplitudeLogEvent?: (name: string, properties: null, callback: null, zeltoId: string) => void
}

/** With this, staff see and correct somebody's insurance. For each patient it starts anew. */
export const PatientCoverage = (props: PatientCoverageProps) => (
  <CoverageEditor key={props.zeltoId} {...props} />
)

export const PatientCoverageExperience = withZelto(PatientCoverage)
