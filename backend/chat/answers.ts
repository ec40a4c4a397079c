import type { BilingualText } from '../language'
import {
  DELICATE_SECOND_LINES,
  delicateAnswersTo,
  isAboutReading,
  isDelicate,
  SYMPTOM_ANSWERS,
} from './delicateAnswers'

// What the simulated coach answers. `{text}` stands for what the person has written. No answer gives medical advice.

const ANSWERS: BilingualText[] = [
  [
    'Thank you for telling me: “{text}”. I have made a note, so that we can come back to it.',
    'Gracias por contármelo: “{text}”. Lo he anotado para que podamos volver a hablar de ello.',
  ],
  [
    '“{text}” is good to know. Could you tell me a little more about it?',
    'Es bueno saberlo: “{text}”. ¿Podría contarme un poco más?',
  ],
  [
    'I have read “{text}”. What would help you most right now?',
    'He leído “{text}”. ¿Qué le ayudaría más en este momento?',
  ],
  [
    'I’m glad that you brought this up: “{text}”. Would you like to talk about it some more?',
    'Me alegra que lo mencione: “{text}”. ¿Le gustaría hablar un poco más de esto?',
  ],
  [
    'Thank you for thinking of me: “{text}”. What has helped you with that so far?',
    'Gracias por pensar en mí: “{text}”. ¿Qué le ha ayudado con eso hasta ahora?',
  ],
  [
    'Got it: “{text}”. Has this been on your mind for a while?',
    'Entendido: “{text}”. ¿Lleva un tiempo pensando en esto?',
  ],
  [
    'Thank you for being so open. “{text}” helps me to understand how things are going.',
    'Gracias por su confianza. “{text}” me ayuda a entender cómo van las cosas.',
  ],
  [
    'I just saw “{text}”. How do you feel about it today?',
    'Acabo de ver “{text}”. ¿Cómo se siente hoy al respecto?',
  ],
  [
    '“{text}”: I’ll keep an eye on that with you. Will you tell me how it goes on?',
    '“{text}”: estaré pendiente de eso con usted. ¿Me contará cómo sigue?',
  ],
  [
    'You wrote “{text}”. Is there one thing about it that we could make easier for you?',
    'Usted escribió “{text}”. ¿Hay algo en lo que podamos facilitarle las cosas?',
  ],
  [
    'Thanks for keeping me up to date: “{text}”. Please write whenever something comes up.',
    'Gracias por mantenerme al tanto: “{text}”. Escríbame siempre que surja algo.',
  ],
  [
    'I want to be sure that I understand “{text}”. What does it look like on a normal day?',
    'Quiero entender bien “{text}”. ¿Cómo es eso en un día normal?',
  ],
  [
    'That’s helpful. I’ll keep “{text}” in mind for our next talk.',
    'Eso ayuda. Tendré presente “{text}” para nuestra próxima conversación.',
  ],
  [
    '“{text}”. I hear you. What would be a good first step for you?',
    '“{text}”. Le escucho. ¿Cuál sería para usted un buen primer paso?',
  ],
]

/** Answers to questions. None of them promises an answer that would never come. */
const QUESTION_ANSWERS: BilingualText[] = [
  [
    'Good question: “{text}” What have you tried or read about it so far?',
    'Buena pregunta: “{text}” ¿Qué ha probado o leído sobre esto hasta ahora?',
  ],
  [
    'You asked “{text}” What made you think of it today?',
    'Usted preguntó: “{text}” ¿Qué le hizo pensar en ello hoy?',
  ],
  [
    '“{text}” I’d like to give you a proper answer. Could you tell me a little more?',
    '“{text}” Quiero darle una buena respuesta. ¿Podría contarme un poco más?',
  ],
  [
    'Thank you for asking: “{text}” You may find something about it in Discover, too.',
    'Gracias por preguntar: “{text}” Quizá también encuentre algo al respecto en Descubrir.',
  ],
]

/** For a message that matches, the assistant searches for recipes before the coach answers. */
export const SEARCH = /\b(recipes?|eat|recetas?|comer)\b/i

/** Answers that fit the subject of a message. They are used before the general ones. */
const SUBJECT_ANSWERS: [subject: RegExp, answer: BilingualText][] = [
  [
    /glucose|blood sugar|ketone|glucosa|azúcar|cetona/i,
    [
      'Thank you for telling me. What would you like to know about your readings?',
      'Gracias por contármelo. ¿Qué le gustaría saber sobre sus lecturas?',
    ],
  ],
  [
    /sleep|slept|dorm|duerm|sueño/i,
    [
      'Sleep makes such a difference. What do your evenings usually look like? Perhaps we’ll find one small thing to change.',
      'Dormir bien cambia mucho las cosas. ¿Cómo suelen ser sus noches? Quizá encontremos un pequeño cambio que ayude.',
    ],
  ],
  [
    /tired|stress|cansad|estrés/i,
    [
      'Thank you for telling me how you are doing. What would make today a little easier?',
      'Gracias por contarme cómo está. ¿Qué haría que hoy fuera un poco más fácil?',
    ],
  ],
  [
    SEARCH,
    [
      'I hope that these ideas are a start. What would help you most with your meals right now?',
      'Espero que estas ideas le sirvan para empezar. ¿Qué le ayudaría más con sus comidas en este momento?',
    ],
  ],
]

