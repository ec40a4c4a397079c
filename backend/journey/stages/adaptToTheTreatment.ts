import type { Say } from '../../language'
import type { StageContent } from '../content'

export const adaptToTheTreatment = (say: Say): StageContent => ({
  slug: 'adaptToTheTreatment',
  title: say('Adapt to the treatment', 'Adáptese al tratamiento'),
  description: say(
    'Your body is getting used to fewer carbs. Your care team follows your readings and helps you feel well.',
    'Su cuerpo se está acostumbrando a menos carbohidratos. Su equipo de atención sigue sus lecturas y le ayuda a sentirse bien.',
  ),
  timeline: say('Weeks 3 to 8', 'Semanas 3 a 8'),
  series: [
    {
      id: 'first-low-carb-days',
      title: say('Your first low-carb days', 'Sus primeros días con menos carbohidratos'),
      icon: 'activity',
      picture: 'plate',
      actions: [
        {
          id: 'build-your-plate',
          title: say('Build a low-carb plate', 'Arme un plato bajo en carbohidratos'),
          contentType: 'video',
          minutes: 4,
          what: say('Vegetables, protein, a healthy fat.', 'Verduras, proteína y grasa saludable.'),
          link: '/discover/content/build-your-plate',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
        {
          id: 'drink-enough',
          title: say('Drink enough', 'Tome suficientes líquidos'),
          contentType: 'tip',
          minutes: 1,
          what: say('Ask how much water and salt you need.', 'Pregunte cuánta agua y sal necesita.'),
          when: say(
            'In the first weeks, when you may lose more fluid. Your care team knows how much is right for you.',
            'En las primeras semanas, cuando puede perder más líquidos. Su equipo de atención sabe cuánto le conviene.',
          ),
        },
        {
          id: 'log-how-you-feel',
          title: say('Log how you feel', 'Registre cómo se siente'),
          contentType: 'task',
          minutes: 2,
          what: say('Your coach sees it and can help.', 'Su coach lo ve y puede ayudarle.'),
          when: say('Every evening of the first week', 'Todas las noches de la primera semana'),
          link: '/daily_log',
          label: say('Open the daily log', 'Abrir el registro diario'),
        },
      ],
    },
    {
      id: 'understand-your-ketones',
      title: say('Understand your ketones', 'Entienda sus cetonas'),
      description: say(
        'What they are, how to measure them, and when to get help.',
        'Qué son, cómo medirlas y cuándo pedir ayuda.',
      ),
      icon: 'article',
      picture: 'meter',
      actions: [
        {
          id: 'what-ketones-tell-you',
          title: say('What your ketones tell you', 'Qué le dicen sus cetonas'),
          contentType: 'article',
          minutes: 3,
          what: say('Your body makes them from fat.', 'Su cuerpo las produce con la grasa.'),
          link: '/discover/content/what-ketones-tell-you',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'measure-your-ketones',
          title: say('Measure your ketones', 'Mídase las cetonas'),
          contentType: 'task',
          minutes: 5,
          what: say('At the time your care team suggested.', 'A la hora que le indicó su equipo.'),
          link: '/ketones',
          label: say('Add a reading', 'Agregar lectura'),
        },
        {
          id: 'when-ketones-are-an-emergency',
          title: say('When to get emergency care', 'Cuándo buscar atención de emergencia'),
          contentType: 'tip',
          minutes: 1,
          what: say('Know the signs of high ketones.', 'Conozca las señales de alarma.'),
          when: say(
            'Vomiting, belly pain or trouble breathing can mean that your ketones are too high. Seek emergency care at once, even if your glucose looks normal.',
            'El vómito, el dolor abdominal o la dificultad para respirar pueden indicar cetonas demasiado altas. Busque atención de emergencia de inmediato, aunque su glucosa parezca normal.',
          ),
        },
      ],
    },
    {
      id: 'stay-safe-while-you-adapt',
      title: say('Stay safe while you adapt', 'Cuídese mientras se adapta'),
      icon: 'tip',
      picture: 'walk',
      actions: [
        {
          id: 'carry-fast-sugar',
          title: say('Carry glucose tablets or juice', 'Lleve tabletas de glucosa o jugo'),
          contentType: 'tip',
          minutes: 1,
          what: say('Low glucose needs sugar right away.', 'Glucosa baja: azúcar de inmediato.'),
          when: say(
            'Always, also when you eat few carbs. Tell your care team about every low.',
            'Siempre, aunque coma pocos carbohidratos. Avise a su equipo de atención cada vez que le baje.',
          ),
        },
        {
          id: 'check-your-blood-pressure',
          title: say('Check your blood pressure', 'Mídase la presión arterial'),
          contentType: 'task',
          minutes: 5,
          what: say('It can drop when you eat fewer carbs.', 'Puede bajar con menos carbohidratos.'),
          when: say(
            'If you feel dizzy, sit down, measure, and tell your care team.',
            'Si siente mareo, siéntese, mídase la presión y avise a su equipo de atención.',
          ),
          link: '/blood_pressure',
          label: say('Add a reading', 'Agregar lectura'),
        },
        {
          id: 'what-would-you-do',
          title: say('What would you do?', '¿Qué haría usted?'),
          contentType: 'quiz',
          minutes: 3,
          what: say('Three short situations.', 'Tres situaciones breves.'),
          link: '/discover/content/what-would-you-do',
          label: say('Start', 'Empezar'),
          canReview: true,
          reviewLabel: say('Take it again', 'Volver a responder'),
        },
      ],
    },
  ],
})
