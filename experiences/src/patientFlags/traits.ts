// Traits tell staff how to care for a patient. The back end stores each as a flag whose `code.text` is the trait's name.

import { containsText } from '@zelto/utils/texts'
import { type PatientFlag } from '@zelto/wire/staffPatient'

/**
 * The traits that staff can add, in the order in which they are offered. "Rovivi" is this programme's word for health, as in
 * "Mental Rovivi".
 */
export const TRAITS = [
  'Na+ Restriction',
  'Logging Challenges',
  'Tech Challenges',
  'Quick Food Options',
  'Prefers Eating Out',
  'Frequent Lapses',
  'Frequent Travel',
  'Poor Communication',
  'Low Rovivi Literacy',
  'Poor Social Support',
  'Budget Conscious',
  'Night Shift Work',
  'Multiple Shift Work',
  'Pescatarian',
  'Vegetarian',
  'Vegan',
  'Dairy-Free',
  'Gluten-Free',
  'Halal',
  'Kosher',
  'Time Restricted Eating',
  'Medically Complex',
  'Mental Rovivi',
  'Disordered Eating',
  'Road Warrior',
  'Optimizer',
  'Med Non-Compliance',
  'High Touch',
  'Carb Tolerance',
  'Exercise',
  'CGM',
  'Insulin Pump',
]

/**
 * Flags that the programme itself sets. Staff neither see nor change them among the traits. "DMOC" and "BMOC" stand for
 * medications of concern.
 */
const PROGRAMME_FLAGS = ['DMOC', 'BMOC', 'In Release', 'Released']

/** Returns the flags that are traits which the patient has now. A removed trait stays stored as an inactive flag. */
export const activeTraits = (flags: PatientFlag[] | null | undefined) =>
  (flags ?? []).filter(
    ({ status, code }) =>
      status?.toLowerCase() === 'active' && code?.text && !PROGRAMME_FLAGS.includes(code.text),
  )

/** Returns the names of the traits that the patient doesn't have yet and that contain the typed text. */
export const addableTraits = (patientTraits: PatientFlag[], typedText: string) =>
  TRAITS.filter(
    trait => !patientTraits.some(({ code }) => code.text === trait) && containsText(trait, typedText),
  )
