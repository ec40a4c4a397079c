import type { Say } from '../language'

interface Comment {
  id: string
  author: string
  content: string
  likes: number
  daysAgo: number
}

/** What members of the community have written. */
export interface Post extends Comment {
  comments: Comment[]
}

export const makePosts = (say: Say): Post[] => [
  {
    id: 'pizza-night',
    author: 'Morgan',
    content: say(
      'Pizza night is back! We use cauliflower for the crust.',
      '¡Volvió la noche de pizza! Hacemos la base con coliflor.',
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
    ],
  },
]
