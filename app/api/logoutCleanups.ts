/** Is told whether the session has ended by itself, and not by "Log out". */
type Cleanup = (hasExpired: boolean) => Promise<unknown>

const cleanups: Cleanup[] = []

/** Runs the function at each logout. Code that is loaded later registers here, so that the logout needn't import it. */
export const addLogoutCleanup = (cleanUp: Cleanup) => void cleanups.push(cleanUp)

export const logoutCleanups = () => cleanups
