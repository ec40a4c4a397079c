import { SUPPORT_EMAIL } from '@zelto/translations/names'
import type { ContentBlock } from '@zelto/wire/content'
import type { Say, BilingualText } from '../../language'
import type { MakeArticles } from '../Article'
import { bullet, callout, heading, image, link, marked, paragraph, quote, step, strong } from '../blocks'
import { pictureUrl } from '../Locale'

interface Skill {
  title: BilingualText
  texts: BilingualText[]
  steps: BilingualText[]
}

const SKILLS: Skill[] = [
  {
    title: ['Name what you feel', 'Póngale nombre a lo que siente'],
    texts: [
      [
        '“I feel bad” says little. Are you tired, worried, angry or lonely? Each of them needs something else, and hardly any of them needs food.',
        '“Me siento mal” dice poco. ¿Tiene cansancio, preocupación, enojo o soledad? Cada cosa necesita algo distinto, y casi ninguna necesita comida.',
      ],
      [
        'You don’t have to change the feeling. A name alone takes some of its strength away.',
        'No tiene que cambiar lo que siente. Solo con nombrarlo pierde algo de fuerza.',
      ],
    ],
    steps: [
      ['Stop for a moment when you open the fridge.', 'Deténgase un momento al abrir el refrigerador.'],
      ['Say one word for how you feel.', 'Diga una palabra para lo que siente.'],
      ['Ask yourself what that needs.', 'Pregúntese qué necesita eso.'],
    ],
  },
  {
    title: ['Take a break before you decide', 'Haga una pausa antes de decidir'],
    texts: [
      [
        'Between wanting something and having it there is a short space. People who learn to notice it have a choice in there.',
        'Entre querer algo y tenerlo hay un espacio corto. Quien aprende a notarlo tiene ahí una elección.',
      ],
      [
        'Ten minutes are enough. If you still want it then, have it, sit down for it, and enjoy it.',
        'Bastan diez minutos. Si después todavía lo quiere, cómalo, siéntese y disfrútelo.',
      ],
    ],
    steps: [
      ['Drink a glass of water.', 'Tome un vaso de agua.'],
      ['Go once around the house.', 'Dé una vuelta a la casa.'],
      ['Decide again.', 'Vuelva a decidir.'],
    ],
  },
  {
    title: ['Plan for the hard moments', 'Planee los momentos difíciles'],
    texts: [
      [
        'Most hard moments come at the same time of day, or with the same people. So they can be planned for, like rain.',
        'Casi todos los momentos difíciles llegan a la misma hora o con las mismas personas. Por eso se pueden prever, como la lluvia.',
      ],
      [
        'A good plan has the form “If this happens, I will do that”. It is short enough to remember when you are tired.',
        'Un buen plan tiene esta forma: “Si pasa esto, haré aquello”. Es tan corto que lo recordará aunque tenga cansancio.',
      ],
    ],
    steps: [
      ['Think of last week’s hardest moment.', 'Piense en el momento más difícil de la semana pasada.'],
      ['Write down one sentence with “if”.', 'Escriba una frase con “si”.'],
      ['Put it where you will see it.', 'Póngala donde la vea.'],
    ],
  },
  {
    title: ['Ask for help early', 'Pida ayuda pronto'],
    texts: [
      [
        'Your coach has heard it all before. A short message on the first hard day is worth more than a long one after three weeks.',
        'Su coach ya lo ha oído todo. Un mensaje corto el primer día difícil vale más que uno largo después de tres semanas.',
      ],
      [
        'Your family can help as well, if they know how. “Please don’t offer me cake” is easier to do than “please support me”.',
        'Su familia también puede ayudar, si sabe cómo. “Por favor, no me ofrezcas pastel” es más fácil de hacer que “apóyame, por favor”.',
      ],
    ],
    steps: [
      ['Choose one person.', 'Elija a una persona.'],
      ['Tell them one thing that would help.', 'Dígale una cosa que le ayudaría.'],
      ['Thank them when they do it.', 'Dele las gracias cuando lo haga.'],
    ],
  },
  {
    title: ['Speak to yourself like a friend', 'Háblese como a un amigo'],
    texts: [
      [
        'Would you tell a friend that one piece of bread has ruined everything? You would say: the next meal is a new one.',
        '¿Le diría a un amigo que un trozo de pan lo ha arruinado todo? Le diría: la próxima comida es otra.',
      ],
      [
        'This is not being soft. People who are kind to themselves go back to their plan sooner.',
        'Esto no es ser blando. Quien se trata con amabilidad retoma antes su plan.',
      ],
    ],
    steps: [
      ['Listen to what you tell yourself.', 'Escuche lo que se dice.'],
      ['Say it again as you would to a friend.', 'Dígalo otra vez como se lo diría a un amigo.'],
      ['Go on with the next meal.', 'Siga con la próxima comida.'],
    ],
  },
  {
    title: ['Notice what goes well', 'Fíjese en lo que sale bien'],
    texts: [
      [
        'We remember what went wrong. What went well has to be written down, or it is gone by the weekend.',
        'Recordamos lo que salió mal. Lo que salió bien hay que anotarlo, o el fin de semana ya se ha olvidado.',
      ],
      [
        'It needn’t be a number. A flight of stairs without a break counts, and so does a calm evening.',
        'No tiene que ser un número. Cuenta subir un piso sin parar, y también una noche tranquila.',
      ],
    ],
    steps: [
      ['Add a personal note each evening.', 'Añada una nota personal cada noche.'],
      ['One line is enough.', 'Basta una línea.'],
      ['Read them on Sunday.', 'Léalas el domingo.'],
    ],
  },
  {
    title: ['Begin again', 'Vuelva a empezar'],
    texts: [
      [
        'Everybody stops at some time: a holiday, an illness, a hard month. Beginning again is a skill of its own, and the most important one.',
        'Todo el mundo se detiene alguna vez: unas vacaciones, una enfermedad, un mes difícil. Volver a empezar es una habilidad en sí misma, y la más importante.',
      ],
      [
        'Don’t wait for Monday, and don’t try to make up for anything. Measure, write to your coach, and have the next meal as planned.',
        'No espere al lunes ni intente compensar nada. Mídase, escriba a su coach y haga la próxima comida como la tenía planeada.',
      ],
    ],
    steps: [
      ['Measure today.', 'Mídase hoy.'],
      ['Choose the smallest habit that you have.', 'Elija el hábito más pequeño que tenga.'],
      ['Do only that one for a week.', 'Haga solo ese durante una semana.'],
    ],
  },
]

