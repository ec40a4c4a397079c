/** Why the data of a person's session is removed from this phone. */
export interface CleanupEvent {
  /**
   * - "logout": the person has pressed "Log out". Their drafts are removed, too.
   * - "end": the session has ended by itself, as after a 401. Drafts may stay in memory until the same person logs in again.
   * - "successor": somebody else has logged in or signed up. Most people close the app without a logout, so this may be the
   *   only call for the person before. What is stored under their id stays for them.
   */
  reason: 'logout' | 'end' | 'successor'
  /** The id of the person who has logged out or whose session has ended, if it is known. Absent for "successor". */
  person?: number | string | null
}

type Cleanup = (event: CleanupEvent) => Promise<unknown>

const cleanups: Cleanup[] = []

/**
 * Registers a function that removes data of a session from this phone. `clearPhone` calls all of them when a session ends, and
 * when somebody else logs in. The code of the logout is loaded at the start of the app, and so needn't import what is loaded
 * later.
 */
export const addLogoutCleanup = (cleanUp: Cleanup) => void cleanups.push(cleanUp)

export const logoutCleanups = () => cleanups
