/*
 * Supplies the conversations with which the sample accounts and applicants begin, in the language
 * that the given `say` picks. Each maker binds `say` to `talk` once and then lists its talks from
 * the oldest to the newest, dated by days ago and hour rather than by fixed dates. SAMPLE_TALKS
 * holds the makers themselves and not their results, so nothing is built until a caller passes
 * `say`. Talks for applicants have a function of their own, since their dates shift with a number
 * of days.
 */
import { PATIENT_WEBSITE_HOST } from '@zelto/translations/names'
import type { Say } from '../language'
import { timeDaysAgo } from '../sampleDates'
import { samplePicture } from '../server/pictures'
import type { Message, Talk } from './Conversation'
import { makeFoodLogDialog } from './foodLogDialog'

/**
 * The same address ends the coach's message in both languages, so the guide has to suit readers of
 * either one.
 */
const METER_GUIDE = `https://${PATIENT_WEBSITE_HOST}/discover/content/measure-your-glucose`

/**
 * One message as a tuple, with both texts side by side so that a translation can't be forgotten.
 * The optional fourth element adds what plain text can't express, such as pictures, the data of a
 * dialog or the flag for the permanent coach.
 */
type Line = [from: Message['from'], english: string, spanish: string, more?: Partial<Message>]

/**
 * Takes `say` first and returns a function for single talks, so that a maker needs to pass the
 * language only once. `on(423, 17, …)` gives a talk that starts 423 days ago at hour 17. Only the
 * talk has a time: its messages have none here, and follow each other in the order of the
 * arguments. `more` is spread last, so a field in it would replace `from` or `content` too.
 */
const talk =
  (say: Say) =>
  (daysAgo: number, hour: number, ...lines: Line[]): Talk => ({
    start: timeDaysAgo(daysAgo, hour),
    messages: lines.map(([from, english, spanish, more]) => ({
      from,
      content: say(english, spanish),
      ...more,
    })),
  })

/** The question whether to log a meal, answered with "Skip". */
const skippedFoodLog = (say: Say, question: string): Partial<Message> => {
  // The dialog is newly made for this message, so the change on the next line stays within it.
  const dialog = makeFoodLogDialog(say, question)
  // The first prompt is the choice between adding and skipping. A pressed button is recorded by
  // its label, so these two texts must stay equal to those of the "Skip" option in
  // makeFoodLogDialog, in both languages. The form gets no responses, because skipping leads to no
  // further prompt.
  dialog.prompts[0]!.responses = [{ response_type: 'structured', response_value: say('Skip', 'Omitir') }]
  // This nesting is the one that dialogOf reads. With another one the message would count as
  // having no dialog.
  return { assistantData: { assistant_conversation_dialog: { dialog_data: dialog } } }
}

/**
 * The longest of the sample chats: its 13 talks have 40 messages, which is more than two pages of
 * the 15 that the chat's API returns at a time. The others fit on one page.
 */
