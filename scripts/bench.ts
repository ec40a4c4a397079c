/*
 * Measures two costs outside a browser: formatting translated messages, and loading and reading a
 * long activity history in the store. Each result goes to `report`, which prints it and marks the
 * run as failed if it reaches its limit. The import of `useBrowserFiles` stands first because
 * modules are evaluated in order, so it takes effect before the app's modules load.
 */
import './useBrowserFiles'
import { messages } from '@zelto/translations/messages'
import { addDays, dayKey } from '@zelto/utils/days'
import { formatMessageCreator, intlFor } from '@zelto/utils/messages'
import type { HistoryDay, HistoryEntry } from '@zelto/wire/history'
import type { ReactNode } from 'react'
import { createStore } from '../app/store/createStore'
import { loadActivitySuccess } from '../app/store/creators/activity'
import { selectActivityEntries, selectMostRecentKetoneActivity } from '../app/store/slices/activity'

const report = (name: string, ms: number, limitMs: number) => {
  console.log(`${name}: ${ms.toFixed(4)} ms (below ${limitMs} ms is fine)`)
  // Setting the exit code instead of exiting lets the later measurement still run.
  if (ms >= limitMs) process.exitCode = 1
}

// What it costs to format a text that was shown before. Screens format hundreds of them at once.

const ROUNDS = 20_000

/**
 * Joins the parts to plain text, so no React elements are created within the measured time.
 */
const tag = (parts: ReactNode[]) => parts.join('')

/**
 * Most kinds put the round into their values, so a result kept from the round before can't simply
 * be given back.
 */
const kinds = {
  plain: () => messages.cancel,
  'with values': (round: number) => ({
    message: messages.validWeightBetweenPrompt,
    values: { MIN_WEIGHT: round, MAX_WEIGHT: 800 },
  }),
  'with tags': () => ({ message: messages.agreeTerms, values: { t: tag, p: tag } }),
  plural: (round: number) => ({ message: messages.genericTimeToComplete, values: { time: round } }),
  'in no catalog': (round: number) => ({
    message: { id: 'in no catalog', defaultMessage: 'Hello {name}' },
    values: { name: round },
  }),
}

const averages = ['en', 'es'].flatMap(locale =>
  Object.entries(kinds).map(([kind, message]) => {
    const format = formatMessageCreator(intlFor(locale))
    const run = () => {
      for (let round = 0; round < ROUNDS; round++) format(message(round))
    }
    // An unmeasured run first, so that parsing a message for the first time and warming up the
    // engine don't count.
    run()
    const start = performance.now()
    run()
    const average = (performance.now() - start) / ROUNDS
    console.log(`${locale}, ${kind}: ${average.toFixed(4)} ms`)
    return average
  }),
)

// Two languages with five kinds give ten averages, and the limit applies to their mean: one slow
// kind shows in its own line but need not fail the run.
report('Average', averages.reduce((sum, average) => sum + average) / averages.length, 0.1)

// What it costs to add a page of 14 days to the history of five years, and to read the history.

const TYPES = ['glucose', 'ketone', 'weight', 'blood_pressure', 'symptoms'] as const

const day = (daysAgo: number): HistoryDay => {
  const date = dayKey(addDays(new Date(), -daysAgo))
  const entry = (activity_type_id: HistoryEntry['activity_type_id']): HistoryEntry => ({
    activity_name: 'A reading',
    activity_type_id,
    occurred_on: `${date} 08:30:00 GMT-0700`,
    unit_types_string: 'mg/dl',
    value: '95',
    verb_for_activity: 'Logged',
  })
  return { [date]: TYPES.map(entry) }
}

/**
 * Index 0 is today. 1,825 days with five entries each make 9,125 entries.
 */
const days = Array.from({ length: 5 * 365 }, (_, daysAgo) => day(daysAgo))
const { store } = createStore()
store.dispatch(loadActivitySuccess(days, null))

const times = Array.from({ length: 500 }, (_, round) => {
  // A window of days that the store was already given, moved by one day per round. The last is 499
  // to 512, so it never runs short.
  const page = days.slice(round, round + 14)
  const start = performance.now()
  store.dispatch(loadActivitySuccess(page, null))
  selectActivityEntries(store.getState())
  selectMostRecentKetoneActivity(store.getState())
  return performance.now() - start
})
report(
  `Store with ${days.length * TYPES.length} history entries, median`,
  times.sort((a, b) => a - b)[250]!,
  1,
)
