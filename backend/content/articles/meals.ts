import type { MakeArticles } from '../Article'
import { bullet, link, paragraph, video } from '../blocks'

/** Cooking and eating at home. */
export const meals: MakeArticles = ({ say, site, outsideUrl }) => [
  {
    slug: 'plan-your-plate',
    title: say('How to plan your plate', 'Cómo planear su plato'),
    preview: say(
      'Vegetables first, then protein, then a healthy fat.',
      'Primero las verduras, después la proteína y luego una grasa saludable.',
    ),
    minutes: 3,
    picture: 'lunch',
    body: [
      paragraph(
        say(
          'Fill half of your plate with vegetables that grow above the ground: lettuce, cauliflower, zucchini or green beans.',
          'Llene la mitad del plato con verduras que crecen sobre la tierra: lechuga, coliflor, calabacín o ejotes.',
        ),
      ),
      paragraph(
        say(
          'Add a piece of fish, chicken, tofu or two eggs, about as large as the palm of your hand. Olive oil, avocado or cheese make it filling.',
          'Añada un trozo de pescado, pollo, tofu o dos huevos, más o menos del tamaño de la palma de su mano. El aceite de oliva, el aguacate o el queso hacen que llene.',
        ),
      ),
      paragraph(
        link(
          say('Then build a plate with us', 'Después arme un plato con nosotros'),
          `${site}/discover/content/build-your-plate`,
        ),
        say(', step by step.', ', paso a paso.'),
      ),
    ],
  },
  {
    slug: 'build-your-plate',
    kind: 'video',
    title: say('Build a low-carb plate', 'Arme un plato bajo en carbohidratos'),
    preview: say(
      'Start with vegetables, add protein, and finish with a healthy fat.',
      'Empiece con verduras, agregue proteína y termine con una grasa saludable.',
    ),
    minutes: 4,
    picture: 'plate',
    body: [
      video(`${outsideUrl}/videos/build-your-plate.mp4`),
      paragraph(
        say(
          'Three plates from one kitchen: a warm one with chicken and cauliflower, a cold one with salmon, and one for days when you don’t want to cook.',
          'Tres platos de una misma cocina: uno caliente con pollo y coliflor, uno frío con salmón y otro para los días en que no quiere cocinar.',
        ),
      ),
      paragraph(
        say(
          'Take a picture of your own plate and send it to your coach. It’s the quickest way to hear what you could change.',
          'Tome una foto de su propio plato y envíela a su coach. Es la manera más rápida de saber qué podría cambiar.',
        ),
      ),
    ],
  },
  {
    slug: 'five-quick-dinners',
    title: say('Five quick dinners', 'Cinco cenas rápidas'),
    preview: say(
      'Each is ready in 20 minutes, with food from any supermarket.',
      'Cada una está lista en 20 minutos, con alimentos de cualquier supermercado.',
    ),
    minutes: 4,
    picture: 'tofu',
    body: [
      paragraph(
        say(
          'You need a pan, a sharp knife, and one of these ideas:',
          'Necesita una sartén, un cuchillo afilado y una de estas ideas:',
        ),
      ),
      bullet(
        1,
        say('Chicken strips with peppers and sour cream', 'Tiras de pollo con pimientos y crema agria'),
      ),
      bullet(1, say('Fried eggs on spinach with cheese', 'Huevos fritos sobre espinacas con queso')),
      bullet(1, say('Salmon from the pan with green beans', 'Salmón a la sartén con ejotes')),
      bullet(1, say('Ground beef with cabbage and cumin', 'Carne molida con repollo y comino')),
      bullet(1, say('Tofu with broccoli and sesame', 'Tofu con brócoli y ajonjolí')),
      paragraph(
        say(
          'Cook twice as much, and tomorrow’s lunch is done as well.',
          'Prepare el doble y así tendrá listo también el almuerzo de mañana.',
        ),
      ),
    ],
  },
  {
    slug: 'three-breakfasts',
    title: say('Three breakfasts without bread', 'Tres desayunos sin pan'),
    preview: say(
      'A breakfast for busy mornings, one for Sundays, and one to take with you.',
      'Un desayuno para las mañanas con prisa, uno para los domingos y otro para llevar.',
    ),
    minutes: 2,
    picture: 'omelet',
    body: [
      paragraph(
        say(
          'In a hurry? Plain yogurt with a few berries and walnuts takes two minutes. On Sundays an omelet with mushrooms and cheese is worth the time.',
          '¿Tiene prisa? El yogur natural con unas bayas y nueces se prepara en dos minutos. Los domingos, una omelet con champiñones y queso vale la pena.',
        ),
      ),
      paragraph(
        say(
          'Egg muffins can be made the evening before. They taste good cold, and fit into any bag.',
          'Los muffins de huevo se pueden hacer la noche anterior. Fríos saben bien y caben en cualquier bolsa.',
        ),
      ),
    ],
  },
  {
    slug: 'vegetables-first',
    otherNames: ['101'],
    title: say('Vegetables first', 'Primero las verduras'),
    preview: say(
      'Five ways to like vegetables, also for people who never did.',
      'Cinco maneras de que le gusten las verduras, aunque nunca le hayan gustado.',
    ),
    minutes: 3,
    picture: 'vegetables',
    body: [
      paragraph(
        say(
          'Roast them. In a hot oven cauliflower, peppers and zucchini become sweet and crisp, with nothing but olive oil and salt.',
          'Áselas. En el horno caliente, la coliflor, los pimientos y el calabacín quedan dulces y crujientes, solo con aceite de oliva y sal.',
        ),
      ),
      paragraph(
        say(
          'Put them on the table first, while everybody is hungry. And let somebody else in your family choose the vegetable of the week.',
          'Póngalas en la mesa antes que nada, cuando todos tienen hambre. Y deje que otra persona de la familia elija la verdura de la semana.',
        ),
      ),
      paragraph(
        link(
          say('Plan the rest of your plate', 'Planee el resto de su plato'),
          `${site}/discover/content/plan-your-plate`,
        ),
        say(' in the same way.', ' de la misma manera.'),
      ),
    ],
  },
  {
    slug: 'snacks-that-fill',
    title: say('Snacks that keep you full', 'Bocadillos que llenan'),
    preview: say(
      'Seven snacks for the drawer, the bag and the fridge.',
      'Siete bocadillos para el cajón, la bolsa y el refrigerador.',
    ),
    minutes: 2,
    picture: 'walnuts',
    body: [
      paragraph(
        say(
          'A handful of nuts, a boiled egg, olives, cheese, celery with cream cheese, a piece of cucumber with salmon, or half an avocado with salt.',
          'Un puñado de nueces, un huevo cocido, aceitunas, queso, apio con queso crema, un trozo de pepino con salmón o medio aguacate con sal.',
        ),
      ),
      paragraph(
        say(
          'If you are hungry every afternoon, your lunch may be too small. Add some protein to it tomorrow, and see what happens.',
          'Si tiene hambre todas las tardes, quizá su almuerzo sea demasiado pequeño. Añádale algo de proteína mañana y vea qué pasa.',
        ),
      ),
    ],
  },
  {
    slug: 'cook-something-new',
    title: say('Cook something new', 'Cocine algo nuevo'),
    preview: say(
      'Four low-carb recipes, one for each season.',
      'Cuatro recetas bajas en carbohidratos, una para cada estación del año.',
    ),
    minutes: 4,
    picture: 'soup',
    body: [
      paragraph(
        say(
          'Spring brings asparagus with eggs, summer a salad of tomatoes and cheese, autumn a soup of mushrooms. In winter there is nothing like cabbage from the oven.',
          'La primavera trae espárragos con huevo; el verano, una ensalada de tomate y queso; el otoño, una sopa de champiñones. En invierno no hay nada como el repollo al horno.',
        ),
      ),
      paragraph(
        say(
          'Choose one, and cook it for somebody. New dishes are easier to keep when others ask for them again.',
          'Elija una y cocínela para alguien. Es más fácil conservar un plato nuevo cuando los demás lo piden otra vez.',
        ),
      ),
    ],
  },
  {
    slug: 'dessert-without-sugar',
    title: say('Dessert without sugar', 'Postre sin azúcar'),
    preview: say(
      'What to put on the table when everybody waits for something sweet.',
      'Qué poner en la mesa cuando todos esperan algo dulce.',
    ),
    picture: 'mousse',
    minutes: 2,
    body: [
      paragraph(
        say(
          'Berries with whipped cream are a dessert for guests, too. A piece of very dark chocolate goes well with coffee.',
          'Las bayas con crema batida también son un postre para invitados. Un trozo de chocolate muy oscuro va bien con el café.',
        ),
      ),
      paragraph(
        say(
          'Have it right after your meal, and not in front of the television two hours later: then it’s easier to stop.',
          'Tómelo justo después de comer, y no frente al televisor dos horas más tarde: así es más fácil parar.',
        ),
      ),
    ],
  },
  {
    slug: 'find-the-carbs',
    title: say('Where are the carbs?', '¿Dónde están los carbohidratos?'),
    preview: say(
      'Find out which everyday foods raise your glucose the most.',
      'Descubra qué alimentos de todos los días le suben más la glucosa.',
    ),
    minutes: 3,
    picture: 'cookies',
    body: [
      paragraph(
        say(
          'Which of these has the most carbs: a glass of orange juice, a bowl of salad, or a piece of cheese? It’s the juice, and it has no fiber that would slow them down.',
          '¿Cuál tiene más carbohidratos: un vaso de jugo de naranja, un tazón de ensalada o un trozo de queso? El jugo, y no tiene fibra que los frene.',
        ),
      ),
      paragraph(
        say(
          'And in your kitchen? Most of them are in flour, rice, potatoes, corn, beans and everything sweet. Sauces and cold cuts often surprise people: read the label.',
          '¿Y en su cocina? La mayoría están en la harina, el arroz, las papas, el maíz, los frijoles y todo lo dulce. Las salsas y los embutidos suelen sorprender: lea la etiqueta.',
        ),
      ),
    ],
  },
]
