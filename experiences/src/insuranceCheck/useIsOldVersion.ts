import { createContext, useContext } from 'react'

/**
 * Websites show one of two versions of the insurance check: the old one, `EligibilityCheckExperience`, or the new one,
 * `EligibilityCheckExperienceV2`. Both lead through the same steps. They differ in texts, design and a few rules.
 */
export const IsOldVersion = createContext(false)

/** Whether the component belongs to the old version of the check. Used at each place where the versions differ. */
export const useIsOldVersion = () => useContext(IsOldVersion)
