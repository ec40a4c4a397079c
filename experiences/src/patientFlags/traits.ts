import { containsText } from '@zelto/utils/texts'
import { type PatientFlag } from '@zelto/wire/staffPatient'

/** The traits that staff can add, in the order in which they are offered. */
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

/** These say how the programme treats the patient. Nobody changes them here. */
const PROGRAMME_FLAGS = ['DMOC', 'BMOC', 'In Release', 'Released']

export const shownTraits = (flags: PatientFlag[]) =>
  flags.filter(
    ({ status, code }) =>
      status?.toLowerCase() === 'active' && code?.text && !PROGRAMME_FLAGS.includes(code.text),
  )

/** The traits that the patient doesn't have, as far as their names have the text in them. */
export const offeredTraits = (shown: PatientFlag[], text: string) =>
  TRAITS.filter(trait => !shown.some(({ code }) => code.text === trait) && containsText(trait, text))
