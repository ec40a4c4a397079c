import type { Say } from '../../language'
import type { StageContent } from '../content'

export const recalibrateYourCarePlan = (say: Say): StageContent => ({
  slug: 'recalibrateYourCarePlan',
  title: say('Recalibrate your care plan', 'Actualice su plan de atención'),
  description: say(
    'Look at your results with your care team, and agree on what comes next.',
    'Revise sus resultados con su equipo de atención y acuerden los próximos pasos.',
  ),
  timeline: say('Months 9 to 12', 'Meses 9 a 12'),
  series: [
    {
      id: 'gather-your-results',
      title: say('Gather your results', 'Reúna sus resultados'),
      icon: 'task',
      picture: 'trend',
      actions: [
        {
          id: 'get-your-lab-tests',
          title: say('Get your lab tests', 'Hágase los análisis de laboratorio'),
          contentType: 'task',
          minutes: 30,
          what: say('Ask your care team how to prepare.', 'Pregunte cómo prepararse.'),
          when: say(
            'Two weeks before your review. Also ask what to do about your medicines on the morning of the tests.',
            'Dos semanas antes de su revisión. Pregunte también qué hacer con sus medicamentos la mañana de los análisis.',
          ),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
        {
          id: 'understand-your-a1c',
          title: say('Understand your A1c', 'Entienda su A1c'),
          contentType: 'article',
          minutes: 3,
          what: say('Your average of the last months.', 'Su promedio de los últimos meses.'),
          link: '/discover/content/understand-your-a1c',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'a-week-of-blood-pressure',
          title: say('Log a week of blood pressure', 'Registre su presión durante una semana'),
          contentType: 'task',
          minutes: 5,
          what: say('Sit quietly for five minutes first.', 'Antes, siéntese cinco minutos.'),
          when: say('At the same time each day', 'A la misma hora todos los días'),
          link: '/blood_pressure',
          label: say('Add a reading', 'Agregar lectura'),
        },
      ],
    },
    {
      id: 'review-your-plan',
      title: say('Review your plan together', 'Revise su plan con su equipo'),
      description: say(
        'Your experience counts as much as your numbers.',
        'Su experiencia cuenta tanto como sus números.',
      ),
      icon: 'course',
      picture: 'notebook',
      actions: [
        {
          id: 'how-medicines-may-change',
          title: say('How your medicines may change', 'Cómo pueden cambiar sus medicamentos'),
          contentType: 'article',
          minutes: 3,
          what: say('Your physician decides with you.', 'Su médico lo decidirá con usted.'),
          when: say(
            'As your glucose improves. Never change a dose on your own.',
            'Al mejorar su glucosa. Nunca cambie una dosis por su cuenta.',
          ),
          link: '/discover/content/how-medicines-may-change',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'write-down-your-questions',
          title: say('Write down your questions', 'Anote sus preguntas'),
          contentType: 'task',
          minutes: 5,
          what: say('What goes well, and what is hard?', '¿Qué va bien y qué le cuesta?'),
        },
        {
          id: 'choose-your-next-goal',
          title: say('Choose your next goal', 'Elija su próxima meta'),
          contentType: 'task',
          minutes: 5,
          what: say('Pick something that matters to you.', 'Elija algo importante para usted.'),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
      ],
    },
    {
      id: 'yearly-checks',
      title: say('Your yearly checks', 'Sus revisiones anuales'),
      icon: 'article',
      picture: 'meter',
      actions: [
        {
          id: 'book-an-eye-exam',
          title: say('Book an eye exam', 'Pida cita para un examen de la vista'),
          contentType: 'task',
          minutes: 10,
          what: say('It finds harm before you notice it.', 'Detecta daños antes de que los note.'),
          when: say(
            'Once a year. If your sight changes suddenly, get medical care the same day.',
            'Una vez al año. Si su vista cambia de repente, busque atención médica el mismo día.',
          ),
        },
        {
          id: 'check-your-feet',
          title: say('Check your feet', 'Revise sus pies'),
          contentType: 'video',
          minutes: 3,
          what: say('Look for cuts, blisters and redness.', 'Busque cortes, ampollas y rojeces.'),
          when: say(
            'Every day. Tell your care team about any sore right away.',
            'Todos los días. Si tiene una herida, avise enseguida a su equipo de atención.',
          ),
          link: '/discover/content/check-your-feet',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
      ],
    },
  ],
})
