import { createContext, type ReactNode } from 'react'
import { ActionsDefaults, useActionsContext } from './ActionsContext'
import { ApplicantTaskDefaults, useApplicantTaskContext } from './ApplicantTaskContext'
import { type EnrollmentContextValue, EnrollmentDefaults, useEnrollmentContext } from './EnrollmentContext'
import { FeatureFlagDefaults, useFeatureFlagContext } from './FeatureFlagContext'
import { FormSchemaDefaults, useFormSchemaContext } from './FormSchemaContext'
import { NavigationDefaults, useNavigationContext } from './NavigationContext'

/**
 * One record with all that these six contexts give. Each flow of the enrollment reads it: the health history, after which it is
 * named, and also the insurance and the visit. No field is in two of the contexts.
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
  /** For the app, which has an `EnrollmentContext` of its own: what that gives. */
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
