/**
 * Decides what follows a failure: the first one is silently tried again, and only a second one in a row shows the error. The
 * failures of different requests count together.
 */
export const createRetryLimit = (showError: () => void) => {
  let canRetry = true
  return {
    retryOrShowError: (retry: () => void) => {
      if (canRetry) {
        canRetry = false
        retry()
      } else {
        canRetry = true
        showError()
      }
    },
    /** Call it after a success: the next failure is then the first one again. */
    allowRetry: () => {
      canRetry = true
    },
    /** Has the next failure show the error at once. */
    forbidRetry: () => {
      canRetry = false
    },
  }
}
