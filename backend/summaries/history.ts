import { type MessageId, translations } from '@zelto/translations/messages'
import type { HistoryAnswer, HistoryEntry } from '@zelto/wire/history'
import type { DailyLogRequest } from '@zelto/wire/readings'
import { type Language, languageOf, sayIn } from '../language'
import {
  dayOf,
  latestFirst,
  MEASUREMENT_TIMES,
  type Reading,
  readingsOf,
  type ReadingType,
  valueOf,
} from '../readings/storedReadings'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { siteOf } from '../server/siteOf'

/** Translates the id of a message. Returns other texts as they are. */
type Translate = (text: string) => string

/**
 * The name and the unit of each type of reading: ids of the app's messages, or texts that are the same in all languages. "Glucose" is
 * such a text, because the app recognizes glucose readings by this name.
 */
const LABELS: Record<ReadingType, [name: string, unit: string]> = {
  weight: ['weight', 'lbs'],
  glucose: ['Glucose', 'mg/dl'],
  ketone: ['ketones', 'mmol/L'],
  blood_pressure: ['bloodPressure', 'mm Hg'],
  symptoms: ['dailyLog', ''],
  personal_note: ['noteLabel', ''],
}

/** The messages of symptoms whose ids differ from the names of the symptoms. */
const SYMPTOM_MESSAGES: Partial<Record<string, MessageId>> = {
  muscle_cramps: 'symptomCrampsTwitching',
  fainting: 'symptomFainting',
  heart_palpitations: 'heartPalpitations',
}

/** The values of these go from 0 to 4. */
const SCALES = ['mood', 'cravings', 'hunger', 'energy']

/** Returns a text such as "Headache, Mood 3/4". */
const describeLog = ({ symptoms, other_symptoms }: Partial<DailyLogRequest>, translate: Translate) =>
  [
    ...Object.entries(symptoms ?? {}).map(
      ([name, value]) =>
        translate(SYMPTOM_MESSAGES[name] ?? name) + (SCALES.includes(name) ? ` ${value}/4` : ''),
    ),
    ...(other_symptoms ? [other_symptoms] : []),
  ].join(', ')

const describe = ({ type, body }: Reading, translate: Translate) => {
  if (type === 'symptoms') return describeLog(body, translate)
  return type === 'personal_note' ? String(body.note) : valueOf({ type, body })
}

const toEntry = (reading: Reading, language: Language): HistoryEntry => {
  const { id, type, isSynced, body } = reading
  const translate: Translate = text =>
    translations[language][text as MessageId] || translations.en[text as MessageId] || text
  const [name, unit] = LABELS[type]
  return {
    activity_id: id,
    activity_name: translate(name),
    activity_type_id: type,
    occurred_on: body.date.replace(/^(.+)T(.+)([+-]..):(..)$/, '$1 $2 GMT$3$4'),
    unit_types_string: translate(unit),
    value: describe(reading, translate),
    verb_for_activity: isSynced ? translate('syncedResult') : sayIn(language)('Logged', 'Registrado'),
    measurement_time_key: MEASUREMENT_TIMES[String(body.measurement_time)],
  }
}

/** All readings, grouped by day. Each page has a link to the page with the days before. */
export const history: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/history', async (request): Promise<HistoryAnswer> => {
      const person = requirePerson(request)
      const { limit = '14', before } = request.query as { limit?: string; before?: string }
      if (!/^[1-9]\d?$/.test(limit)) throw new HttpError(400, 'The limit is a number of days up to 99.')
      const readings = latestFirst(readingsOf(person))
      const days = [...new Set(readings.map(dayOf))].sort().reverse()
      const remainingDays = days.filter(day => !before || day < before)
      const page = remainingDays.slice(0, Number(limit))
      return {
        data: page.map(day => ({
          [day]: readings.filter(each => dayOf(each) === day).map(each => toEntry(each, languageOf(person))),
        })),
        next:
          remainingDays.length > page.length
            ? `${siteOf(request)}/api/v1/history?limit=${limit}&before=${page.at(-1)}`
            : null,
      }
    })
  },
}
