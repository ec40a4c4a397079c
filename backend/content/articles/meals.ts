import type { MakeArticles } from '../Article'
import { paragraph } from '../blocks'

export const meals: MakeArticles = ({ say }) => [
  {
    slug: 'plan-your-plate',
    title: say('How to plan your plate', 'Cómo planear su plato'),
    preview: say('Vegetables first, then protein.', 'Primero las verduras, después la proteína.'),
    minutes: 3,
    picture: 'lunch',
    body: [
      paragraph(say('Half of the plate is for vegetables.', 'La mitad del plato es para las verduras.')),
    ],
  },
  {
    slug: 'a-quiet-evening',
    title: say('End the day quietly', 'Termine el día con tranquilidad'),
    preview: say('Rest is part of your treatment.', 'Descansar es parte de su tratamiento.'),
    minutes: 3,
    picture: 'walk',
    body: [paragraph(say('Poor sleep can raise your glucose.', 'Dormir mal puede subirle la glucosa.'))],
  },
]
