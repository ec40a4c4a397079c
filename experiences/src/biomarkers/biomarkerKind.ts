/** The names of each kind of biomarker in the back end. Actions, tasks, care plans and readings use different ones. */
const ALIASES = {
  glucose: [
    'glucose',
    'Glucose',
    'fasting blood glucose',
    'pre-meal glucose',
    'post-meal glucose',
    'glucose_measurement',
  ],
  ketone: ['ketone', 'Ketones', 'Ketone-Measure', 'ketone_measurement'],
  weight: ['weight', 'Weight', 'weight_measurement'],
  'blood pressure': ['blood pressure', 'BloodPressure', 'blood_pressure', 'blood_pressure_measurement'],
  symptom: ['symptom', 'symptoms', 'Symptoms'],
} as const

/** The kinds of biomarkers that patients log. "symptom" stands for the daily log of how they feel. */
export type Biomarker = keyof typeof ALIASES

/** A kind of biomarker, or an empty text for an unknown name. */
export type BiomarkerKind = Biomarker | ''

const KINDS = new Map<string, Biomarker>(
  Object.entries(ALIASES).flatMap(([kind, names]) => names.map(name => [name, kind as Biomarker] as const)),
)

/** Returns the kind of biomarker that has this name in the back end, or an empty text if none has. */
export const getNormalizedBiomarker = (alias: string): BiomarkerKind => KINDS.get(alias) ?? ''
