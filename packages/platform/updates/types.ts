export interface RunningUpdate {
  /** The version of the installed build that runs the update. */
  appVersion: string
  /** The message that the update was published with. */
  description?: string
}

/** Returns the over-the-air update that is running, or undefined if the build's own code is running. */
export type GetRunningUpdate = () => Promise<RunningUpdate | undefined>
