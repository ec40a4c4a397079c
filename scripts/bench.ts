// What it costs to format a text that was shown before. Screens format hundreds of them at once.
import { messages } from '@zelto/translations/messages'
import { formatMessageCreator, intlFor } from '@zelto/utils/messages'
import type { ReactNode } from 'react'

const LIMIT_MS = 0.1
const ROUNDS = 20_000

const tag = (parts: ReactNode[]) => parts.join('')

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
    run()
    const start = performance.now()
    run()
    const average = (performance.now() - start) / ROUNDS
    console.log(`${locale}, ${kind}: ${average.toFixed(4)} ms`)
    return average
  }),
)

const overall = averages.reduce((sum, average) => sum + average) / averages.length
console.log(`Average: ${overall.toFixed(4)} ms (below ${LIMIT_MS} ms is fine)`)
if (overall >= LIMIT_MS) process.exitCode = 1
