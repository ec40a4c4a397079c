import { type BannerAlert } from './Banner'

type QueuedAlert = BannerAlert & { key: number }

export interface BannerQueue {
  /** The banner shows the first alert. All errors come before the successes. */
  alerts: QueuedAlert[]
  /** When the first alert has appeared, in milliseconds since the epoch. */
  firstShownAt: number
}

export const EMPTY_QUEUE: BannerQueue = { alerts: [], firstShownAt: 0 }

/** After this time an alert counts as read, and needn't be shown again. */
const READ_AFTER_MS = 1000

const isError = ({ type }: BannerAlert) => type === 'error'
const isSuccess = ({ type }: BannerAlert) => type === 'success'

const withoutReadAlert = ({ alerts, firstShownAt }: BannerQueue, now: number) =>
  now - firstShownAt >= READ_AFTER_MS ? alerts.slice(1) : alerts

/** The texts of the successes that nobody has had the time to read. */
export const unreadSuccesses = (queue: BannerQueue, now: number) =>
  withoutReadAlert(queue, now)
    .filter(isSuccess)
    .map(({ message }) => message)

/** Never reused, so that React mounts a new banner for each alert, even if the text is the same. */
let lastKey = 0

const addAlert = (queue: BannerQueue, alert: BannerAlert, now: number): BannerQueue => {
  // An error is mostly about what the person has just done. So it replaces an alert that was read, even if that is an error, too. A
  // success waits until the alerts before it are closed.
  const remaining = isError(alert) ? withoutReadAlert(queue, now) : queue.alerts

  // Several quick presses on a button that fails cause the same error, which is shown only once.
  const isRepeated = isError(alert) && remaining.some(each => isError(each) && each.message === alert.message)
  const all = isRepeated ? remaining : [...remaining, { ...alert, key: ++lastKey }]

  const alerts = [...all.filter(isError), ...all.filter(isSuccess)]
  const isFirstStillShown = alerts[0] === queue.alerts[0]
  return { alerts, firstShownAt: isFirstStillShown ? queue.firstShownAt : now }
}

export type BannerEvent =
  | { type: 'added'; alert: BannerAlert; now: number }
  /** The banner with the first alert has closed. */
  | { type: 'closed'; now: number }
  /** A modal has opened above which only errors are shown, such as the form for a reading. */
  | { type: 'quiet modal opened' }

/** The reducer for the alerts that the banner shows one after the other. */
export const changeBannerQueue = (queue: BannerQueue, event: BannerEvent): BannerQueue => {
  switch (event.type) {
    case 'added':
      return addAlert(queue, event.alert, event.now)
    case 'closed':
      return { alerts: queue.alerts.slice(1), firstShownAt: event.now }
    case 'quiet modal opened':
      return { ...queue, alerts: queue.alerts.filter(isError) }
  }
}
