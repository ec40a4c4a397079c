import type { BilingualText } from '../language'

interface Lesson {
  /** Its page is below /skills. */
  slug: string
  title: BilingualText
  text: BilingualText
  steps: BilingualText[]
}

/** The app chooses a tile's colour by the length of its title, so these have six colours in both languages. */
export const LESSONS: Lesson[] = [
  {
    slug: 'handle-cravings',
    title: ['Handle cravings', 'Maneje los antojos'],
    text: [
      'A craving comes like a wave, and goes like one. Most are over after fifteen minutes.',
      'Un antojo viene como una ola, y como una ola se va. La mayoría pasa en quince minutos.',
    ],
    steps: [
      ['Drink a glass of water.', 'Tome un vaso de agua.'],
      ['Do something with your hands.', 'Haga algo con las manos.'],
      ['Eat something with protein if you are hungry.', 'Si tiene hambre, coma algo con proteína.'],
    ],
  },
  {
    slug: 'eat-out',
    title: ['Eat out well', 'Salga a comer'],
    text: [
      'You can find something that suits you in nearly every restaurant.',
      'En casi todos los restaurantes encontrará algo que le convenga.',
    ],
    steps: [
      ['Read the menu before you go.', 'Lea el menú antes de ir.'],
      ['Ask for vegetables in place of fries.', 'Pida verduras en lugar de papas fritas.'],
      ['Have the sauce on the side.', 'Pida la salsa aparte.'],
    ],
  },
  {
    slug: 'read-food-labels',
    title: ['Read a food label', 'Lea la etiqueta'],
    text: [
      'Three numbers on the label tell you whether a food fits into your day.',
      'Tres números de la etiqueta le dicen si un alimento cabe en su día.',
    ],
    steps: [
      ['Look at the serving size first.', 'Mire primero el tamaño de la porción.'],
      ['Find the total carbs.', 'Busque los carbohidratos totales.'],
      ['See what sugar was added.', 'Vea cuánta azúcar se agregó.'],
    ],
  },
  {
    slug: 'plan-your-week',
    title: ['Plan your week', 'Planee su semana'],
    text: [
      'Who knows on Sunday what there is on Wednesday has an easier Wednesday.',
      'Quien sabe el domingo qué comerá el miércoles tiene un miércoles más fácil.',
    ],
    steps: [
      ['Choose three dinners.', 'Elija tres cenas.'],
      ['Write down what you have to buy.', 'Anote lo que tiene que comprar.'],
      ['Cook twice as much, and eat it twice.', 'Cocine el doble y cómalo dos veces.'],
    ],
  },
  {
    slug: 'sleep-well',
    title: ['Sleep well', 'Duerma bien'],
    text: [
      'After a short night your glucose is often higher, and you are hungrier.',
      'Después de dormir poco, su glucosa suele estar más alta y usted tiene más hambre.',
    ],
    steps: [
      ['Go to bed at the same time each day.', 'Acuéstese siempre a la misma hora.'],
      ['Put your phone away an hour before.', 'Deje el teléfono una hora antes.'],
      ['Keep your bedroom cool and dark.', 'Mantenga su cuarto fresco y oscuro.'],
    ],
  },
  {
    slug: 'talk-to-your-family',
    title: ['Talk to your family', 'Hable con su familia'],
    text: [
      'Those you eat with can help you, if they know what you need.',
      'Las personas con las que come pueden ayudarle si saben qué necesita.',
    ],
    steps: [
      ['Say what you are doing, and why.', 'Diga qué está haciendo y por qué.'],
      ['Name one thing that would help you.', 'Nombre una cosa que le ayudaría.'],
      ['Cook something together.', 'Cocinen algo juntos.'],
    ],
  },
]
