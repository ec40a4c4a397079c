import type { BilingualText } from '../language'

// What the simulated coach answers to messages about symptoms, readings and medication. They get no other answers than these.
// Only people who try out the app read them: no patient writes to this back end, and its care team is simulated, too.

/** The coach's first message if somebody has asked in the daily log to talk about their symptoms. */
export const SYMPTOM_QUESTIONS: BilingualText[] = [
  [
    'You would like to talk about your symptoms. If this is urgent, please call 911 right away: I don’t always see messages at once. How are you feeling now?',
    'Quiere hablar de sus síntomas. Si es urgente, llame al 911 de inmediato: no siempre veo los mensajes al momento. ¿Cómo se siente ahora?',
  ],
]

const SYMPTOMS =
  /\b(pain(?!t)|hurt|dizz|shak(y|ing)|sweat(y|ing)|faint|numb(ness)?\b|weak(ness)?\b|blurr|chest(?!nut)|breath(?!taking)|vomit|suicid|kill myself|want to die|dolor|duele|mare[oa]|temblor|tiembl|sudor|sudando|desmay|entumec|debilidad|borros|pecho|respir|vómit|matarme|quiero morir)/i

export const SYMPTOM_ANSWERS: BilingualText[] = [
  [
    'I’m sorry to hear that. If this is urgent, please call 911 right away: I don’t always see messages at once. I have told your care team, too.',
    'Lamento oír eso. Si es urgente, llame al 911 de inmediato: no siempre veo los mensajes al momento. También he avisado a su equipo de atención.',
  ],
]

/** Food with sugar in its name or its description, such as "sugar-free snacks" or "low in sugar". */
const SUGAR_IN_FOOD = / [ei]n (sugar|az[uú]car)\b|\bsugar[- ](free|food|meal|recipe|snack)\w*/gi
const MEASURED_THING =
  /\b(glucose|sugar|az[uú]car|ketones?|blood pressure|glucosa|cetonas?|presi[oó]n|tensi[oó]n)\b/i
const MEASURED_VALUE = /\d|\b(low|high|baj[aoó]s?|alt[ao]s?)(?!\w)/i
/** "Hypo", "hyperglycemia" and similar words. */
const LOW_OR_HIGH_GLUCOSE = /\b(hypos?\b|hyp(o|er)gly|hip(o|er)glu)/i

/** Whether a message is about a reading, such as "My sugar is 60" or "low ketones". */
export const isAboutReading = (text: string) =>
  LOW_OR_HIGH_GLUCOSE.test(text) ||
  (MEASURED_THING.test(text.replace(SUGAR_IN_FOOD, ' ')) && MEASURED_VALUE.test(text))

const READING_ANSWERS: BilingualText[] = [
  [
    'Thank you for telling me. Please add this reading in the app: it says at once what to do about a low or a high one. If you don’t feel well, call 911: I don’t always see messages at once.',
    'Gracias por contármelo. Agregue esta lectura en la aplicación: le dirá de inmediato qué hacer si está baja o alta. Si no se siente bien, llame al 911: no siempre veo los mensajes al momento.',
  ],
]

const MEDICATION = /\b(medic(at|am|ac|in)|meds\b|dos(e|age|is)|insulin|pills?\b|pastilla)/i

const MEDICATION_ANSWERS: BilingualText[] = [
  [
    'Questions about medication go to your clinician, so I have passed yours on. Please keep to your care plan until you hear from them.',
    'Las preguntas sobre medicamentos las responde su médico, así que le he pasado la suya. Siga su plan de atención hasta que le conteste.',
  ],
  [
    'I have added this to your question about medication. Your clinician will write to you; please change nothing before that.',
    'Lo he añadido a su pregunta sobre medicamentos. Su médico le escribirá; por favor, no cambie nada antes.',
  ],
]

/** For people who have no clinician in the programme who could answer. */
const ASK_YOUR_DOCTOR: BilingualText[] = [
  [
    'I can’t advise you on medication. Please ask the doctor who prescribed it, or your pharmacist, and change nothing before that.',
    'No puedo aconsejarle sobre medicamentos. Pregunte al médico que se los recetó o en su farmacia, y no cambie nada antes.',
  ],
]

/** Returns the answers to a message about one of these subjects, or undefined for other messages. */
export const delicateAnswersTo = (text: string, hasClinician: boolean) => {
  if (SYMPTOMS.test(text)) return SYMPTOM_ANSWERS
  if (isAboutReading(text)) return READING_ANSWERS
  if (MEDICATION.test(text)) return hasClinician ? MEDICATION_ANSWERS : ASK_YOUR_DOCTOR
  return undefined
}

export const isDelicate = (text: string) => !!delicateAnswersTo(text, false)

/** What the coach adds a while after such an answer. */
export const DELICATE_SECOND_LINES: BilingualText[] = [
  [
    'Your care team has read your message. Please write here how you are doing now.',
    'Su equipo de atención ha leído su mensaje. Escriba aquí cómo se encuentra ahora.',
  ],
]
