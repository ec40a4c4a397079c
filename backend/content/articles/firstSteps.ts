import type { MakeArticles } from '../Article'
import { paragraph, video } from '../blocks'

/** For the first weeks. */
export const firstSteps: MakeArticles = ({ say, outsideUrl }) => [
  {
    slug: 'who-is-who',
    title: say('Who looks after you', 'Quiénes cuidan de usted'),
    preview: say(
      'What your coach and your physician do, and how to reach them.',
      'Qué hacen su coach y su médico, y cómo comunicarse con ellos.',
    ),
    minutes: 2,
    picture: 'alex',
    body: [
      paragraph(
        say(
          'Your coach is the person you will hear from most. They look at your readings, answer your questions about food and everyday life, and help you over the days when nothing seems to work.',
          'Su coach es la persona de la que más noticias tendrá. Revisa sus lecturas, responde a sus preguntas sobre la comida y la vida diaria, y le ayuda en los días en que nada parece funcionar.',
        ),
      ),
      paragraph(
        say(
          'Your physician decides with you about your medicines and reads your lab results. Questions about a medicine always go to them, and your coach passes them on.',
          'Su médico decide con usted sobre sus medicamentos y lee sus resultados de laboratorio. Las preguntas sobre un medicamento siempre son para él, y su coach se las hace llegar.',
        ),
      ),
      paragraph(
        say(
          'You reach both by the chat in this app. It isn’t made for emergencies: if something is urgent, call 911.',
          'A los dos les escribe por el chat de esta aplicación. No es para emergencias: si algo es urgente, llame al 911.',
        ),
      ),
    ],
  },
  {
    slug: 'measure-your-glucose',
    kind: 'video',
    title: say('Learn to measure your glucose', 'Aprenda a medir su glucosa'),
    preview: say(
      'A nurse shows each step, from washing your hands to reading the result.',
      'Una enfermera muestra cada paso, desde lavarse las manos hasta leer el resultado.',
    ),
    minutes: 3,
    picture: 'meter',
    body: [
      video(`${outsideUrl}/videos/measure-your-glucose.mp4`),
      paragraph(
        say(
          'Wash your hands with warm water and dry them well. Sugar from a piece of fruit is enough to change the number.',
          'Lávese las manos con agua tibia y séquelas bien. Basta el azúcar de una fruta para cambiar el número.',
        ),
      ),
      paragraph(
        say(
          'Put a strip into the meter, prick the side of a fingertip, and touch the drop with the end of the strip. The number appears after a few seconds.',
          'Ponga una tira en el medidor, pínchese un lado de la yema del dedo y toque la gota con la punta de la tira. El número aparece a los pocos segundos.',
        ),
      ),
    ],
  },
  {
    slug: 'why-fewer-carbs',
    title: say('Why fewer carbs help', 'Por qué ayuda reducir los carbohidratos'),
    preview: say(
      'How carbs raise your glucose, and what changes when you eat fewer of them.',
      'Cómo suben la glucosa los carbohidratos y qué cambia cuando come menos de ellos.',
    ),
    minutes: 4,
    picture: 'pizzaSlice',
    body: [
      paragraph(
        say(
          'Your body turns carbohydrates into glucose. Bread, rice, tortillas, fruit juice and sweets bring a lot of it at once, and with type 2 diabetes it stays in the blood for longer.',
          'Su cuerpo convierte los carbohidratos en glucosa. El pan, el arroz, las tortillas, los jugos y los dulces aportan mucha de una vez, y con la diabetes tipo 2 se queda más tiempo en la sangre.',
        ),
      ),
      paragraph(
        say(
          'When you eat fewer carbs, less glucose arrives, and your readings rise less after a meal. Your body then uses more fat for energy.',
          'Cuando come menos carbohidratos, llega menos glucosa y sus lecturas suben menos después de comer. Entonces su cuerpo usa más grasa como energía.',
        ),
      ),
      paragraph(
        say(
          'This can change how much medicine you need. So talk with your care team before you change your meals, and never change a dose on your own.',
          'Esto puede cambiar la cantidad de medicamento que necesita. Por eso, hable con su equipo de atención antes de cambiar sus comidas y nunca cambie una dosis por su cuenta.',
        ),
      ),
    ],
  },
  {
    slug: 'first-shopping-list',
    otherNames: ['shopping'],
    title: say('Shop for your first week', 'Haga las compras de la primera semana'),
    preview: say(
      'Eggs, fish, chicken or tofu, leafy greens, olive oil and nuts are a good start.',
      'Huevos, pescado, pollo o tofu, verduras de hoja verde, aceite de oliva y nueces son un buen comienzo.',
    ),
    minutes: 5,
    picture: 'groceries',
    body: [
      paragraph(
        say(
          'Write your list at home, after a meal. Begin with what you will have for dinner on the first three days, and add eggs and plain yogurt for the mornings.',
          'Escriba su lista en casa, después de comer. Empiece por lo que va a cenar los tres primeros días y añada huevos y yogur natural para las mañanas.',
        ),
      ),
      paragraph(
        say(
          'Most of what you need stands along the walls of the store: vegetables, fish, meat, eggs and cheese. Frozen vegetables are just as good, and they wait for you.',
          'Casi todo lo que necesita está junto a las paredes de la tienda: verduras, pescado, carne, huevos y queso. Las verduras congeladas son igual de buenas y le esperan.',
        ),
      ),
    ],
  },
]
