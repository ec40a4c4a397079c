import type { Say } from '../../language'
import type { StageContent } from '../content'

export const prepareForDietaryChanges = (say: Say): StageContent => ({
  slug: 'prepareForDietaryChanges',
  title: say('Prepare for dietary changes', 'Prepárese para cambiar su alimentación'),
  description: say(
    'Get your kitchen, your medicines list and your first meals ready before you eat fewer carbs.',
    'Antes de reducir los carbohidratos, prepare su cocina, su lista de medicamentos y sus primeras comidas.',
  ),
  timeline: say('Second week', 'Segunda semana'),
  series: [
    {
      id: 'before-you-begin',
      title: say('Before you begin', 'Antes de empezar'),
      description: say(
        'What your care team needs to know, and what you need to know.',
        'Lo que su equipo de atención necesita saber, y lo que le conviene saber a usted.',
      ),
      icon: 'task',
      picture: 'notebook',
      actions: [
        {
          id: 'list-your-medicines',
          title: say('List your medicines', 'Haga una lista de sus medicamentos'),
          contentType: 'task',
          minutes: 10,
          what: say('Send the list to your care team.', 'Envíela a su equipo de atención.'),
          when: say(
            "Before you change your meals. Don't change or stop a medicine on your own.",
            'Antes de cambiar sus comidas. No cambie ni suspenda ningún medicamento por su cuenta.',
          ),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
        {
          id: 'why-fewer-carbs',
          title: say('Why fewer carbs help', 'Por qué ayuda reducir los carbohidratos'),
          contentType: 'article',
          minutes: 4,
          what: say('How carbs raise your glucose.', 'Cómo le suben la glucosa.'),
          link: '/discover/content/why-fewer-carbs',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'act-on-low-glucose',
          title: say('Know what to do about low glucose', 'Sepa qué hacer si le baja la glucosa'),
          contentType: 'video',
          minutes: 3,
          what: say('Take juice or glucose tablets.', 'Tome jugo o tabletas de glucosa.'),
          when: say(
            "If you feel shaky, sweaty or confused. Measure again after 15 minutes, and call 911 if you don't get better.",
            'Si siente temblores, sudor o confusión. Vuelva a medirse a los 15 minutos y, si no mejora, llame al 911.',
          ),
          link: '/discover/content/act-on-low-glucose',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
      ],
    },
    {
      id: 'stock-your-kitchen',
      title: say('Stock your kitchen', 'Surta su cocina'),
      icon: 'article',
      picture: 'groceries',
      actions: [
        {
          id: 'first-shopping-list',
          title: say('Shop for your first week', 'Haga las compras de la primera semana'),
          contentType: 'article',
          minutes: 5,
          what: say('Eggs, fish, leafy greens and nuts.', 'Huevos, pescado, verduras y nueces.'),
          when: say('Two days before you begin', 'Dos días antes de empezar'),
          link: '/discover/content/first-shopping-list',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
      ],
    },
    {
      id: 'plan-your-first-days',
      title: say('Plan your first days', 'Planee sus primeros días'),
      icon: 'quiz',
      picture: 'plate',
      actions: [
        {
          id: 'find-the-carbs',
          title: say('Where are the carbs?', '¿Dónde están los carbohidratos?'),
          contentType: 'quiz',
          minutes: 3,
          what: say('What raises your glucose the most?', '¿Qué le sube más la glucosa?'),
          link: '/discover/content/find-the-carbs',
          label: say('Start', 'Empezar'),
          canReview: true,
          reviewLabel: say('Take it again', 'Volver a responder'),
        },
        {
          id: 'agree-on-a-start-date',
          title: say('Agree on your start date', 'Acuerde su fecha de inicio'),
          contentType: 'task',
          minutes: 5,
          what: say('Choose a calm week with your coach.', 'Elija una semana tranquila.'),
          when: say(
            'Begin once your care team has reviewed your medicines.',
            'Empiece cuando su equipo de atención haya revisado sus medicamentos.',
          ),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
      ],
    },
  ],
})
