import type {
  StructuredChatAction,
  StructuredChatCard,
  StructuredChatElement,
} from '@zelto/wire/structuredChat'
import type { Say } from '../language'
import { samplePicture } from '../server/pictures'

/** A step of a conversation: what the bot says, and where the person's reply leads. */
export interface Step {
  /** Texts and cards. */
  says: (string | StructuredChatCard)[]
  /** Messages that the bot sends a little later. The app gets them when it loads the conversation again. */
  saysLater?: (string | StructuredChatCard)[]
  /** The quick replies, each with the step that it leads to. */
  replies?: Record<string, string>
  /** The step after a card, unless the card's `data` names one. */
  next?: string
}

/** A prepared conversation about one problem. */
export interface Flow {
  code: string
  name: string
  /** The first one is "start". */
  steps: Partial<Record<string, Step>>
}

/** The addresses of pictures in cards begin like this. The app loads them from the website that it's connected to instead. */
const PRODUCTION_WEBSITE = 'https://my.zelto.example'

const text = (text: string, look: Partial<StructuredChatElement> = {}): StructuredChatElement => ({
  type: 'TextBlock',
  text,
  ...look,
})

/** A thumb that is up or down. A press on it answers, and leads to a step. */
const thumb = (name: string, title: string, step: string): StructuredChatElement => ({
  type: 'Column',
  items: [{ type: 'Icon', name }, text(title, { size: 'small' })],
  selectAction: { type: 'Action.Submit', data: { step } },
})

const toCareTeam = (say: Say): StructuredChatAction => ({
  type: 'Action.SubmitOpenUrl',
  title: say('Write to my care team', 'Escribir a mi equipo de atención'),
  url: '/chat',
})

/** Where all flows can end. */
const endings = (say: Say): Flow['steps'] => ({
  solved: {
    says: [
      say(
        'I’m glad to hear that! You can start a new session at any time.',
        '¡Me alegra saberlo! Puede iniciar una nueva conversación en cualquier momento.',
      ),
    ],
  },
  'care team': {
    says: [
      say('Your care team can take it from here.', 'Su equipo de atención puede continuar desde aquí.'),
      {
        body: [
          text(
            say(
              'They’ll see that you come from here, so you don’t have to start over.',
              'Verán que viene de aquí, así que no tendrá que empezar de nuevo.',
            ),
          ),
        ],
        actions: [toCareTeam(say)],
      },
    ],
    next: 'handed over',
  },
  'handed over': {
    says: [
      say(
        'I have let your care team know. They usually answer within one business day.',
        'He avisado a su equipo de atención. Normalmente responde en un día hábil.',
      ),
    ],
  },
})

/** Asks whether what was said before has helped. */
const didItHelp = (say: Say): Step['replies'] => ({
  [say('Yes, it works now', 'Sí, ya funciona')]: 'solved',
  [say('No, not yet', 'No, todavía no')]: 'care team',
})

