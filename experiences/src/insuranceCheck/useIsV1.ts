import { createContext, useContext } from 'react'

/**
 * Each website shows one of two versions of the insurance check: V1 (`EligibilityCheckExperience`) or V2
 * (`EligibilityCheckExperienceV2`). Both lead through the same steps. They differ in texts, design and a few rules.
 */
export const IsV1 = createContext(false)

/** Whether the component belongs to V1 of the check. Used at each place where the versions differ. */
export const useIsV1 = () => useContext(IsV1)
