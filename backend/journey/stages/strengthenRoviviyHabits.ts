import type { Say } from '../../language'
import type { StageContent } from '../content'

export const strengthenRoviviyHabits = (say: Say): StageContent => ({
  slug: 'strengthenRoviviyHabits',
  title: say('Strengthen healthy habits', 'Refuerce sus hábitos saludables'),
  description: say(
    'Movement, sleep and calm help your glucose too. Add one small habit at a time.',
    'El movimiento, el sueño y la calma también ayudan a su glucosa. Agregue un pequeño hábito a la vez.',
  ),
  timeline: say('Months 6 to 8', 'Meses 6 a 8'),
  series: [
    {
      id: 'move-a-little-more',
      title: say('Move a little more', 'Muévase un poco más'),
      icon: 'activity',
      picture: 'walk',
      actions: [
        {
          id: 'measure-before-exercise',
          title: say('Measure before you exercise', 'Mídase antes de hacer ejercicio'),
          contentType: 'tip',
          minutes: 1,
          what: say('Exercise can lower your glucose.', 'El ejercicio puede bajar su glucosa.'),
          when: say(
            'Each time. Ask your care team at which level it is safe for you to start.',
            'Cada vez. Pregunte a su equipo de atención con qué nivel puede empezar sin riesgo.',
          ),
          link: '/glucose',
          label: say('Add a reading', 'Agregar lectura'),
        },
        {
          id: 'walk-after-a-meal',
          title: say('Walk after a meal', 'Camine después de comer'),
          contentType: 'task',
          minutes: 10,
          what: say('Ten minutes at an easy pace.', 'Diez minutos a paso tranquilo.'),
          when: say(
            'After your largest meal. Stop and rest if you feel unwell.',
            'Después de su comida más abundante. Si se siente mal, pare y descanse.',
          ),
        },
        {
          id: 'strength-with-a-chair',
          title: say('Build strength with a chair', 'Gane fuerza con una silla'),
          contentType: 'video',
          minutes: 8,
          what: say('Five gentle exercises.', 'Cinco ejercicios suaves.'),
          when: say(
            'If you have pain or a heart condition, ask your care team first.',
            'Si tiene dolor o un problema del corazón, consulte antes a su equipo de atención.',
          ),
          link: '/discover/content/strength-with-a-chair',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
      ],
    },
    {
      id: 'sleep-and-calm',
      title: say('Sleep and calm', 'Sueño y calma'),
      description: say('Rest is part of your treatment.', 'Descansar es parte de su tratamiento.'),
      icon: 'video',
      picture: 'lake',
      actions: [
        {
          id: 'a-quiet-evening',
          title: say('End the day quietly', 'Termine el día con tranquilidad'),
          contentType: 'article',
          minutes: 3,
          what: say('Poor sleep can raise your glucose.', 'Dormir mal puede subir su glucosa.'),
          link: '/discover/content/a-quiet-evening',
          label: say('Read', 'Leer'),
          canReview: true,
          reviewLabel: say('Read it again', 'Volver a leer'),
        },
        {
          id: 'breathe-for-two-minutes',
          title: say('Breathe for two minutes', 'Respire con calma dos minutos'),
          contentType: 'video',
          minutes: 2,
          what: say('A short exercise for tense moments.', 'Para los momentos de tensión.'),
          link: '/discover/content/breathe-for-two-minutes',
          label: say('Watch', 'Ver'),
          canReview: true,
        },
      ],
    },
    {
      id: 'when-it-gets-hard',
      title: say('When it gets hard', 'Cuando se pone difícil'),
      icon: 'quiz',
      picture: 'cookies',
      actions: [
        {
          id: 'know-your-cravings',
          title: say('Get to know your cravings', 'Conozca sus antojos'),
          contentType: 'quiz',
          minutes: 4,
          what: say('Is it hunger, stress or habit?', '¿Es hambre, estrés o costumbre?'),
          link: '/discover/content/know-your-cravings',
          label: say('Start', 'Empezar'),
          canReview: true,
          reviewLabel: say('Take it again', 'Volver a responder'),
        },
        {
          id: 'after-a-hard-day',
          title: say('After a day off plan', 'Después de un día fuera del plan'),
          contentType: 'tip',
          minutes: 1,
          what: say("One day doesn't undo your progress.", 'Un solo día no borra su progreso.'),
          when: say(
            'Go back to your plan at the next meal, without skipping any.',
            'Retome su plan en la siguiente comida, sin saltarse ninguna.',
          ),
        },
        {
          id: 'tell-your-coach',
          title: say('Tell your coach what is hard', 'Cuente a su coach lo que le cuesta'),
          contentType: 'task',
          minutes: 5,
          what: say('Find a smaller step together.', 'Busquen juntos un paso más fácil.'),
          link: '/chat',
          label: say('Message care team', 'Escribir al equipo de atención'),
        },
      ],
    },
  ],
})