const meterSync = (say: Say, meterGuide: string): Flow => ({
  code: 'meter_sync',
  name: say('My meter doesn’t sync', 'Mi medidor no se sincroniza'),
  steps: {
    ...endings(say),
    start: {
      says: [
        say(
          'Let’s connect your meter and your phone again.',
          'Vamos a conectar de nuevo su medidor y su teléfono.',
        ),
        say(
          'Is Bluetooth turned on in the settings of your phone?',
          '¿Está activado el Bluetooth en los ajustes de su teléfono?',
        ),
      ],
      replies: {
        [say('Yes, it is on', 'Sí, está activado')]: 'meter',
        [say('I don’t know', 'No lo sé')]: 'bluetooth',
      },
    },
    bluetooth: {
      says: [
        say(
          'Open the settings of your phone, choose Bluetooth and turn it on. I’ll wait here.',
          'Abra los ajustes de su teléfono, elija Bluetooth y actívelo. Aquí le espero.',
        ),
      ],
      replies: { [say('It is on now', 'Ya está activado')]: 'meter' },
    },
    meter: {
      says: [
        say(
          'Good. Now put the meter next to your phone and turn it on.',
          'Bien. Ahora ponga el medidor junto a su teléfono y enciéndalo.',
        ),
      ],
      saysLater: [
        {
          body: [
            text(say('Is your meter on?', '¿Está encendido su medidor?'), {
              size: 'large',
              weight: 'bolder',
              horizontalAlignment: 'center',
            }),
            { type: 'Image', url: PRODUCTION_WEBSITE + samplePicture('meter') },
            text(
              say(
                'Its screen shows a drop, as in the picture.',
                'Su pantalla muestra una gota, como en la imagen.',
              ),
              { weight: 'lighter' },
            ),
            {
              type: 'ColumnSet',
              columns: [
                thumb('thumbsUp', say('Yes', 'Sí'), 'syncing'),
                thumb('thumbsDown', say('No', 'No'), 'note'),
              ],
            },
            {
              type: 'Container',
              items: [
                text(say('Open the guide to your meter', 'Abrir la guía de su medidor'), {
                  size: 'small',
                  horizontalAlignment: 'center',
                }),
              ],
              selectAction: { type: 'Action.OpenUrl', url: meterGuide },
            },
          ],
        },
      ],
      next: 'note',
    },
    syncing: {
      says: [
        say(
          'Great. Your readings are sent now. That can take a minute.',
          'Perfecto. Sus lecturas se están enviando. Puede tardar un minuto.',
        ),
        say('Do you see them in the app?', '¿Las ve en la aplicación?'),
      ],
      replies: {
        [say('Yes, they are there', 'Sí, ahí están')]: 'solved',
        [say('No, they are missing', 'No, faltan')]: 'note',
      },
    },
    note: {
      says: [
        {
          body: [
            text(say('What does the meter show?', '¿Qué muestra el medidor?'), {
              size: 'medium',
              weight: 'bolder',
            }),
            text(
              say(
                'A few words are enough. Your care team will see them.',
                'Bastan unas pocas palabras. Su equipo de atención las verá.',
              ),
            ),
            { type: 'Input.Text', id: 'note' },
          ],
          actions: [{ type: 'Action.Submit', title: say('Send', 'Enviar'), data: { step: 'care team' } }],
        },
      ],
      next: 'care team',
    },
  },
})

const meterError = (say: Say, meterGuide: string): Flow => ({
  code: 'meter_error',
  name: say('My meter shows an error', 'Mi medidor muestra un error'),
  steps: {
    ...endings(say),
    start: {
      says: [say('What do you see on the screen?', '¿Qué ve en la pantalla?')],
      replies: {
        [say('It stays dark', 'Sigue apagada')]: 'dark',
        [say('It shows a message', 'Muestra un mensaje')]: 'message',
      },
    },
    dark: {
      says: [
        say(
          'Then the batteries may be empty. Please put in new ones and turn the meter on again. Did that help?',
          'Quizá las pilas estén agotadas. Ponga unas nuevas y encienda el medidor otra vez. ¿Le ayudó?',
        ),
      ],
      replies: didItHelp(say),
    },
    message: {
      says: [
        say(
          `Please take the strip out and try again with a new one. The [guide to your meter](${meterGuide}) explains each message. Did that help?`,
          `Saque la tira e inténtelo de nuevo con una nueva. La [guía de su medidor](${meterGuide}) explica cada mensaje. ¿Le ayudó?`,
        ),
      ],
      replies: didItHelp(say),
    },
  },
})

