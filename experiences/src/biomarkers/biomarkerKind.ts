/** What each kind is called by biomarker actions, tasks, care plans and readings. */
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

/** What patients measure. The daily log is the kind "symptom". */
export type Biomarker = keyof typeof ALIASES

/** "" stands for a name that isn't known. */
export type BiomarkerKind = Biomarker | ''

const KINDS = new Map<string, Biomarker>(
  Object.entries(ALIASES).flatMap(([kind, names]) => names.map(name => [name, kind as Biomarker] as const)),
)

export const getNormalizedBiomarker = (alias: string): BiomarkerKind => KINDS.get(alias) ?? ''
