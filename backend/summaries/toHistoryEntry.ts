import { type MessageId, translations } from '@zelto/translations/messages'
import type { HistoryEntry } from '@zelto/wire/history'
import type { DailyLogRequest } from '@zelto/wire/readings'
import { type Language, sayIn } from '../language'
import { MEASUREMENT_TIMES, type Reading, type ReadingType, valueOf } from '../readings/storedReadings'

/** Returns one of the app's texts in the person's language. */
type Translate = (id: MessageId) => string

const makeLabels = (translate: Translate): Record<ReadingType, [name: string, unit: string]> => ({
  weight: [translate('weight'), translate('lbs')],
  // The app recognizes glucose readings by this name, so it's the same in all languages.
  glucose: ['Glucose', translate('mg/dl')],
  ketone: [translate('ketones'), translate('mmol/L')],
  blood_pressure: [translate('bloodPressure'), translate('mm Hg')],
  symptoms: [translate('dailyLog'), ''],
  personal_note: [translate('noteLabel'), ''],
})

/** The texts for symptoms. Those of all others have the name of the symptom as their id. */
const SYMPTOM_MESSAGES: Partial<Record<string, MessageId>> = {
  muscle_cramps: 'symptomCrampsTwitching',
  fainting: 'symptomFainting',
  heart_palpitations: 'heartPalpitations',
}

/** The values of these go from 0 to 4. */
const SCALES = ['mood', 'cravings', 'hunger', 'energy']

/** Returns a text such as "Headache, Mood 3/4". */
const describeLog = ({ symptoms, other_symptoms }: Partial<DailyLogRequest>, translate: Translate) => {
  const texts = Object.entries(symptoms ?? {}).map(([name, value]) => {
    const text = translate(SYMPTOM_MESSAGES[name] ?? (name as MessageId)) || name
    return SCALES.includes(name) ? `${text} ${value}/4` : text
  })
  return [...texts, ...(other_symptoms ? [other_symptoms] : [])].join(', ')
}

const describe = ({ type, body }: Reading, translate: Translate) => {
  if (type === 'symptoms') return describeLog(body, translate)
  return type === 'personal_note' ? String(body.note) : valueOf({ type, body })
}

/** Converts a reading to an entry of the history, with its texts in the person's language. */
export const toHistoryEntry = (reading: Reading, language: Language): HistoryEntry => {
  const { id, type, isSynced, body } = reading
  const translate: Translate = messageId => translations[language][messageId] || translations.en[messageId]
  const [name, unit] = makeLabels(translate)[type]
  return {
    activity_id: id,
    activity_name: name,
    activity_type_id: type,
    // "2026-03-02T08:30:00-07:00" becomes "2026-03-02 08:30:00 GMT-0700".
    occurred_on: body.date.replace(/^(.+)T(.+)([+-]..):(..)$/, '$1 $2 GMT$3$4'),
    unit_types_string: unit,
    value: describe(reading, translate),
    verb_for_activity: isSynced ? translate('syncedResult') : sayIn(language)('Logged', 'Registrado'),
    measurement_time_key: MEASUREMENT_TIMES[String(body.measurement_time)],
  }
}
