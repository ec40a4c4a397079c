// How long unsent records wait for the next regular try to send them (`ZeltoMeterAutoSync`).

const LONGEST_MINUTES = 30

let minutes = 1

export const retryPauseMinutes = () => minutes

/** The back end has answered to some records, or the internet is there again. */
export const resetRetryPause = () => {
  minutes = 1
}

/** A regular try got no answer. A back end that is too slow to answer may have got the readings all the same. */
export const doubleRetryPause = () => {
  minutes = Math.min(2 * minutes, LONGEST_MINUTES)
}
