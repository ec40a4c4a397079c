import type { Say } from '../../language'
import type { StageContent } from '../content'

export const establishYourZeltoLifestyle = (say: Say): StageContent => ({
  slug: 'establishYourZeltoLifestyle',
  title: say('Establish your Zelto lifestyle', 'Haga suyo el estilo de vida Zelto'),
  description: say(
    'Make your new way of eating fit your days, at home and away.',
    'Adapte su nueva forma de comer a su vida diaria, en casa y fuera de ella.',
  ),
  timeline: say('Months 3 to 5', 'Meses 3 a 5'),
  series: [
    {
      id: 'everyday-meals',
      title: say('Meals for every day', 'Comidas para todos los días'),
      description: say(
        'Simple food that the whole family can share.',
        'Comida sencilla para compartir con toda la familia.',
      ),
      icon: 'course',
      picture: 'lunch',
      actions: [
        {
          id: 'read-a-food-label',
          title: say('Read a food label', 'Aprenda a leer las etiquetas'),
          contentType: 'video',
          minutes: 3,
          what: say('Serving size first, then the carbs.', 'Mire primero el tamaño de la porción.'),
          link: '/discover/content/read-a-food-label',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
        {
          id: 'five-quick-dinners',
          title: say('Five quick dinners', 'Cinco cenas rápidas'),
          contentType: 'article',
          minutes: 4,
          what: say('Each is ready in 20 minutes.', 'Cada una está lista en 20 minutos.'),
          link: '/discover/content/five-quick-dinners',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'cook-once-for-everyone',
          title: say('Cook once for everyone', 'Cocine una sola vez para todos'),
          contentType: 'tip',
          minutes: 1,
          what: say('Serve rice or bread on the side.', 'Sirva aparte el arroz o el pan.'),
        },
      ],
    },
    {
      id: 'away-from-home',
      title: say('Eating away from home', 'Comer fuera de casa'),
      icon: 'video',
      picture: 'burger',
      actions: [
        {
          id: 'order-at-a-restaurant',
          title: say('Order at a restaurant', 'Pida en un restaurante'),
          contentType: 'video',
          minutes: 3,
          what: say('Ask for vegetables in place of fries.', 'Pida verduras en lugar de papas.'),
          link: '/discover/content/order-at-a-restaurant',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
        {
          id: 'before-you-drink-alcohol',
          title: say('Before you drink alcohol', 'Antes de tomar alcohol'),
          contentType: 'tip',
          minutes: 2,
          what: say('Ask whether it is safe for you.', 'Pregunte si es seguro para usted.'),
          when: say(
            'Before your first drink. Alcohol can lower your glucose, even hours later.',
            'Antes de la primera copa. El alcohol puede bajarle la glucosa, incluso horas después.',
          ),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
        {
          id: 'pack-for-a-trip',
          title: say('Pack for a trip', 'Prepare su equipaje'),
          contentType: 'task',
          minutes: 10,
          what: say('Keep your medicines with you.', 'Lleve los medicamentos con usted.'),
          when: say(
            'The day before you travel. Your meter, strips and glucose tablets belong in your hand luggage, too.',
            'El día antes de viajar. El medidor, las tiras y las tabletas de glucosa también van en el equipaje de mano.',
          ),
        },
      ],
    },
    {
      id: 'see-what-works',
      title: say('See what works for you', 'Descubra qué le funciona'),
      icon: 'activity',
      picture: 'meter',
      actions: [
        {
          id: 'test-a-favorite-meal',
          title: say('Test a favorite meal', 'Ponga a prueba una comida favorita'),
          contentType: 'task',
          minutes: 5,
          what: say('Measure before and two hours after.', 'Mídase antes y dos horas después.'),
          link: '/glucose',
          label: say('Add a reading', 'Agregar lectura'),
        },
        {
          id: 'weigh-yourself',
          title: say('Weigh yourself in the morning', 'Pésese por la mañana'),
          contentType: 'task',
          minutes: 2,
          what: say('What counts is the trend over weeks.', 'Lo que cuenta es la tendencia.'),
          when: say('Before breakfast', 'Antes del desayuno'),
          link: '/weight',
          label: say('Add your weight', 'Agregar su peso'),
        },
      ],
    },
  ],
})
