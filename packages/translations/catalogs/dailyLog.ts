/*
 * Supplies the wording of a daily check-in where a person rates mood, cravings, hunger and energy
 * and reports symptoms. Further texts offer troubleshooting questions or a talk with the coach
 * about a symptom, and ask for optional details. Two messages state limits on the entry: at least
 * one item, and a maximum length for other symptoms.
 */
import { catalog } from '../catalog'

/**
 * The Spanish answers agree in gender with the noun they rate: "Alta", "Media" and "Baja" fit the
 * feminine "Energía", and "Bueno" and "Malo" fit the masculine "Estado de ánimo". Reusing `high`
 * or `good` for another noun can therefore read wrongly in Spanish while the English still looks
 * right. The slot `{MAX_OTHER_SYMPTOMS_LENGTH}` must keep that exact spelling in both languages;
 * with 200 the texts end in "allowed 200" and "permitidos: 200".
 */
export const dailyLog = catalog({
  dailyLog: ['Daily Log', 'Registro diario'],
  symptomsPrompt: [
    "Let us know how you're feeling. Please only share any new or worsening symptoms.",
    'Díganos cómo se siente. Indique solo los síntomas nuevos o que hayan empeorado.',
  ],

  mood: ['Mood', 'Estado de ánimo'],
  great: ['Great', 'Excelente'],
  good: ['Good', 'Bueno'],
  okay: ['Okay', 'Regular'],
  bad: ['Bad', 'Malo'],
  cravings: ['Cravings', 'Antojos'],
  hunger: ['Hunger', 'Hambre'],
  sometimes: ['Sometimes', 'A veces'],
  often: ['Often', 'A menudo'],
  always: ['Always', 'Siempre'],
  energy: ['Energy', 'Energía'],
  high: ['High', 'Alta'],
  medium: ['Medium', 'Media'],
  low: ['Low', 'Baja'],
  veryLow: ['Very Low', 'Muy baja'],

  symptoms: ['Symptoms', 'Síntomas'],
  headache: ['Headache', 'Dolor de cabeza'],
  symptomCrampsTwitching: ['Muscle Cramps / Twitching', 'Calambres o espasmos musculares'],
  dizziness: ['Dizziness', 'Mareos'],
  fatigue: ['Fatigue', 'Cansancio'],
  constipation: ['Constipation', 'Estreñimiento'],
  diarrhea: ['Diarrhea', 'Diarrea'],
  nausea: ['Nausea', 'Náuseas'],
  vomiting: ['Vomiting', 'Vómitos'],
  symptomFainting: ['Fainting / Passing Out', 'Desmayo o pérdida del conocimiento'],
  heartPalpitations: ['Heart Palpitations', 'Palpitaciones'],

  symptomsTroubleshootingQuestion: [
    'Would you like more information about your symptom?',
    '¿Desea más información sobre su síntoma?',
  ],
  symptomsTroubleshootingPrompt: [
    "We'll ask you a series of troubleshooting questions to help you understand your symptom",
    'Le haremos una serie de preguntas para ayudarle a entender su síntoma',
  ],
  symptomsCoachQuestion: [
    'Would you like to discuss this with your coach?',
    '¿Desea hablar de esto con su coach?',
  ],
  additionalDetailsPrompt: [
    'Share more details with your coach (optional)',
    'Dé más detalles a su coach (opcional)',
  ],
  additionalDetailsExcludeInfo: [
    "Note: There's no need to enter ketone and glucose values here.",
    'Nota: No es necesario ingresar aquí los valores de cetonas ni de glucosa.',
  ],
  otherSymptomsMaxLengthError: [
    'Max characters allowed {MAX_OTHER_SYMPTOMS_LENGTH}',
    'Máximo de caracteres permitidos: {MAX_OTHER_SYMPTOMS_LENGTH}',
  ],
  symptomsAtLeastOnePrompt: ['Please log at least one item.', 'Registre al menos un dato.'],
})
