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
          what: say(
            'Check that the meter, the strips and the scale are there.',
            'Revise que estén el medidor, las tiras y la báscula.',
          ),
          when: say('On the day that it arrives', 'El día en que llegue'),
        },
        {
          id: 'measure-your-glucose',
          title: say('Learn to measure your glucose', 'Aprenda a medir su glucosa'),
          contentType: 'video',
          minutes: 3,
          what: say(
            'A nurse shows each step, from washing your hands to reading the result.',
            'Una enfermera muestra cada paso, desde lavarse las manos hasta leer el resultado.',
          ),
          link: '/discover/content/measure-your-glucose',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
        {
          id: 'log-three-readings',
          title: say('Log three readings', 'Registre tres lecturas'),
          contentType: 'task',
          minutes: 5,
          what: say(
            'Before breakfast on three days. Your coach looks at them with you.',
            'Antes del desayuno, tres días. Su coach las revisará con usted.',
          ),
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
          what: say(
            'What your coach and your physician do, and how to reach them.',
            'Qué hacen su coach y su médico, y cómo comunicarse con ellos.',
          ),
          link: '/discover/content/who-is-who',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
      ],
    },
  ],
})
