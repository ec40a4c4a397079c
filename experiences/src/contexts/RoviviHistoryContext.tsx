import { createContext, type ReactNode } from 'react'
import { ActionsDefaults, useActionsContext } from './ActionsContext'
import { ApplicantTaskDefaults, useApplicantTaskContext } from './ApplicantTaskContext'
import { type EnrollmentContextValue, EnrollmentDefaults, useEnrollmentContext } from './EnrollmentContext'
import { FeatureFlagDefaults, useFeatureFlagContext } from './FeatureFlagContext'
import { FormSchemaDefaults, useFormSchemaContext } from './FormSchemaContext'
import { NavigationDefaults, useNavigationContext } from './NavigationContext'

/**
 * The values of six contexts in one record, for all flows of the enrollment: the health history ("Rovivi history"), the
 * insurance and the visit to a provider. A new field needs a name that none of the six contexts has yet, or one would hide the
 * other.
 */
export const RoviviHistoryContext = createContext({
  ...ActionsDefaults,
  ...ApplicantTaskDefaults,
  ...EnrollmentDefaults,
  ...FeatureFlagDefaults,
  ...FormSchemaDefaults,
  ...NavigationDefaults,
})

interface Props {
  /** The value of the app's own `EnrollmentContext`. Websites leave it out, and use the one of this folder. */
  enrollment?: EnrollmentContextValue
  children?: ReactNode
}

export const RoviviHistoryProvider = ({ enrollment, children }: Props) => {
  const websiteEnrollment = useEnrollmentContext()
  const value = {
    ...useActionsContext(),
    ...useApplicantTaskContext(),
    ...(enrollment ?? websiteEnrollment),
    ...useFeatureFlagContext(),
    ...useFormSchemaContext(),
    ...useNavigationContext(),
  }
  return <RoviviHistoryContext.Provider value={value}>{children}</RoviviHistoryContext.Provider>
}
