import { type ICON_SVGS } from '@zelto/theme/iconMaps'
import { type MessageDescriptor, type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { roundToTenth } from '@zelto/utils/numbers'

const FASTING_GLUCOSE_NONDIABETIC_RANGE_LOWER = 60
const FASTING_GLUCOSE_NONDIABETIC_RANGE_UPPER = 126
const KETONE_NUTRITIONAL_KETOSIS_RANGE_LOWER = 0.4
const KETONE_NUTRITIONAL_KETOSIS_RANGE_UPPER = 10
const KETONE_LEVEL_HIGH = 4
const KETONE_LEVEL_EMERGENCY = 5

const articlePath = (id: string) => `/discover/content/${id}`

interface Analysis {
  /** A day is successful if its value lies between these two. The two values themselves don't count. */
  successRange: readonly [lower: number, upper: number]
  successfulDays: MessageDescriptor
  noSuccessfulDays: MessageDescriptor
  /** A note that is shown if a value was this high, or higher. */
  highValue?: { from: number; note: MessageDescriptor }
}

/** How the weekly summary shows one biomarker. */
export interface WeekReport {
  title: MessageDescriptor
  icon: keyof typeof ICON_SVGS
  unit: ZeltoIntlMessage
  /** The text for the amount of a change: "2 points", "2 lbs". */
  change: MessageDescriptor
  roundsDays: boolean
  roundsAverages: boolean
  isDownGood: boolean
  comparesWithStart: boolean
  /** Above this value, the app tells patients to call 911. So the summary must not praise such a value. */
  emergencyAbove?: number
  /** Below this value, glucose is dangerously low. The summary must not praise that either. */
  emergencyBelow?: number
  /** Counts the successful days. Undefined for weight, because no weight makes a single day successful. */
  analysis?: Analysis
  article: { label: MessageDescriptor; path: string }
  /** The name of the readings in English texts that aren't translated. */
  kindOfData: string
  testIDs: { report?: string; statement?: string; noData?: string }
}

/** Whether a value was dangerously high or low. A missing value wasn't, and 0 stands for a missing one, too. */
export const isEmergency = (
  { emergencyAbove = Infinity, emergencyBelow = 0 }: WeekReport,
  value: number | null | undefined,
) => !!value && (value > emergencyAbove || value < emergencyBelow)

/**
 * Returns the value of a day as it is shown, and as it counts: 0.43 is 0.4. Not for `isEmergency`: 5.04 is an emergency, and 5
 * isn't.
 */
export const roundDay = ({ roundsDays }: WeekReport, value: number | null) =>
  value && (roundsDays ? Math.round(value) : roundToTenth(value))

export const GLUCOSE_REPORT: WeekReport = {
  title: messages.fastingGlucose,
  icon: 'icon-glucose',
  unit: 'mg/dL',
  change: messages.changeInPoints,
  roundsDays: true,
  roundsAverages: true,
  isDownGood: true,
  comparesWithStart: true,
  emergencyBelow: FASTING_GLUCOSE_NONDIABETIC_RANGE_LOWER,
  analysis: {
    successRange: [FASTING_GLUCOSE_NONDIABETIC_RANGE_LOWER, FASTING_GLUCOSE_NONDIABETIC_RANGE_UPPER],
    successfulDays: messages.daysBelowThreshold,
    noSuccessfulDays: messages.noDaysBelowThreshold,
  },
  article: {
    label: messages.learnFastingGlucoseFactors,
    path: articlePath('dce3abf1-c1ba-4874-805c-5d0f4bb9e86a'),
  },
  kindOfData: 'fasting glucose',
  testIDs: { statement: 'glucose-successful-days' },
}

export const KETONE_REPORT: WeekReport = {
  title: messages.ketones,
  icon: 'icon-ketones',
  unit: messages['mmol/L'],
  change: messages.changeInPoints,
  roundsDays: false,
  roundsAverages: false,
  isDownGood: false,
  comparesWithStart: false,
  emergencyAbove: KETONE_LEVEL_EMERGENCY,
  analysis: {
    successRange: [KETONE_NUTRITIONAL_KETOSIS_RANGE_LOWER, KETONE_NUTRITIONAL_KETOSIS_RANGE_UPPER],
    successfulDays: messages.daysInKetosis,
    noSuccessfulDays: messages.noDaysInKetosis,
    highValue: { from: KETONE_LEVEL_HIGH, note: messages.highKetonesNote },
  },
  article: {
    label: messages.learnKetoneFactors,
    path: articlePath('5b0d1648-ac20-4349-9c71-c97d655c9d2d'),
  },
  kindOfData: 'ketone',
  testIDs: { statement: 'successful-day-statement', noData: 'no-ketone-message' },
}

export const WEIGHT_REPORT: WeekReport = {
  title: messages.weight,
  icon: 'icon-weight',
  unit: messages.lbs,
  change: messages.changeInLbs,
  roundsDays: true,
  roundsAverages: false,
  isDownGood: true,
  comparesWithStart: true,
  article: {
    label: messages.learnWeightFactors,
    path: articlePath('cda6f3e1-6cae-452d-87ce-e43596231bc9'),
  },
  kindOfData: 'weight',
  testIDs: { report: 'weight-report' },
}