const makeReversal = (say: Say) => {
  // Keeps the language for all talks below, so each of them states only its day, its hour and its
  // lines.
  const on = talk(say)
  // Already in the chosen language, unlike the texts in the lines. The talk of 9 days ago
  // therefore passes it as the English and as the Spanish text, and `say` returns the same
  // question either way. It is also the text of the dialog's first prompt, so the message and its
  // dialog can't differ.
  const question = say(
    'Would you like to add your lunch to your food log?',
    '¿Quiere añadir su almuerzo al registro de comidas?',
  )
  // Keep the days descending, and mind that the talks refer to each other. The first week is
  // complete 417 days ago, 7 days after the welcome at 424. The trip announced for "next week" at
  // 340 is over at 332, and the stairs climbed 2 days ago were the goal set at 90. Whoever moves
  // one talk has to move its counterpart. The picture of the lunch is a message of its own with
  // empty content, the same form that a photo sent through the API gets.
  return [
    on(
      424,
      9,
      [
        'coach',
        'Welcome, Jordan! I’m Alex, your health coach. I’ll be with you on every step of your treatment.',
        '¡Le doy la bienvenida, Jordan! Soy Alex, su coach de salud. Le acompañaré en cada paso de su tratamiento.',
      ],
      [
        'person',
        'Hi Alex! I’m a little nervous, but I want to start.',
        '¡Hola, Alex! Tengo un poco de nervios, pero quiero empezar.',
      ],
      [
        'coach',
        'Many people feel like that on the first day. We’ll take it one step at a time. Do you have your meter and your scale already?',
        'Muchas personas se sienten así el primer día. Iremos paso a paso. ¿Ya tiene su medidor y su báscula?',
      ],
    ),
    on(
      423,
      17,
      ['person', 'They came today. How do I set up the meter?', 'Llegaron hoy. ¿Cómo configuro el medidor?'],
      [
        'coach',
        `Here is a short film that shows it: ${METER_GUIDE}`,
        `Aquí tiene un video corto que lo muestra: ${METER_GUIDE}`,
      ],
      [
        'person',
        'That was easy. My first reading is in the app.',
        'Fue fácil. Mi primera lectura ya está en la aplicación.',
      ],
    ),
    on(
      417,
      10,
      ['assistant', 'Your first week is complete. Well done!', 'Ha completado su primera semana. ¡Muy bien!'],
      [
        'coach',
        'A whole week, Jordan! Which part was the hardest for you?',
        '¡Una semana entera, Jordan! ¿Qué parte le costó más?',
      ],
      ['person', 'Breakfast. I miss my cereal.', 'El desayuno. Extraño mi cereal.'],
      [
        'coach',
        'I hear that a lot. In Discover you’ll find breakfasts that other members like. Tell me which one you tried!',
        'Me lo dicen mucho. En Descubrir encontrará desayunos que les gustan a otros participantes. ¡Cuénteme cuál probó!',
      ],
    ),
    on(
      395,
      8,
      [
        'person',
        'Good morning! The egg muffins are a hit. Even my grandchildren eat them.',
        '¡Buenos días! Los muffins de huevo son un éxito. Hasta mis nietos se los comen.',
      ],
      ['coach', 'Then you have a family recipe now.', 'Entonces ya tiene una receta de familia.'],
      [
        'person',
        'I’ll send you a picture when I make them again.',
        'Le mandaré una foto cuando los vuelva a preparar.',
      ],
    ),
    on(
      340,
      15,
      [
        'person',
        'I’m traveling next week. What should I pack?',
        'Viajo la semana que viene. ¿Qué debo llevar?',
      ],
      [
        'coach',
        'Your meter, enough strips for each day, and your care plan in the app. Your readings are kept without internet, too, and are sent later.',
        'Su medidor, tiras suficientes para cada día y su plan de atención en la aplicación. Sus lecturas se guardan también sin internet y se envían después.',
      ],
      ['person', 'Perfect, thank you.', 'Perfecto, gracias.'],
    ),
    on(
      332,
      19,
      ['coach', 'Welcome back! How was your trip?', '¡Qué bueno que ya regresó! ¿Cómo le fue en el viaje?'],
      [
        'person',
        'Wonderful. I walked more than in the whole last month.',
        'De maravilla. Caminé más que en todo el mes pasado.',
      ],
      ['coach', 'That sounds like a good holiday.', 'Parece que fueron unas buenas vacaciones.'],
    ),
    on(
      250,
      11,
      [
        'coach',
        'Your clinician has gone through your latest lab results. Your A1c has come down to 6.6.',
        'Su médico ha revisado sus últimos análisis. Su A1c bajó a 6.6.',
      ],
      ['person', 'That’s good news!', '¡Qué buena noticia!'],
    ),
    on(
      180,
      18,
      [
        'person',
        'It was a hard week. There was a birthday on every other day, and pizza at each of them.',
        'Fue una semana difícil. Hubo un cumpleaños cada dos días, y pizza en todos.',
      ],
      [
        'coach',
        'Thank you for telling me. Weeks like that are a part of it. What is one thing that went well?',
        'Gracias por contármelo. Semanas así también son parte del camino. ¿Qué fue algo que salió bien?',
      ],
      [
        'person',
        'I went on measuring, even when I didn’t want to see the number.',
        'Seguí midiéndome, aunque no quisiera ver el número.',
      ],
      [
        'coach',
        'That takes courage. And it helps us to help you.',
        'Eso requiere valor. Y nos ayuda a ayudarle.',
      ],
    ),
    on(
      90,
      9,
      [
        'coach',
        'Would you like to set a new goal for the next months?',
        '¿Le gustaría fijar una nueva meta para los próximos meses?',
      ],
      [
        'person',
        'Yes! I want to walk up the stairs with my grandchildren.',
        '¡Sí! Quiero subir las escaleras con mis nietos.',
      ],
      ['coach', 'I love it. I have written it down.', 'Me encanta. Ya lo anoté.'],
    ),
    on(
      11,
      16,
      ['person', 'My strips are running low.', 'Se me están acabando las tiras.'],
      [
        'coach',
        'You can order new ones under Supplies. They usually arrive within a week.',
        'Puede pedir más en Suministros. Normalmente llegan en una semana.',
      ],
      ['person', 'Ordered!', '¡Pedidas!'],
    ),
    on(9, 13, ['assistant', question, question, skippedFoodLog(say, question)], ['person', 'Skip', 'Omitir']),
    on(
      6,
      13,
      ['person', '', '', { pictures: [samplePicture('lunch')] }],
      ['person', 'Today’s lunch. I made it myself!', 'El almuerzo de hoy. ¡Lo preparé yo!'],
      [
        'coach',
        'That looks delicious, and so colorful. Thank you for sharing it!',
        '¡Se ve delicioso y con mucho color! Gracias por compartirlo.',
      ],
    ),
    on(
      2,
      10,
      [
        'person',
        'I took the stairs with the little ones yesterday. All three floors!',
        'Ayer subí las escaleras con los pequeños. ¡Los tres pisos!',
      ],
      ['coach', 'Jordan! That was your goal.', '¡Jordan! Esa era su meta.'],
      [
        'person',
        'I know. I had to sit down afterwards, but I was smiling.',
        'Lo sé. Después tuve que sentarme, pero con una sonrisa.',
      ],
      [
        'coach',
        'What a moment. Shall we think about your next goal this week?',
        'Qué momento. ¿Pensamos esta semana en su próxima meta?',
      ],
    ),
  ]
}

