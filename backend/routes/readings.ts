import type {
  KetoneQuestionAnswer,
  LatestWeightAnswer,
  ReadingAnswer,
  ReflectionAnswer,
  ReflectionRequest,
} from '@zelto/wire/readings'
import { languageOf, type Say, sayIn } from '../language'
import { ketoneQuestion } from '../lowKetones'
import { feedbackFor } from '../readingFeedback'
import {
  latestFirst,
  MEASUREMENT_TIMES,
  NUMBERS,
  readingsOf,
  type ReadingBody,
  type ReadingType,
  valueOf,
} from '../readings'
import { respondTo } from '../reflections'
import { Refusal } from '../refusal'
import type { Subject } from '../Subject'

const PATHS: Record<string, ReadingType> = {
  '/api/v1/weight': 'weight',
  '/api/v2/glucose': 'glucose',
  '/api/v2/ketones': 'ketone',
  '/api/v1/blood-pressure': 'blood_pressure',
  '/api/v1/daily_log': 'symptoms',
}

const DATE = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/

const readBody = (type: ReadingType, sent: unknown): ReadingBody => {
  const body = (sent ?? {}) as ReadingBody
  if (!DATE.test(body.date) || Number.isNaN(Date.parse(body.date)))
    throw new Refusal(400, 'The date is a local time with its offset, such as 2024-05-01T08:30:00-07:00.')
  for (const [field, [min, max]] of Object.entries(NUMBERS[type])) {
    const value = Number(String(body[field] ?? '').trim() || NaN)
    if (!(value >= min && value <= max))
      throw new Refusal(400, `${field} is a number between ${min} and ${max}.`)
  }
  if (type === 'glucose' && !MEASUREMENT_TIMES[String(body.measurement_time)])
    throw new Refusal(400, `measurement_time is one of ${Object.keys(MEASUREMENT_TIMES).join(', ')}.`)
  if (type === 'symptoms' && !(body.symptoms instanceof Object))
    throw new Refusal(400, 'symptoms are missing.')
  return body
}

const inBothLanguages = <Answer>(answer: (say: Say) => Answer) => ({
  en_us: answer(sayIn('en')),
  es_us: answer(sayIn('es')),
})

export const readings: Subject = {
  start: (app, { callerOf }) => {
    for (const [path, type] of Object.entries(PATHS))
      app.post(path, async (request): Promise<ReadingAnswer> => {
        const person = callerOf(request)
        const body = readBody(type, request.body)
        const kept = readingsOf(person)
        const reading = { id: kept.length + 1, type, body }
        kept.push(reading)
        const answer = (say: Say) => feedbackFor(person, reading, say)
        // The app accepts both forms.
        return path.startsWith('/api/v2') ? inBothLanguages(answer) : answer(sayIn(languageOf(person)))
      })

    app.get('/api/v1/weight', async (request): Promise<LatestWeightAnswer> => {
      const latest = latestFirst(readingsOf(callerOf(request))).find(({ type }) => type === 'weight')
      return { latest_weight: latest ? Number(valueOf(latest)) : null }
    })
    app.get('/api/v2/ketones', async (request): Promise<KetoneQuestionAnswer> => {
      callerOf(request)
      return inBothLanguages(ketoneQuestion)
    })
    app.post<{ Body?: Partial<ReflectionRequest> }>(
      '/api/v1/reflection',
      async (request): Promise<ReflectionAnswer> =>
        respondTo(request.body ?? {}, sayIn(languageOf(callerOf(request)))),
    )
  },
}
