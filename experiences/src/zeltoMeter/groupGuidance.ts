import { captureException } from '@zelto/platform/crashReporter'
import {
  GLUCOSE_DIABETIC_THRESHOLD_LOWER,
  GLUCOSE_EMERGENCY_THRESHOLD,
  GLUCOSE_HIGH_THRESHOLD,
  GLUCOSE_NEARLY_LOW_THRESHOLD,
  GLUCOSE_RECHECK_THRESHOLD,
  KETONES_GUIDANCE_THRESHOLD,
} from '@zelto/utils/readingThresholds'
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

/** Called by the button of each page: with the answer if the page asks a question, otherwise without one. */
export type NextScreen = (answer?: boolean) => void

type Readings = Pick<SafetyFeedbackItem, 'value' | 'occurred_on'>[]

interface Guidance {
  Page: ComponentType<{ values: Readings; nextScreen: NextScreen }>
  // The pages that follow an answer, if the first page asks a question.
  yes?: ComponentType<{ nextScreen: NextScreen }>
  no?: ComponentType<{ nextScreen: NextScreen }>
}

/** Guidance together with the readings that call for it. */
export interface GuidanceGroup extends Guidance {
  values: Readings
}

const highKetones = { Page: HighKetones }

/**
 * The guidance by the keys that the back end sends. "DMOC" stands for patients who take a diabetes medication of concern, with
 * which low glucose is more dangerous.
 */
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
  // For patients who take an SGLT2 inhibitor, a diabetes medication that can raise ketones.
  high_ketones_sglt2: highKetones,
} satisfies Record<string, Guidance>

type GuidanceKey = keyof typeof GUIDANCE

/**
 * The guidance for a reading whose key this version doesn't know: the first row that fits its value. The app can't tell who
 * takes a medication of concern, so everybody gets the guidance for these patients.
 *
 * The back end doesn't say what was measured. But ketones, in mmol/L, are always below 10, and glucose, in mg/dL, never is.
 */
const GUIDANCE_BY_VALUE: [key: GuidanceKey, fits: (value: number) => boolean][] = [
  ['high_ketones', value => value >= KETONES_GUIDANCE_THRESHOLD && value < 10],
  ['dmoc_low_glucose', value => value >= 10 && value < GLUCOSE_DIABETIC_THRESHOLD_LOWER],
  [
    'dmoc_low_glucose_concern',
    value => value >= GLUCOSE_DIABETIC_THRESHOLD_LOWER && value < GLUCOSE_NEARLY_LOW_THRESHOLD,
  ],
  ['high_glucose_emergency', value => value > GLUCOSE_EMERGENCY_THRESHOLD],
  ['high_glucose_danger', value => value > GLUCOSE_RECHECK_THRESHOLD],
  ['high_glucose_warning', value => value > GLUCOSE_HIGH_THRESHOLD],
]

/** Returns undefined for an unknown key with a value that needs no guidance. */
const findGuidanceKey = ({ key, value }: SafetyFeedbackItem) => {
  if (Object.hasOwn(GUIDANCE, key)) return key as GuidanceKey
  captureException(new Error(`Unknown safety guidance: ${key}`))
  return GUIDANCE_BY_VALUE.find(([, fits]) => fits(value))?.[0]
}

/**
 * Groups the readings of a sync by the guidance that they call for. The groups and their readings stay in the order of the
 * list.
 */
export const groupGuidance = (items: SafetyFeedbackItem[]) => {
  const groups = new Map<GuidanceKey, GuidanceGroup>()
  for (const item of items) {
    const key = findGuidanceKey(item)
    if (!key) continue
    const { value, occurred_on } = item
    const { values = [] } = groups.get(key) ?? {}
    groups.set(key, { ...GUIDANCE[key], values: [...values, { value, occurred_on }] })
  }
  return [...groups.values()]
}
