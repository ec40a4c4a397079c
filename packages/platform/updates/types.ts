export interface RunningUpdate {
  /** The version of the installed build that runs the update. */
  appVersion: string
  /** The update's id. The message that it was published with may be missing. */
  description: string
}

/** Returns the over-the-air update that is running, or undefined if the build's own code is running. */
export type GetRunningUpdate = () => Promise<RunningUpdate | undefined>