const describe =
  (say: Say) =>
  ({ title, texts, steps }: Skill): ContentBlock[] => [
    heading(2, say(...title)),
    ...texts.map(text => paragraph(say(...text))),
    heading(3, say('Try it today', 'Pruébelo hoy')),
    ...steps.map(text => step(1, say(...text))),
  ]

/** About 60 blocks, among them all marks, three levels of lists, and links of all kinds. */
export const learnAboutZeltolife: MakeArticles = locale => {
  const { say, site, outsideUrl } = locale
  return [
    {
      slug: 'learn-about-zeltolife',
      title: say('Seven skills for the Zelto way of life', 'Siete habilidades para el estilo de vida Zelto'),
      preview: say(
        'Food is one half of your treatment. These skills are the other.',
        'La comida es la mitad de su tratamiento. Estas habilidades son la otra.',
      ),
      minutes: 12,
      picture: 'notebook',
      body: [
        heading(2, say('Why skills?', '¿Por qué habilidades?')),
        paragraph(
          say('Knowing what to eat is ', 'Saber qué comer es '),
          strong(say('the easy part', 'la parte fácil')),
          say('. Doing it on a ', '. Hacerlo un '),
          marked(say('rainy', 'lluvioso'), 'em'),
          say(' Tuesday, after a ', ' martes, después de un día '),
          marked(say('very long', 'larguísimo'), 'strong', 'em'),
          say(' day, takes practice. You ', ', requiere práctica. '),
          marked(say('must', 'Debe'), 'strike-through'),
          say(
            ' can learn these skills in any order, ',
            ' Puede aprender estas habilidades en cualquier orden, ',
          ),
          marked(say('one at a time', 'de una en una'), 'underline'),
          '.',
        ),
        image(
          pictureUrl(locale, 'walk'),
          say('A walk is a good place to practice.', 'Un paseo es un buen lugar para practicar.'),
        ),
        quote(
          say(
            '“I thought that I needed more willpower. I needed a plan for Thursdays.”',
            '“Creía que necesitaba más fuerza de voluntad. Necesitaba un plan para los jueves”.',
          ),
        ),
        ...SKILLS.flatMap(describe(say)),
        callout(
          'blue',
          say('Write it down', 'Anótelo'),
          paragraph(
            say('Write “', 'Escriba '),
            marked(say('skill: 3', 'habilidad: 3'), 'code'),
            say(
              '” into a personal note when you have practiced the third one. Your coach will know what you mean.',
              ' en una nota personal cuando haya practicado la tercera. Su coach sabrá a qué se refiere.',
            ),
          ),
        ),
        heading(4, say('Where to go from here', 'Cómo seguir')),
        bullet(1, say('Read on', 'Siga leyendo')),
        bullet(
          2,
          link(
            say('Get to know your cravings', 'Conozca sus antojos'),
            `${site}/discover/content/know-your-cravings`,
          ),
        ),
        bullet(
          3,
          link(
            say('What moves your weight', 'Qué influye en su peso'),
            `${site}/discover/content/cda6f3e1-6cae-452d-87ce-e43596231bc9`,
          ),
        ),
        bullet(
          2,
          link(say('Guides for travelling', 'Guías para viajar'), `${site}/resources/guides/travelling`),
        ),
        bullet(1, say('Talk about it', 'Hable de ello')),
        bullet(2, link(say('Look at your care plan', 'Vea su plan de atención'), `${site}/care-plan`)),
        bullet(
          2,
          link(say('Write a mail to the team', 'Escriba un correo al equipo'), `mailto:${SUPPORT_EMAIL}`),
        ),
        bullet(2, link(say('Find a cooking club', 'Busque un club de cocina'), `${outsideUrl}/elsewhere`)),
      ],
    },
  ]
}
