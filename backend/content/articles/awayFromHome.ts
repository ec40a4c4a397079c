import type { MakeArticles } from '../Article'
import { paragraph, video } from '../blocks'

/** Restaurants, travels and celebrations. */
export const awayFromHome: MakeArticles = ({ say, outsideUrl }) => [
  {
    slug: 'order-at-a-restaurant',
    otherNames: ['eating-out'],
    kind: 'video',
    title: say('Order at a restaurant', 'Pida en un restaurante'),
    preview: say(
      'Salad in place of fries, and what to do if there is only pizza.',
      'Ensalada en lugar de papas fritas, y qué hacer si solo hay pizza.',
    ),
    minutes: 3,
    picture: 'burger',
    body: [
      video(`${outsideUrl}/videos/order-at-a-restaurant.mp4`),
      paragraph(
        say(
          'Look at the menu before you go, while you aren’t hungry. Most kitchens gladly replace rice, bread or fries by a salad or vegetables.',
          'Mire el menú antes de salir, cuando no tenga hambre. La mayoría de las cocinas cambian con gusto el arroz, el pan o las papas fritas por ensalada o verduras.',
        ),
      ),
      paragraph(
        say(
          'If there is only pizza, eat what lies on it and leave the crust. And if the evening went another way: the next meal is back on plan.',
          'Si solo hay pizza, coma lo que lleva encima y deje la masa. Y si la noche salió de otra manera, en la siguiente comida retome su plan.',
        ),
      ),
    ],
  },
  {
    slug: 'plan-your-weekend',
    title: say('Plan your meals for the weekend', 'Planee sus comidas del fin de semana'),
    preview: say(
      'A short guide to restaurants, parties and long drives.',
      'Una guía breve para restaurantes, fiestas y viajes largos.',
    ),
    minutes: 4,
    picture: 'notebook',
    body: [
      paragraph(
        say(
          'On Thursday write down which meals of the weekend you will have away from home. For those, one decision is enough: what will be on your plate in place of the bread?',
          'El jueves, anote qué comidas del fin de semana hará fuera de casa. Para esas basta una decisión: ¿qué habrá en su plato en lugar del pan?',
        ),
      ),
      paragraph(
        say(
          'For a long drive pack cheese, nuts and water. What you bring along you don’t have to look for at a gas station.',
          'Para un viaje largo lleve queso, nueces y agua. Lo que trae consigo no tiene que buscarlo en una gasolinera.',
        ),
      ),
    ],
  },
  {
    slug: 'holidays-and-parties',
    title: say('Holidays and parties', 'Fiestas y celebraciones'),
    preview: say(
      'Enjoy the company and the food, and keep your glucose steady.',
      'Disfrute de la compañía y de la comida, y mantenga estable su glucosa.',
    ),
    minutes: 3,
    picture: 'berries',
    body: [
      paragraph(
        say(
          'Offer to bring a dish. Then there is at least one thing on the table that suits you, and nobody has to ask.',
          'Ofrezca llevar un plato. Así habrá en la mesa al menos una cosa que le convenga, y nadie tendrá que preguntar.',
        ),
      ),
      paragraph(
        say(
          'Alcohol can lower your glucose, even hours later. Ask your care team before the party whether it is safe for you.',
          'El alcohol puede bajarle la glucosa, incluso horas después. Pregunte a su equipo de atención antes de la fiesta si es seguro para usted.',
        ),
      ),
    ],
  },
]
