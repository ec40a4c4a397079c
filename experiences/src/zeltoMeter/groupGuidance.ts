import { captureException } from '@zelto/platform/crashReporter'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { type ComponentType } from 'react'
import {
  DMOCLowGlucose,
  DMOCLowGlucoseConcernWithoutSymptoms,
  HighGlucoseDanger,
  HighGlucoseEmergency,
  HighGlucoseWarning,
  HighKetones,
  LowGlucoseConcern,
  LowGlucoseWithSymptoms,
  NonDMOCLowGlucoseWithoutSymptoms,
} from '../safetyFeedback/pages'

type NextScreen = (answer?: boolean) => void
type Values = Pick<SafetyFeedbackItem, 'value' | 'occurred_on'>[]

interface Guidance {
  Page: ComponentType<{ values: Values; nextScreen: NextScreen }>
  /** The page that follows an answer, if the first one asks a question. */
  yes?: ComponentType<{ nextScreen: NextScreen }>
  no?: ComponentType<{ nextScreen: NextScreen }>
}

const highKetones = { Page: HighKetones }

const GUIDANCE = {
  dmoc_low_glucose: { Page: DMOCLowGlucose },
  dmoc_low_glucose_concern: {
    Page: LowGlucoseConcern,
    yes: LowGlucoseWithSymptoms,
    no: DMOCLowGlucoseConcernWithoutSymptoms,
  },
  non_dmoc_low_glucose: {
    Page: LowGlucoseConcern,
    yes: LowGlucoseWithSymptoms,
    no: NonDMOCLowGlucoseWithoutSymptoms,
  },
  high_glucose_warning: { Page: HighGlucoseWarning },
  high_glucose_danger: { Page: HighGlucoseDanger },
  high_glucose_emergency: { Page: HighGlucoseEmergency },
  high_ketones: highKetones,
  high_ketones_sglt2: highKetones,
} satisfies Record<string, Guidance>

type Key = keyof typeof GUIDANCE

/**
 * What a value calls for if the back end names guidance that this version doesn't know. The first that fits is taken. Only
 * the programme knows who takes a medication of concern, so all are guided as if they did.
 */
const BY_VALUE: [key: Key, fits: (value: number) => boolean][] = [
  // Ketones, in mmol/L, are always below 10, and glucose, in mg/dL, never is.
  ['high_ketones', value => value >= 1.5 && value < 10],
  ['dmoc_low_glucose', value => value >= 10 && value < 70],
  ['dmoc_low_glucose_concern', value => value >= 70 && value < 90],
  ['high_glucose_emergency', value => value > 400],
  ['high_glucose_danger', value => value > 300],
  ['high_glucose_warning', value => value > 200],
]

const keyFor = ({ key, value }: SafetyFeedbackItem) => {
  if (Object.hasOwn(GUIDANCE, key)) return key as Key
  captureException(new Error(`Unknown safety guidance: ${key}`))
  return BY_VALUE.find(([, fits]) => fits(value))?.[0]
}

/** Each guidance once, with all of its readings, in the order in which the back end names them. */
export const groupGuidance = (items: SafetyFeedbackItem[]) => {
  const groups = new Map<Key, Guidance & { values: Values }>()
  for (const item of items) {
    const key = keyFor(item)
    if (!key) continue
    const { value, occurred_on } = item
    const { values = [] } = groups.get(key) ?? {}
    groups.set(key, { ...GUIDANCE[key], values: [...values, { value, occurred_on }] })
  }
  return [...groups.values()]
}
