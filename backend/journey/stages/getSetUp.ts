import type { Say } from '../../language'
import type { StageContent } from '../content'

export const getSetUp = (say: Say): StageContent => ({
  slug: 'getSetUp',
  title: say('Get set up', 'Prepare todo'),
  description: say(
    'Unpack your kit, take your first readings and meet your care team.',
    'Abra su kit, tome sus primeras lecturas y conozca a su equipo de atención.',
  ),
  timeline: say('First week', 'Primera semana'),
  series: [
    {
      id: 'first-readings',
      title: say('Your first readings', 'Sus primeras lecturas'),
      description: say(
        'How to use your meter, and what its numbers tell you.',
        'Cómo usar su medidor y qué dicen sus números.',
      ),
      icon: 'course',
      picture: 'meter',
      actions: [
        {
          id: 'unpack-your-kit',
          title: say('Unpack your starter kit', 'Abra su kit de inicio'),
          contentType: 'task',
          minutes: 10,
          what: say('Look for the meter, strips and scale.', 'Busque medidor, tiras y báscula.'),
          when: say('On the day that it arrives', 'El día en que llegue'),
        },
        {
          id: 'measure-your-glucose',
          title: say('Learn to measure your glucose', 'Aprenda a medir su glucosa'),
          contentType: 'video',
          minutes: 3,
          what: say('A nurse shows you each step.', 'Una enfermera muestra cada paso.'),
          link: '/discover/content/measure-your-glucose',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
        {
          id: 'log-three-readings',
          title: say('Log three readings', 'Registre tres lecturas'),
          contentType: 'task',
          minutes: 5,
          what: say('Before breakfast, on three days.', 'Antes del desayuno, tres días.'),
          link: '/glucose',
          label: say('Add a reading', 'Agregar lectura'),
        },
      ],
    },
    {
      id: 'meet-your-care-team',
      title: say('Meet your care team', 'Conozca a su equipo de atención'),
      icon: 'video',
      picture: 'notebook',
      actions: [
        {
          id: 'who-is-who',
          title: say('Who looks after you', 'Quiénes cuidan de usted'),
          contentType: 'article',
          minutes: 2,
          what: say('Meet your coach and physician.', 'Conozca a su coach y a su médico.'),
          link: '/discover/content/who-is-who',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
      ],
    },
  ],
})
