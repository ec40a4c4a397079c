import { type BannerAlert } from './Banner'

export interface BannerQueue {
  /** The first one is on show. */
  alerts: (BannerAlert & { key: number })[]
  /** Since when it is on show, in milliseconds since the epoch. */
  since: number
}

export const NO_BANNERS: BannerQueue = { alerts: [], since: 0 }

/** Whoever has had this time to look at a banner has read it: it gives way to an error or a form, and doesn't come back. */
const LEAST_TIME_MS = 1000

export type BannerEvent =
  | { type: 'added'; alert: BannerAlert; at: number }
  | { type: 'closed'; at: number }
  | { type: 'form opened' }
  | { type: 'logged out' }

/** The successes that nobody has had the time to read. */
export const unreadSuccesses = ({ alerts, since }: BannerQueue, at: number) =>
  alerts
    .slice(at - since >= LEAST_TIME_MS ? 1 : 0)
    .filter(({ type }) => type === 'success')
    .map(({ message }) => message)

let lastKey = 0

/** What the banner shows next: one alert after the other, errors first. */
export const changeBanners = (queue: BannerQueue, event: BannerEvent): BannerQueue => {
  if (event.type === 'logged out') return NO_BANNERS
  if (event.type === 'form opened')
    return { ...queue, alerts: queue.alerts.filter(({ type }) => type === 'error') }
  const [first, ...rest] = queue.alerts
  if (event.type === 'closed') return { alerts: rest, since: event.at }

  const givesWay = event.alert.type === 'error' && event.at - queue.since >= LEAST_TIME_MS
  const left = givesWay ? rest : queue.alerts
  // Quick presses on the same button fail alike.
  const isKnown =
    event.alert.type === 'error' &&
    left.some(({ type, message }) => type === 'error' && message === event.alert.message)
  const all = isKnown ? left : [...left, { ...event.alert, key: ++lastKey }]
  const alerts = ['error', 'success'].flatMap(type => all.filter(alert => alert.type === type))
  return { alerts, since: alerts[0] === first ? queue.since : event.at }
}