const suppliesLow = (say: Say): Flow => ({
  code: 'supplies_low',
  name: say('I’m running out of strips', 'Se me están acabando las tiras'),
  steps: {
    start: {
      says: [
        say('You can request new ones in the app.', 'Puede solicitar más en la aplicación.'),
        {
          body: [
            text(say('Orders usually arrive within a week.', 'Los pedidos suelen llegar en una semana.')),
          ],
          actions: [
            {
              type: 'Action.SubmitOpenUrl',
              title: say('Request supplies', 'Solicitar suministros'),
              url: '/request_supplies',
            },
          ],
        },
      ],
      next: 'requested',
    },
    requested: {
      says: [
        say(
          'Once you have sent your request, you can follow the order in the app.',
          'Cuando haya enviado su solicitud, podrá seguir el pedido en la aplicación.',
        ),
      ],
    },
  },
})

const suppliesLate = (say: Say): Flow => ({
  code: 'supplies_late',
  name: say('My order hasn’t arrived', 'Mi pedido no ha llegado'),
  steps: {
    ...endings(say),
    start: {
      says: [say('When did you place your order?', '¿Cuándo hizo su pedido?')],
      replies: {
        [say('Less than a week ago', 'Hace menos de una semana')]: 'on its way',
        [say('More than a week ago', 'Hace más de una semana')]: 'care team',
      },
    },
    'on its way': {
      says: [
        say(
          'Then it is probably on its way. Is there anything else about it?',
          'Entonces es probable que esté en camino. ¿Hay algo más sobre el pedido?',
        ),
      ],
      replies: {
        [say('No, thank you', 'No, gracias')]: 'solved',
        [say('Yes, I have a question', 'Sí, tengo una pregunta')]: 'care team',
      },
    },
  },
})

const missingReading = (say: Say): Flow => ({
  code: 'missing_reading',
  name: say('A reading is missing', 'Falta una lectura'),
  steps: {
    ...endings(say),
    start: {
      says: [say('How did you add the reading?', '¿Cómo añadió la lectura?')],
      replies: {
        [say('I typed it in', 'La escribí')]: 'typed',
        [say('With my meter', 'Con mi medidor')]: 'meter',
      },
    },
    typed: {
      says: [
        say(
          'Without internet, readings wait on your phone. Please open Today while you are online, and then look at History again. Did that help?',
          'Sin internet, las lecturas esperan en su teléfono. Abra Hoy con conexión y después vuelva a mirar Historia. ¿Le ayudó?',
        ),
      ],
      replies: didItHelp(say),
    },
    meter: {
      says: [
        say(
          'Please sync your meter once more and then look at History. Did that help?',
          'Sincronice su medidor una vez más y después mire Historia. ¿Le ayudó?',
        ),
      ],
      replies: didItHelp(say),
    },
  },
})

/** The answer to some readings opens it, too. */
const symptoms = (say: Say): Flow => ({
  code: 'symptoms',
  name: say('I don’t feel well', 'No me siento bien'),
  steps: {
    ...endings(say),
    start: {
      says: [
        say(
          'I’m sorry that you don’t feel well. If this could be an emergency, call 911 or go to the nearest emergency room now. I can’t help with that.',
          'Lamento que no se sienta bien. Si puede ser una emergencia, llame al 911 o vaya ahora a la sala de emergencias más cercana. Yo no puedo ayudarle con eso.',
        ),
      ],
      replies: {
        [say('It is an emergency', 'Es una emergencia')]: 'emergency',
        [say('It isn’t an emergency', 'No es una emergencia')]: 'care team',
      },
    },
    emergency: {
      says: [
        say(
          'Please call 911 now. You can tell your care team afterwards.',
          'Llame al 911 ahora. Después puede avisar a su equipo de atención.',
        ),
      ],
    },
  },
})

/** `meterGuide` is the address of the help centre's pages about the meter. */
export const makeTopics = (say: Say, meterGuide: string): { name: string; flows: Flow[] }[] => [
  {
    name: say('Blood meter', 'Medidor de sangre'),
    flows: [meterSync(say, meterGuide), meterError(say, meterGuide)],
  },
  { name: say('Supplies', 'Suministros'), flows: [suppliesLow(say), suppliesLate(say)] },
  { name: say('Readings and symptoms', 'Lecturas y síntomas'), flows: [missingReading(say), symptoms(say)] },
]
