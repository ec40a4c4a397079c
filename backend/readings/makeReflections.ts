import { messages } from '@zelto/translations/messages'
import type { Say } from '../language'
import { guidance, lowGlucoseGuidance, lowGlucoseTreatment, textOf } from './guidance'
import type { LowGlucoseLevel } from './lowGlucose'

/** A question about a reading, such as "Do you have any symptoms?", and the response to each answer. */
interface Reflection {
  biomarker: 'glucose' | 'bloodPressure'
  question: string
  /** The app chooses the look of the response by its key. */
  yes: [key: string, content: string]
  no: [key: string, content: string]
}

const bloodPressureQuestion = (say: Say) => say('Do you have any symptoms?', '¿Tiene algún síntoma?')

/** People with symptoms are told first of all to seek emergency care. Others are told when to do so. */
const highBloodPressure = (say: Say): Reflection => ({
  biomarker: 'bloodPressure',
  question: bloodPressureQuestion(say),
  yes: [
    'static_response_high_blood_pressure_reflection_symptoms',
    say(
      'Seek emergency care or call 911 now.\nBlood pressure this high with symptoms can be dangerous, above all with chest pain, trouble breathing, back pain, numbness, weakness, changes to your vision or trouble speaking. Zelto is not able to help if this is an emergency. You can notify your care team after you seek emergency care.',
      'Busque atención de emergencia o llame al 911 ahora.\nUna presión arterial tan alta con síntomas puede ser peligrosa, sobre todo si tiene dolor en el pecho, dificultad para respirar, dolor de espalda, entumecimiento, debilidad, cambios en la visión o dificultad para hablar. Zelto no puede ayudarle en una emergencia. Puede avisar a su equipo de atención después de buscar atención de emergencia.',
    ),
  ],
  no: [
    'static_response_high_blood_pressure_reflection_no_symptoms',
    say(
      'Please contact your care team about this reading today. If you get symptoms, such as chest pain, trouble breathing, numbness, weakness, changes to your vision or trouble speaking, seek emergency care or call 911.',
      'Comuníquese hoy con su equipo de atención para hablar de esta lectura. Si empieza a sentir síntomas, como dolor en el pecho, dificultad para respirar, entumecimiento, debilidad, cambios en la visión o dificultad para hablar, busque atención de emergencia o llame al 911.',
    ),
  ],
})

const lowBloodPressure = (say: Say): Reflection => ({
  biomarker: 'bloodPressure',
  question: bloodPressureQuestion(say),
  yes: [
    'static_response_low_blood_pressure_reflection_symptoms',
    say(
      'Sit or lie down. If you have fainted, feel confused, or have chest pain or trouble breathing, seek emergency care or call 911 now. Zelto is not able to help if this is an emergency. Otherwise, please contact your care team about this reading and your symptoms today.',
      'Siéntese o acuéstese. Si se ha desmayado o tiene confusión, dolor en el pecho o dificultad para respirar, busque atención de emergencia o llame al 911 ahora. Zelto no puede ayudarle en una emergencia. Si no es así, comuníquese hoy con su equipo de atención para hablar de esta lectura y de sus síntomas.',
    ),
  ],
  no: [
    'static_response_low_blood_pressure_reflection_no_symptoms',
    say(
      'Please contact your care team about this reading.',
      'Comuníquese con su equipo de atención para hablar de esta lectura.',
    ),
  ],
})

/** The response to people without symptoms. */
const withoutSymptoms = (say: Say): Record<LowGlucoseLevel, string> => ({
  treatNow: lowGlucoseTreatment(say),
  askWithMedicineOfConcern: guidance(
    say,
    [messages.dmoc70To90NoSymptomsPrompt, messages.dmoc70To90NoSymptomsSuggestion1],
    [],
  ),
  askWithoutMedicineOfConcern: guidance(
    say,
    [messages.nonDMOCUnder70NoSymptomsPrompt, messages.whenThisHappens],
    [messages.nonDMOCUnder70NoSymptomsSuggestion1, messages.nonDMOCUnder70NoSymptomsSuggestion2],
  ),
})

const lowGlucoseReflection = (say: Say, level: LowGlucoseLevel): Reflection => {
  // "dmoc" stands for "diabetes medicine of concern".
  const key = `static_response_hypoglycemia_reflection_${level === 'askWithoutMedicineOfConcern' ? 'non_dmoc' : 'dmoc'}`
  return {
    biomarker: 'glucose',
    question: textOf(say, messages.lowGlucosePrompt),
    yes: [`${key}_symptoms`, lowGlucoseGuidance(say)],
    no: [key, withoutSymptoms(say)[level]],
  }
}

/** The names that the API has for the questions. */
export type Theme =
  | 'reflection_hypoglycemia'
  | 'reflection_high_blood_pressure'
  | 'reflection_low_blood_pressure'

/** All reflections. `level` is that of the glucose. If it isn't known, the response is the one that is safe for everybody. */
export const makeReflections = (
  say: Say,
  level: LowGlucoseLevel = 'treatNow',
): Record<Theme, Reflection> => ({
  reflection_hypoglycemia: lowGlucoseReflection(say, level),
  reflection_high_blood_pressure: highBloodPressure(say),
  reflection_low_blood_pressure: lowBloodPressure(say),
})
