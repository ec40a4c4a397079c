/*
 * Takes in the readings that patients type, and answers with guidance. A posted reading is checked
 * by `requireReading`, compared with those already stored, added if it is new, and then passed to
 * `feedbackFor`. Other routes correct the time of a glucose reading, give the latest weight and
 * the question about low ketones, and hand answers on to `respondTo`. Each route calls
 * `requirePerson`, so none works without a login.
 */
import type { MeasurementTimeRequest } from '@zelto/wire/meter'
import type {
  KetoneQuestionAnswer,
  LatestWeightAnswer,
  ReadingAnswer,
  ReflectionAnswer,
  ReflectionRequest,
} from '@zelto/wire/readings'
import { chatOf } from '../chat/chat'
import { SYMPTOM_QUESTIONS } from '../chat/delicateAnswers'
import { languageOf, type Say, sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { ketoneQuestion } from './lowKetones'
import { feedbackFor } from './readingFeedback'
import { respondTo } from './reflections'
import {
  addReading,
  requireMeasurementTime,
  findSameReading,
  latestFirst,
  LOCAL_TIME,
  NUMBERS,
  readingsOf,
  type ReadingBody,
  type ReadingType,
  valueOf,
} from './storedReadings'

/** The path for each type of reading. */
const PATHS: Record<string, ReadingType> = {
  '/api/v1/weight': 'weight',
  '/api/v2/glucose': 'glucose',
  '/api/v2/ketones': 'ketone',
  '/api/v1/blood-pressure': 'blood_pressure',
  '/api/v1/daily_log': 'symptoms',
}

/** Returns the reading in a request, or refuses the request if a value is missing or impossible. */
const requireReading = (type: ReadingType, sent: unknown): ReadingBody => {
  // A request without a body becomes an empty one, so it is refused for its date instead of
  // failing with an error.
  const body = (sent ?? {}) as ReadingBody
  // The pattern checks the form, and parsing then refuses a well-formed but impossible date, such
  // as one in month 13.
  if (!LOCAL_TIME.test(body.date) || Number.isNaN(Date.parse(body.date)))
    throw new HttpError(400, 'The date is a local time with its offset, such as 2024-05-01T08:30:00-07:00.')
  for (const [field, [min, max]] of Object.entries(NUMBERS[type])) {
    // Blank text becomes NaN, because `Number('')` is 0, and 0 is a valid value for ketones.
    const value = Number(String(body[field] ?? '').trim() || NaN)
    // Written as a negation so that NaN is refused too, since each comparison with NaN is false.
    if (!(value >= min && value <= max))
      throw new HttpError(400, `${field} is a number between ${min} and ${max}.`)
  }
  if (type === 'glucose') requireMeasurementTime(body.measurement_time)
  if (type === 'symptoms' && !(body.symptoms instanceof Object))
    throw new HttpError(400, 'symptoms are missing.')
  return body
}

/**
 * Calls `answer` once per language, so whatever it does happens twice for one request.
 */
const inBothLanguages = <Answer>(answer: (say: Say) => Answer) => ({
  en_us: answer(sayIn('en')),
  es_us: answer(sayIn('es')),
})

/** Stores the readings that patients type in, and responds with guidance. */
export const readings: Feature = {
  addRoutes: (app, { requirePerson }) => {
    for (const [path, type] of Object.entries(PATHS))
      app.post(path, async (request): Promise<ReadingAnswer> => {
        const person = requirePerson(request)
        const sent = { type, body: requireReading(type, request.body) }
        // Has to come before adding, or the reading would find itself. A repeat is answered again,
        // but neither stored twice nor passed to the coach twice.
        const stored = findSameReading(person, sent)
        // In the daily log, patients can ask their coach to write to them about their symptoms.
        if (!stored && sent.body.wouldLikeCoachFollowup) chatOf(person).conversation.answer(SYMPTOM_QUESTIONS)
        const reading = stored ?? addReading(person, sent)
        const respond = (say: Say) => feedbackFor(person, reading, say)
        // Only the newer routes respond in both languages.
        return path.startsWith('/api/v2') ? inBothLanguages(respond) : respond(sayIn(languageOf(person)))
      })

    app.put<{ Body?: Partial<MeasurementTimeRequest> }>('/api/v2/glucose', async (request, reply) => {
      const { reading_id, measurement_time } = request.body ?? {}
      const reading = readingsOf(requirePerson(request)).find(
        ({ id, type }) => id === reading_id && type === 'glucose',
      )
      // Checked before the 404, so an invalid time is refused even if the reading does not exist.
      requireMeasurementTime(measurement_time)
      if (!reading) throw new HttpError(404, 'There is no such glucose reading.')
      reading.body.measurement_time = measurement_time
      return reply.code(204).send()
    })

    app.get('/api/v1/weight', async (request): Promise<LatestWeightAnswer> => {
      // Null if the patient has never sent a weight.
      const latest = latestFirst(readingsOf(requirePerson(request))).find(({ type }) => type === 'weight')
      return { latest_weight: latest ? Number(valueOf(latest)) : null }
    })
    app.get('/api/v2/ketones', async (request): Promise<KetoneQuestionAnswer> => {
      requirePerson(request)
      return inBothLanguages(ketoneQuestion)
    })
    app.post<{ Body?: Partial<ReflectionRequest> }>(
      '/api/v1/reflection',
      async (request): Promise<ReflectionAnswer> => {
        const person = requirePerson(request)
        return respondTo(person, request.body ?? {}, sayIn(languageOf(person)))
      },
    )
  },
}
