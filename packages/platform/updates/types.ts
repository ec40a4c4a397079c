export interface RunningUpdate {
  /** The version of the build that the update runs in. */
  appVersion: string
  /** What the update was published with. */
  description?: string
}

/** The over-the-air update that is running; nothing, when it is the build's own code. */
export type GetRunningUpdate = () => Promise<RunningUpdate | undefined>
