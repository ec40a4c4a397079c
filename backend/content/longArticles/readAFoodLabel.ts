import type { MakeArticles } from '../Article'
import { heading, link, marked, paragraph, step, table, video } from '../blocks'

/** Has a wide table, and what a page can't draw: a picture without an address, unknown marks, styles and blocks. */
export const readAFoodLabel: MakeArticles = ({ say, site, outsideUrl }) => [
  {
    slug: 'read-a-food-label',
    kind: 'video',
    title: say('Read a food label', 'Aprenda a leer las etiquetas'),
    preview: say(
      'Look at the serving size first, then at the total carbohydrates.',
      'Mire primero el tamaño de la porción y después los carbohidratos totales.',
    ),
    minutes: 3,
    picture: 'label',
    body: [
      video(`${outsideUrl}/videos/read-a-food-label.mp4`),
      step(
        1,
        say('Look at the serving size: ', 'Mire el tamaño de la porción: '),
        marked(
          say('all other numbers belong to it', 'todos los demás números se refieren a ella'),
          'highlight',
        ),
        '.',
      ),
      step(1, say('Find the total carbohydrates.', 'Busque los carbohidratos totales.')),
      step(
        1,
        say(
          'Look for added sugar among the first ingredients.',
          'Busque azúcar añadida entre los primeros ingredientes.',
        ),
      ),
      heading(2, say('Four foods side by side', 'Cuatro alimentos, uno junto a otro')),
      table(
        [
          say('Food', 'Alimento'),
          say('Serving size', 'Porción'),
          say('Carbohydrates', 'Carbohidratos'),
          say('Protein', 'Proteína'),
          say('Added sugar', 'Azúcar añadida'),
        ],
        [say('Plain yogurt', 'Yogur natural'), '170 g', '7 g', '15 g', '0 g'],
        [say('Fruit yogurt', 'Yogur de frutas'), '170 g', '24 g', '12 g', '14 g'],
        [say('Walnuts', 'Nueces'), '30 g', '4 g', '5 g', '0 g'],
        [say('Granola bar', 'Barra de granola'), '40 g', '27 g', '3 g', '11 g'],
      ),
      {
        _type: 'figure',
        image: { asset: { _ref: 'image-yogurt-label' } },
        caption: say('The label of a yogurt', 'La etiqueta de un yogur'),
      },
      // Later versions of the content can have what this app doesn't know yet.
      {
        ...paragraph(say('The longest word on a label', 'La palabra más larga de una etiqueta')),
        style: 'h5',
      },
      paragraph(
        say(
          'Chemical names such as hydroxypropylmethylcellulosephthalate look frightening, but say nothing about carbs.',
          'Los nombres químicos, como hidroxipropilmetilcelulosaftalato, asustan, pero no dicen nada de los carbohidratos.',
        ),
      ),
      paragraph(
        say('Then try it: ', 'Después, póngalo a prueba: '),
        link(
          say('where are the carbs?', '¿dónde están los carbohidratos?'),
          `${site}/discover/content/find-the-carbs`,
        ),
      ),
    ],
  },
]
