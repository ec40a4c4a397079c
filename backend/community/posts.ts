import type { Say } from '../language'

interface Comment {
  id: string
  author: string
  content: string
  likes: number
  daysAgo: number
}

/** A post in the community. */
export interface Post extends Comment {
  comments: Comment[]
}

/** The sample posts, the newest first. */
export const makePosts = (say: Say): Post[] => [
  {
    id: 'first-salad',
    author: 'Priya',
    content: say('My first salad from my own garden!', '¡Mi primera ensalada de mi propio jardín!'),
    likes: 1,
    daysAgo: 0,
    comments: [],
  },
  {
    id: 'pizza-night',
    author: 'Morgan',
    content: say(
      'Pizza night is back!\nWe make the crust with cauliflower, and the children choose what goes on top.',
      '¡Volvió la noche de pizza!\nHacemos la base con coliflor y los niños eligen lo que va encima.',
    ),
    likes: 14,
    daysAgo: 2,
    comments: [
      {
        id: 'pizza-night-1',
        author: 'Sam',
        content: say(
          'My pizza crust fell apart. What is your secret?',
          'Mi base de pizza se deshizo. ¿Cuál es su secreto?',
        ),
        likes: 1,
        daysAgo: 1,
      },
      {
        id: 'pizza-night-2',
        author: 'Morgan',
        content: say(
          'Press the cauliflower in a towel until no more water comes out, Sam.',
          'Apriete la coliflor en un paño hasta que no salga más agua, Sam.',
        ),
        likes: 5,
        daysAgo: 1,
      },
    ],
  },
  {
    id: 'keto-bread',
    author: 'Robert',
    content: say(
      'Has anybody tried to freeze the keto bread with seeds?',
      '¿Alguien ha probado a congelar el pan keto con semillas?',
    ),
    likes: 3,
    daysAgo: 9,
    comments: [
      {
        id: 'keto-bread-1',
        author: 'Ana',
        content: say(
          'Yes, in slices. It goes straight into the toaster.',
          'Sí, en rebanadas. Va directo al tostador.',
        ),
        likes: 4,
        daysAgo: 8,
      },
    ],
  },
  {
    id: 'cravings-at-night',
    author: 'Ana',
    content: say(
      'Cravings at ten in the evening: I brush my teeth, and they are gone. It took me a year to find out.',
      'Antojos a las diez de la noche: me cepillo los dientes y desaparecen. Tardé un año en descubrirlo.',
    ),
    likes: 32,
    daysAgo: 40,
    comments: [],
  },
  {
    id: 'weight-and-stairs',
    author: 'Mei',
    content: say(
      'My weight hasn’t moved for three weeks, but I climb the stairs without a break now. I’ll take that.',
      'Mi peso no se ha movido en tres semanas, pero ahora subo las escaleras sin parar. Me quedo con eso.',
    ),
    likes: 21,
    daysAgo: 400,
    comments: [],
  },
]
