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

const GUIDANCE: Partial<Record<string, Guidance>> = {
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
}

/** Each guidance once, with all of its readings, in the order in which the back end names them. */
export const groupGuidance = (items: SafetyFeedbackItem[]) => {
  const groups = new Map<string, Guidance & { values: Values }>()
  for (const { key, value, occurred_on } of items) {
    const guidance = Object.hasOwn(GUIDANCE, key) && GUIDANCE[key]
    if (!guidance) {
      captureException(new Error(`Unknown safety guidance: ${key}`))
      continue
    }
    const { values = [] } = groups.get(key) ?? {}
    groups.set(key, { ...guidance, values: [...values, { value, occurred_on }] })
  }
  return [...groups.values()]
}
