import { createContext, type ReactNode } from 'react'
import { ActionsDefaults, useActionsContext } from './ActionsContext'
import { ApplicantTaskDefaults, useApplicantTaskContext } from './ApplicantTaskContext'
import { type EnrollmentContextValue, EnrollmentDefaults, useEnrollmentContext } from './EnrollmentContext'
import { FeatureFlagDefaults, useFeatureFlagContext } from './FeatureFlagContext'
import { FormSchemaDefaults, useFormSchemaContext } from './FormSchemaContext'
import { NavigationDefaults, useNavigationContext } from './NavigationContext'

/** All that the flows of the enrollment use, in one record: what each of the other contexts gives. */
export const RoviviHistoryContext = createContext({
  ...ActionsDefaults,
  ...FormSchemaDefaults,
  ...ApplicantTaskDefaults,
  ...FeatureFlagDefaults,
  ...NavigationDefaults,
  ...EnrollmentDefaults,
})

interface Props {
  /** The host's own, in place of what `EnrollmentProvider` gives. */
  enrollment?: EnrollmentContextValue
  children?: ReactNode
}

export const RoviviHistoryProvider = ({ enrollment, children }: Props) => {
  const provided = useEnrollmentContext()
  const value = {
    ...useActionsContext(),
    ...(enrollment ?? provided),
    ...useApplicantTaskContext(),
    ...useFeatureFlagContext(),
    ...useFormSchemaContext(),
    ...useNavigationContext(),
  }
  return <RoviviHistoryContext.Provider value={value}>{children}</RoviviHistoryContext.Provider>
}
