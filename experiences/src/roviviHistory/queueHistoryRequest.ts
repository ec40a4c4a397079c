import { createQueue } from '@zelto/utils/createQueue'

/**
 * Runs a request that loads or saves the health history once all earlier ones have ended. So an older save can't overwrite a
 * newer one. The queue is shared by all forms: a save may still be pending when its form is long closed.
 */
export const queueHistoryRequest = createQueue()
