/*
 * Builds one sample care plan in the shape of the back end's response, from which the sample chat
 * takes its coach. Small helpers fill in the structure that team members and medications repeat.
 */
import { type CarePlanResponse } from '@zelto/wire/carePlan'

const member = (fullname: string, file: string) => ({
  fullname,
  photo_url: `https://storage.example.com/care-team/${file}.jpg`,
})

/**
 * Gives each medication exactly one current dosage. The dose is a string, such as '200' beside the
 * unit 'milligram'.
 */
const medication = (id: string, drugName: string, dose: string, unit: string, frequency: string) => ({
  id,
  drugName,
  currentDosages: [{ additionalInstructions: '', dose, frequency, unit }],
})

/**
 * `satisfies` checks the object against the response type but keeps the inferred one, so
 * `permanent_coach` is known to be present here.
 */
export const CARE_PLAN = {
  user_care_team: {
    covering_clinician: member('Dr. Aisha Rahman', 'aisha-rahman'),
    covering_coach: null,
    permanent_clinician: member('Dr. Daniel Osei', 'daniel-osei'),
    permanent_coach: member('Maria Lindqvist', 'maria-lindqvist'),
  },
  user_medications: [
    medication('7d0e4b52-3c1f-4c8e-9a55-0f6f0b9d2a11', 'Magnesium', '200', 'milligram', '1 time daily'),
    medication('c2a91f07-85d4-4e0b-b1c3-6e7f4d8a9b22', 'Insulin lispro', '1', 'unit', '6 times daily'),
  ],
  user_nutrition: { carb_target_grams: 34, protein_target_ounces: 24 },
  user_tracking: [
    { formatted_frequency: '3x per week', type: 'blood_pressure' },
    { formatted_frequency: '3x per week', type: 'glucose' },
    { formatted_frequency: '3x per day', type: 'ketone' },
    { formatted_frequency: '3x per day', type: 'symptom' },
  ],
} satisfies CarePlanResponse
