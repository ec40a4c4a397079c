/**
 * Gets whether the person has pressed "Log out", and their id if it is known. Without that press the session has ended by
 * itself: what they had begun to write may stay in memory for them.
 */
type Cleanup = (isByPerson: boolean, person: number | string | null) => Promise<unknown>

const cleanups: Cleanup[] = []

/** Runs the function at each logout. Code that is loaded later registers here, so that the logout needn't import it. */
export const addLogoutCleanup = (cleanUp: Cleanup) => void cleanups.push(cleanUp)

export const logoutCleanups = () => cleanups
