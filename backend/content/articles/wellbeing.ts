import type { MakeArticles } from '../Article'
import { paragraph, video } from '../blocks'

/** Rest, movement, and the days that are hard. */
export const wellbeing: MakeArticles = ({ say, site, outsideUrl }) => [
  {
    slug: 'a-quiet-evening',
    title: say('End the day quietly', 'Termine el día con tranquilidad'),
    preview: say(
      'Poor sleep can raise your glucose. An hour without screens helps.',
      'Dormir mal puede subirle la glucosa. Una hora sin pantallas ayuda.',
    ),
    minutes: 3,
    picture: 'evening',
    body: [
      paragraph(
        say(
          'Dim the lights and put your phone away an hour before bed. Read, listen to music, or lay out your clothes for tomorrow: it hardly matters what, as long as it is the same each evening.',
          'Baje las luces y deje el teléfono una hora antes de acostarse. Lea, escuche música o prepare la ropa de mañana: casi no importa qué, siempre que sea lo mismo cada noche.',
        ),
      ),
      paragraph(
        say(
          'Do thoughts keep you awake? Write them down, and leave the paper in another room. They will still be there in the morning.',
          '¿Los pensamientos no le dejan dormir? Anótelos y deje el papel en otra habitación. Por la mañana seguirán ahí.',
        ),
      ),
    ],
  },
  {
    slug: 'breathe-for-two-minutes',
    kind: 'video',
    title: say('Breathe for two minutes', 'Respire con calma dos minutos'),
    preview: say(
      'A short exercise for tense moments, wherever you are.',
      'Un ejercicio breve para los momentos de tensión, dondequiera que esté.',
    ),
    minutes: 2,
    picture: 'lake',
    body: [
      video(`${site}/resources/wp-content/videos/breathe-for-two-minutes`),
      paragraph(
        say(
          'Sit down and put both feet on the floor. Breathe in through your nose while you count to four, and out while you count to six.',
          'Siéntese y apoye los dos pies en el piso. Tome aire por la nariz mientras cuenta hasta cuatro y suéltelo mientras cuenta hasta seis.',
        ),
      ),
      paragraph(
        say(
          'After ten breaths look around you. What has changed? Stop earlier if you feel dizzy.',
          'Después de diez respiraciones, mire a su alrededor. ¿Qué ha cambiado? Pare antes si siente mareo.',
        ),
      ),
    ],
  },
  {
    slug: 'know-your-cravings',
    title: say('Get to know your cravings', 'Conozca sus antojos'),
    preview: say(
      'Is it hunger, stress or habit? Find one thing to try next time.',
      '¿Es hambre, estrés o costumbre? Encuentre algo que pueda probar la próxima vez.',
    ),
    minutes: 4,
    picture: 'cookies',
    body: [
      paragraph(
        say(
          'Would you eat an egg now? If yes, you are hungry: have something filling. If only chocolate will do, it may be stress, or the time of day at which you always had some.',
          '¿Se comería ahora un huevo? Si la respuesta es sí, tiene hambre: coma algo que llene. Si solo le sirve el chocolate, quizá sea estrés, o la hora a la que siempre lo comía.',
        ),
      ),
      paragraph(
        say(
          'A craving is like a wave: it rises, and it passes. Call somebody, go once around the house, or brush your teeth. Then ask yourself again.',
          'Un antojo es como una ola: sube y pasa. Llame a alguien, dé una vuelta a la casa o cepíllese los dientes. Después, vuelva a preguntarse.',
        ),
      ),
    ],
  },
  {
    slug: 'strength-with-a-chair',
    kind: 'video',
    title: say('Build strength with a chair', 'Gane fuerza con una silla'),
    preview: say(
      'Five gentle exercises for your living room.',
      'Cinco ejercicios suaves para la sala de su casa.',
    ),
    minutes: 8,
    picture: 'chair',
    body: [
      video(`${outsideUrl}/videos/strength-with-a-chair.mp4`),
      paragraph(
        say(
          'Ask your care team first if you have pain or a heart condition. Take a chair that stands firmly, and wear shoes.',
          'Si tiene dolor o un problema del corazón, consulte antes a su equipo de atención. Use una silla firme y póngase zapatos.',
        ),
      ),
      paragraph(
        say(
          'Stand up and sit down ten times without using your hands. Too hard? Put a cushion on the seat.',
          'Levántese y siéntese diez veces sin usar las manos. ¿Es demasiado difícil? Ponga un cojín en el asiento.',
        ),
      ),
    ],
  },
  {
    slug: 'stories-of-other-patients',
    kind: 'video',
    title: say('Hear from other patients', 'Escuche a otros pacientes'),
    preview: say(
      'Three people tell what keeps them going after the first year.',
      'Tres personas cuentan qué las anima a seguir después del primer año.',
    ),
    minutes: 5,
    picture: 'elena',
    body: [
      // Recordings on the website itself are only for people who are logged in.
      video(`${site}/resources/wp-content/uploads/stories.mp4`),
      paragraph(
        say(
          'Ana has a cooking evening with her neighbors, Robert counts the stairs that he climbs, and Mei keeps her first meter on the shelf.',
          'Ana cocina una noche con sus vecinos, Robert cuenta las escaleras que sube y Mei guarda su primer medidor en el estante.',
        ),
      ),
      paragraph(
        say(
          'None of them had a straight way. All three say the same about the hard weeks: measure, and write to your coach.',
          'Ninguno tuvo un camino recto. Los tres dicen lo mismo de las semanas difíciles: medirse y escribir a su coach.',
        ),
      ),
    ],
  },
  {
    slug: 'a-walk-with-zelto',
    kind: 'podcast',
    title: say('A walk with Zelto', 'Un paseo con Zelto'),
    preview: say(
      'Talks that last as long as a walk around the block.',
      'Charlas que duran lo que una vuelta a la manzana.',
    ),
    minutes: 12,
    picture: 'walk',
    body: [
      paragraph(
        say(
          'Put your headphones in and go. In this episode two coaches talk about the first step out of the door, which is the longest one.',
          'Póngase los audífonos y salga. En este episodio, dos coaches hablan del primer paso fuera de la puerta, que es el más largo.',
        ),
      ),
      paragraph(
        say(
          'Ten minutes at an easy pace are enough. Stop and rest if you feel unwell.',
          'Bastan diez minutos a paso tranquilo. Si se siente mal, pare y descanse.',
        ),
      ),
    ],
  },
]
