/** The phone is cleared of a person. */
export interface Departure {
  /**
   * "logout": they have pressed "Log out", and are done. "end": their session has ended by itself; what they had begun may
   * stay in memory for them. "successor": somebody else has logged in or signed up. Most people only close the app, so this
   * may be all that the code hears of it. What is kept under a person's id stays for them.
   */
  reason: 'logout' | 'end' | 'successor'
  /** The id of whoever logs out or whose session has ended, if it is known. */
  person?: number | string | null
}

type Cleanup = (departure: Departure) => Promise<unknown>

const cleanups: Cleanup[] = []

/**
 * Runs the function whenever the phone is cleared of a person (`clearPhone`). Code that is loaded later registers here, so
 * that the logout needn't import it.
 */
export const addLogoutCleanup = (cleanUp: Cleanup) => void cleanups.push(cleanUp)

export const logoutCleanups = () => cleanups