/**
 * Two talks with six messages of plain text, without pictures, dialogs or flags, so no line needs
 * a fourth element.
 */
const makeDiabetes = (say: Say) => {
  const on = talk(say)
  return [
    on(
      119,
      9,
      [
        'coach',
        'Hi Casey, I’m Alex, your health coach. Write to me here whenever you have a question.',
        'Hola, Casey. Soy Alex, su coach de salud. Escríbame aquí siempre que tenga una pregunta.',
      ],
      ['person', 'Hi Alex, nice to meet you.', 'Hola, Alex, mucho gusto.'],
    ),
    on(
      13,
      18,
      [
        'person',
        'My new meter doesn’t sync. Is there something that I can try?',
        'Mi medidor nuevo no se sincroniza. ¿Hay algo que pueda probar?',
      ],
      [
        'coach',
        'Is Bluetooth turned on in the settings of your phone? If it still doesn’t sync then, write to me.',
        '¿Está activado el Bluetooth en los ajustes de su teléfono? Si después sigue sin sincronizarse, escríbame.',
      ],
      ['person', 'Bluetooth was off. It works now!', 'El Bluetooth estaba apagado. ¡Ya funciona!'],
      ['coach', 'Great, I can see your first readings.', 'Perfecto, ya veo sus primeras lecturas.'],
    ),
  ]
}

