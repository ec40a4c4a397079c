import type { MakeArticles } from '../Article'
import { bullet, heading, paragraph } from '../blocks'

/** The guides of the older resource site. Links know them by their slugs there. */
export const guides: MakeArticles = ({ say }) => [
  {
    slug: 'understanding-30-grams-of-carbs-on-zelto',
    otherNames: ['102'],
    title: say(
      'Understanding 30 grams of carbs on Zelto',
      'Entienda los 30 gramos de carbohidratos en Zelto',
    ),
    preview: say('What 30 grams look like on a table.', 'Cómo se ven 30 gramos en la mesa.'),
    minutes: 4,
    picture: 'bread',
    plans: ['reversal'],
    body: [
      paragraph(
        say(
          'Two slices of bread already hold about 30 grams of carbs. So does a whole day of salad, vegetables, berries and nuts.',
          'Dos rebanadas de pan ya tienen unos 30 gramos de carbohidratos. También los tiene un día entero de ensalada, verduras, bayas y nueces.',
        ),
      ),
      paragraph(
        say(
          'You don’t have to count every leaf. Count what comes from a box or a bag, and leave the vegetables on your plate uncounted until your coach suggests otherwise.',
          'No tiene que contar cada hoja. Cuente lo que viene en caja o en bolsa, y deje sin contar las verduras de su plato hasta que su coach le sugiera otra cosa.',
        ),
      ),
    ],
  },
  {
    slug: 'protein-getting-it-right',
    otherNames: ['103'],
    title: say('Perfecting your protein', 'La cantidad justa de proteína'),
    preview: say('Enough, but not as much as you like.', 'Suficiente, pero no toda la que quiera.'),
    minutes: 3,
    picture: 'omelet',
    plans: ['reversal', 'diabetes-management'],
    body: [
      paragraph(
        say(
          'Protein keeps your muscles strong and keeps you full. Fish, meat, eggs, tofu and cheese bring plenty of it.',
          'La proteína mantiene fuertes sus músculos y hace que llene la comida. El pescado, la carne, los huevos, el tofu y el queso tienen mucha.',
        ),
      ),
      paragraph(
        say(
          'How much is right for you stands in your care plan. Spread it over your meals in place of one large steak in the evening.',
          'La cantidad adecuada para usted está en su plan de atención. Repártala entre sus comidas en lugar de comer un gran filete por la noche.',
        ),
      ),
    ],
  },
  {
    slug: 'portion-sizes',
    otherNames: ['104'],
    title: say('Portion sizes', 'Tamaño de las porciones'),
    preview: say('Your hand is the best measuring cup.', 'Su mano es la mejor taza medidora.'),
    minutes: 2,
    picture: 'plate',
    body: [
      paragraph(
        say(
          'The palm of your hand is a portion of protein, two open hands are one of leafy greens, and your thumb is one of oil or butter.',
          'La palma de su mano es una porción de proteína; las dos manos abiertas, una de verduras de hoja verde, y su pulgar, una de aceite o mantequilla.',
        ),
      ),
      paragraph(
        say(
          'Serve your plate in the kitchen and leave the pots there. Who wants more has to get up, and often notices that it was enough.',
          'Sirva el plato en la cocina y deje allí las ollas. Quien quiera más tiene que levantarse, y muchas veces nota que ya era suficiente.',
        ),
      ),
    ],
  },
  {
    slug: 'a-gentle-start',
    title: say('A gentle start', 'Un comienzo suave'),
    preview: say(
      'Three small changes for the first month: one at a time.',
      'Tres cambios pequeños para el primer mes: de uno en uno.',
    ),
    minutes: 3,
    picture: 'walk',
    plans: ['diabetes-management-non-clinical'],
    body: [
      paragraph(
        say(
          'Replace sweet drinks by water in the first week. In the second, have vegetables with your dinner. In the third, take a short walk after it.',
          'La primera semana, cambie las bebidas dulces por agua. La segunda, coma verduras en la cena. La tercera, dé un paseo corto después.',
        ),
      ),
      paragraph(
        say(
          'Keep what works and forget the rest. Nobody changes everything at once.',
          'Quédese con lo que funciona y olvide lo demás. Nadie lo cambia todo de una vez.',
        ),
      ),
    ],
  },
  {
    slug: 'zelto-cheat-sheet',
    title: say('Zelto Cheat Sheet', 'Guía rápida de Zelto'),
    preview: say(
      'What to eat, what to leave, and how much: on one page.',
      'Qué comer, qué evitar y cuánto: en una página.',
    ),
    minutes: 2,
    picture: 'groceries',
    body: [
      heading(2, say('As much as you like', 'Todo lo que quiera')),
      bullet(1, say('Leafy greens, cucumber, zucchini', 'Verduras de hoja verde, pepino, calabacín')),
      bullet(1, say('Water, tea and coffee without sugar', 'Agua, té y café sin azúcar')),
      heading(2, say('As much as your care plan says', 'Lo que diga su plan de atención')),
      bullet(1, say('Fish, meat, eggs, tofu', 'Pescado, carne, huevos, tofu')),
      bullet(1, say('Berries, nuts, plain yogurt', 'Bayas, nueces, yogur natural')),
      heading(2, say('Better not', 'Mejor no')),
      bullet(1, say('Bread, rice, pasta, potatoes', 'Pan, arroz, pasta, papas')),
      bullet(1, say('Juice, soda, sweets', 'Jugos, refrescos, dulces')),
    ],
  },
]
