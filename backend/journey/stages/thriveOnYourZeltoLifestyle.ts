import type { Say } from '../../language'
import type { StageContent } from '../content'

export const thriveOnYourZeltoLifestyle = (say: Say): StageContent => ({
  slug: 'thriveOnYourZeltoLifestyle',
  title: say('Thrive on your Zelto lifestyle', 'Disfrute su estilo de vida Zelto'),
  description: say(
    'You know what works for you. Keep it going, with your care team at your side.',
    'Usted ya sabe lo que le funciona. Siga adelante, con el apoyo de su equipo de atención.',
  ),
  timeline: say('After the first year', 'Después del primer año'),
  series: [
    {
      id: 'keep-what-works',
      title: say('Keep what works', 'Mantenga lo que le funciona'),
      icon: 'tip',
      picture: 'lunch',
      actions: [
        {
          id: 'keep-measuring',
          title: say('Keep measuring', 'Siga midiéndose'),
          contentType: 'tip',
          minutes: 1,
          what: say(
            'Measure as often as your care team suggests, also when you feel well.',
            'Mídase con la frecuencia que le indique su equipo de atención, aunque se sienta bien.',
          ),
          link: '/glucose',
          label: say('Add a reading', 'Agregar lectura'),
        },
        {
          id: 'cook-something-new',
          title: say('Cook something new', 'Cocine algo nuevo'),
          contentType: 'article',
          minutes: 4,
          what: say(
            'Four low-carb recipes, one for each season.',
            'Cuatro recetas bajas en carbohidratos, una para cada estación del año.',
          ),
          link: '/discover/content/cook-something-new',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'stories-of-other-patients',
          title: say('Hear from other patients', 'Escuche a otros pacientes'),
          contentType: 'video',
          minutes: 5,
          what: say(
            'Three people tell what keeps them going after the first year.',
            'Tres personas cuentan qué las anima a seguir después del primer año.',
          ),
          link: '/discover/content/stories-of-other-patients',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
      ],
    },
    {
      id: 'ready-for-the-unexpected',
      title: say('Ready for the unexpected', 'Prepárese para los imprevistos'),
      description: say('A plan for the days that are different.', 'Un plan para los días diferentes.'),
      icon: 'course',
      picture: 'walk',
      actions: [
        {
          id: 'make-a-sick-day-plan',
          title: say('Make a sick-day plan', 'Tenga un plan para cuando se enferme'),
          contentType: 'task',
          minutes: 10,
          what: say(
            'Illness can raise your glucose and ketones. Ask your care team now what to do about meals, medicines and readings.',
            'Una enfermedad puede subirle la glucosa y las cetonas. Pregunte desde ahora a su equipo de atención qué hacer con las comidas, los medicamentos y las mediciones.',
          ),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
        {
          id: 'holidays-and-parties',
          title: say('Holidays and parties', 'Fiestas y celebraciones'),
          contentType: 'article',
          minutes: 3,
          what: say(
            'Enjoy the company and the food, and keep your glucose steady.',
            'Disfrute de la compañía y de la comida, y mantenga estable su glucosa.',
          ),
          link: '/discover/content/holidays-and-parties',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'what-to-tell-your-care-team',
          title: say('What should your care team know?', '¿Qué debe saber su equipo de atención?'),
          contentType: 'quiz',
          minutes: 3,
          what: say(
            'A new medicine, a planned surgery, a higher reading: see what to mention, and when.',
            'Un medicamento nuevo, una cirugía programada, una lectura más alta: vea qué conviene avisar y cuándo.',
          ),
          link: '/discover/content/what-to-tell-your-care-team',
          label: say('Start', 'Empezar'),
          canReview: true,
          reviewLabel: say('Take it again', 'Volver a responder'),
        },
      ],
    },
  ],
})