/** The last messages are unread, and from the coach who covers for the usual one. */
const makeSpanish = (say: Say) => {
  // `say` still decides the language here: the name of this maker refers to the account, and its
  // lines have English texts as well.
  const on = talk(say)
  // Shared by the lines that Alex writes. Elena also writes as 'coach', so this flag is the only
  // field that tells the two apart. A new line by Alex needs it, and one by Elena must go without
  // it.
  const byAlex = { isFromPermanentCoach: true }
  // The last talk is spread into a new object because `isUnread` belongs to the whole talk, and
  // `talk` accepts extra fields only for single messages. Its day has to stay within Alex's
  // absence: he announces two weeks away 5 days ago, so Elena's messages of 1 day ago fall into
  // that time.
  return [
    on(
      119,
      10,
      [
        'coach',
        'Welcome, Lucía! I’m Alex, your health coach.',
        '¡Le doy la bienvenida, Lucía! Soy Alex, su coach de salud.',
        byAlex,
      ],
      [
        'person',
        'Thank you! My daughter recommended the program to me.',
        '¡Gracias! Mi hija me recomendó el programa.',
      ],
    ),
    on(
      20,
      8,
      ['person', 'I walked for half an hour this morning.', 'Esta mañana caminé media hora.'],
      [
        'coach',
        'What a good start to the day! How did you feel afterwards?',
        '¡Qué buena manera de empezar el día! ¿Cómo se sintió después?',
        byAlex,
      ],
      ['person', 'With more energy.', 'Con más energía.'],
    ),
    on(
      5,
      16,
      [
        'coach',
        'I’ll be away for the next two weeks. My colleague Elena Duarte will look after you.',
        'Estaré fuera las próximas dos semanas. Mi colega Elena Duarte le acompañará.',
        byAlex,
      ],
      ['person', 'Enjoy your time off!', '¡Que descanse!'],
    ),
    {
      ...on(
        1,
        11,
        [
          'coach',
          'Good morning, Lucía. I’m Elena, and I’m here for you while Alex is away.',
          'Buenos días, Lucía. Soy Elena y estoy aquí para usted mientras Alex no está.',
        ],
        [
          'coach',
          'I have seen your latest readings. Is there anything you’d like to talk about?',
          'He visto sus últimas lecturas. ¿Hay algo de lo que le gustaría hablar?',
        ],
      ),
      isUnread: true,
    },
  ]
}

/** What each patient account begins with. The others have an empty chat. */
export const SAMPLE_TALKS: Partial<Record<string, (say: Say) => Talk[]>> = {
  'reversal@example.com': makeReversal,
  'diabetes@example.com': makeDiabetes,
  'spanish@example.com': makeSpanish,
}

/** With the enrollment advisor, in the weeks before a day. */
export const makeApplicantTalks = (say: Say, daysAgo: number) => {
  // Unlike the makers above, this function takes the number of days as well and isn't listed in
  // SAMPLE_TALKS, so callers use it directly.
  const on = talk(say)
  // All days are counted back from `daysAgo`. With 100 the talks are 120, 119, 112 and 102 days
  // old. With 0, which stands for somebody who is still applying, they would be 20, 19, 12 and 2
  // days old, but the last one is dropped at the end. It is removed by its position and not by its
  // content, so the talk about the lab visit must stay last, and new talks belong before it.
  const talks = [
    on(
      daysAgo + 20,
      10,
      [
        'coach',
        'Hello! I’m Dana, your enrollment advisor. I can help you with every question about joining.',
        '¡Hola! Soy Dana, su asesora de inscripción. Puedo ayudarle con cualquier pregunta sobre cómo participar.',
      ],
      [
        'person',
        'Hi Dana. Does my health plan cover the program?',
        'Hola, Dana. ¿Mi seguro médico cubre el programa?',
      ],
      [
        'coach',
        'I’ll check that for you. Could you send me the name of your plan?',
        'Lo averiguaré. ¿Podría enviarme el nombre de su plan?',
      ],
      ['person', 'It’s Lakeside Health.', 'Es Lakeside Health.'],
    ),
    on(
      daysAgo + 19,
      15,
      [
        'coach',
        'Good news: your plan covers everything, also the meter and the strips.',
        'Buenas noticias: su plan lo cubre todo, también el medidor y las tiras.',
      ],
      ['person', 'That’s a relief!', '¡Qué alivio!'],
    ),
    on(
      daysAgo + 12,
      9,
      [
        'person',
        'How long does the first call with the clinician take?',
        '¿Cuánto dura la primera llamada con el médico?',
      ],
      [
        'coach',
        'About half an hour. Please have a list of your medications at hand.',
        'Una media hora. Tenga a mano una lista de sus medicamentos, por favor.',
      ],
      ['person', 'I will. Can my partner join the call?', 'De acuerdo. ¿Puede participar mi pareja?'],
      ['coach', 'Of course, you are both welcome.', 'Claro que sí, con mucho gusto.'],
    ),
    on(
      daysAgo + 2,
      14,
      ['person', 'The lab visit is done.', 'Ya me hice los análisis.'],
      [
        'coach',
        'Thank you! Your clinician will go through the results, and then you’ll hear from us.',
        '¡Gracias! Su médico revisará los resultados y después tendrá noticias nuestras.',
      ],
    ),
  ]
  // Who still applies hasn't been at the laboratory yet.
  return daysAgo ? talks : talks.slice(0, -1)
}