/** Further subjects, for messages that aren't questions. */
const NEWS_ANSWERS: typeof SUBJECT_ANSWERS = [
  [
    /breakfast|lunch|dinner|desayun|almuerz|almorc|\bcen[aé](?!\p{L})/iu,
    [
      'Thank you for telling me about your meal. Did you enjoy it?',
      'Gracias por contarme sobre su comida. ¿La disfrutó?',
    ],
  ],
  [
    /walk|exercis|gym|swim|camin|ejercicio|gimnasio|nad(ar|é)/i,
    [
      'It’s great to hear that you are moving. How did you feel afterwards?',
      'Qué gusto saber que se mantiene en movimiento. ¿Cómo se sintió después?',
    ],
  ],
  [
    /\b(thanks|thank you|gracias)\b/i,
    ['You’re very welcome. I’m always glad to hear from you.', 'De nada. Siempre me alegra saber de usted.'],
  ],
  [
    /^\s*(hello|hi|hey|good (morning|afternoon|evening)|hola|buen[oa]s)\b/i,
    [
      'Hello! It’s good to hear from you. How has your day been?',
      '¡Hola! Qué gusto saber de usted. ¿Cómo ha ido su día?',
    ],
  ],
]

export const PICTURE_ANSWERS: BilingualText[] = [
  ['Thank you for the picture! I can see it well.', '¡Gracias por la foto! La veo muy bien.'],
  [
    'Thanks for sharing this photo. It helps me to see what your days are like.',
    'Gracias por compartir esta foto. Me ayuda a ver cómo son sus días.',
  ],
  [
    'A picture says a lot. Thank you! Is there anything about it that you’d like to talk about?',
    'Una foto dice mucho. ¡Gracias! ¿Hay algo de ella que le gustaría comentar?',
  ],
  [
    'Thank you, your photo has arrived. I’ll look at it together with your log.',
    'Gracias, su foto ha llegado. La veré junto con su registro.',
  ],
]

export const FOOD_LOG_ANSWERS: BilingualText[] = [
  ['Thank you! “{text}” is in your food log now.', '¡Gracias! “{text}” ya está en su registro de comidas.'],
  [
    'Got it: I see “{text}” in your food log. Did you enjoy it?',
    'Recibido: veo “{text}” en su registro de comidas. ¿Le gustó?',
  ],
]

export const SKIPPED_ANSWERS: BilingualText[] = [
  [
    'No problem. You can add a meal whenever you like: just write “log” here.',
    'No hay problema. Puede añadir una comida cuando quiera: escriba aquí “registrar”.',
  ],
]

export const SECOND_LINES: BilingualText[] = [
  [
    'One more thing: what would you like us to look at together this week?',
    'Una cosa más: ¿qué le gustaría que viéramos juntos esta semana?',
  ],
  ['By the way, the rest of the team says hello.', 'Por cierto, el resto del equipo le manda saludos.'],
  ['Take your time with your answer. I’ll see it here.', 'Tómese su tiempo para responder. Lo veré aquí.'],
  ['If you think of anything else, just add it here.', 'Si se le ocurre algo más, escríbalo aquí.'],
  [
    'I have set myself a reminder, so that we come back to this.',
    'Me he puesto un recordatorio para que volvamos a este tema.',
  ],
  [
    'And thank you for staying in touch. It makes a difference.',
    'Y gracias por mantenerse en contacto. Eso marca la diferencia.',
  ],
]

/** The texts of which the coach adds one a while after the answer. */
export const secondLinesTo = (text: string) => (isDelicate(text) ? DELICATE_SECOND_LINES : SECOND_LINES)

/** The texts that answer a message, the best one first. `hasClinician` says whether a clinician can answer questions of medication. */
export const answersTo = (text: string, hasClinician: boolean): BilingualText[] => {
  const delicateAnswers = delicateAnswersTo(text, hasClinician)
  if (delicateAnswers) return delicateAnswers
  const isQuestion = text.includes('?')
  const subjects = isQuestion ? SUBJECT_ANSWERS : [...SUBJECT_ANSWERS, ...NEWS_ANSWERS]
  return [
    ...subjects.filter(([subject]) => subject.test(text)).map(([, answer]) => answer),
    ...(isQuestion ? QUESTION_ANSWERS : ANSWERS),
  ]
}

/** Applicants have no clinician yet. They can't log readings either, so a message about one counts as one about symptoms. */
export const answersToApplicant = (text: string) =>
  isAboutReading(text) ? SYMPTOM_ANSWERS : answersTo(text, false)
