import { createContext, useContext } from 'react'

/**
 * The insurance check has an old version, `EligibilityCheckExperience`, and a new one, `EligibilityCheckExperienceV2`. Websites
 * choose between them. Both lead through the same steps, with other texts and in another design.
 */
export const IsOldVersion = createContext(false)

/** Each place where the two versions differ asks for this, and has both. */
export const useIsOldVersion = () => useContext(IsOldVersion)
