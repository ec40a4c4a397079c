import { wait } from '@zelto/utils/wait'

const PATIENCE_MS = 3000

/** Waits for a clean-up, but not for ever: a service of the phone that never answers must hold up no login and no logout. */
export const withPatience = (cleanUp: Promise<unknown>) => Promise.race([cleanUp, wait(PATIENCE_MS)])
