import type { MakeArticles } from '../Article'
import { paragraph, step } from '../blocks'

/** For applicants, while they wait for their treatment. */
export const beforeTreatment: MakeArticles = ({ say }) => [
  {
    slug: 'how-enrollment-works',
    title: say('How enrollment works', 'Cómo funciona la inscripción'),
    preview: say(
      'Four steps, and an advisor who helps with each.',
      'Cuatro pasos, y una asesora que ayuda con cada uno.',
    ),
    minutes: 2,
    body: [
      step(1, say('You tell us about your health.', 'Usted nos cuenta sobre su salud.')),
      step(1, say('We check what your insurance covers.', 'Revisamos qué cubre su seguro.')),
      step(
        1,
        say(
          'You meet with a provider, and have your lab work done.',
          'Usted se reúne con un proveedor de atención médica y se hace los análisis de laboratorio.',
        ),
      ),
      step(
        1,
        say(
          'Once the provider has agreed, you start your treatment.',
          'Cuando el proveedor está de acuerdo, usted comienza su tratamiento.',
        ),
      ),
      paragraph(
        say(
          'Today always shows what comes next. If you get stuck, write to your enrollment advisor.',
          'La pantalla Hoy siempre muestra lo que sigue. Si no puede continuar, escriba a su asesora de inscripción.',
        ),
      ),
    ],
  },
  {
    slug: 'what-glucose-does',
    title: say('What glucose does in the body', 'Qué hace la glucosa en el cuerpo'),
    preview: say(
      'It is fuel, as long as it gets from the blood into the cells.',
      'Es combustible, siempre que pase de la sangre a las células.',
    ),
    minutes: 3,
    picture: 'trend',
    body: [
      paragraph(
        say(
          'Your body turns carbs into glucose, a sugar that the blood carries everywhere. Muscles and brain use it as fuel.',
          'Su cuerpo convierte los carbohidratos en glucosa, un azúcar que la sangre lleva a todas partes. Los músculos y el cerebro la usan como combustible.',
        ),
      ),
      paragraph(
        say(
          'Insulin lets it into the cells. With type 2 diabetes the cells respond less to insulin, so more glucose stays in the blood. Over the years that harms vessels and nerves.',
          'La insulina le abre la puerta de las células. Con la diabetes tipo 2, las células responden menos a la insulina y queda más glucosa en la sangre. Con los años, eso daña los vasos y los nervios.',
        ),
      ),
    ],
  },
  {
    slug: 'your-first-month',
    title: say('What your first month looks like', 'Cómo será su primer mes'),
    preview: say(
      'From the first reading to a routine of your own.',
      'De la primera lectura a una rutina propia.',
    ),
    minutes: 3,
    picture: 'notebook',
    body: [
      paragraph(
        say(
          'In the first week you unpack your kit, take your first readings and get to know your care team.',
          'La primera semana abre su kit, toma sus primeras lecturas y conoce a su equipo de atención.',
        ),
      ),
      paragraph(
        say(
          'Then you change what you eat, one meal at a time. Your care team follows your readings and adjusts your medicines when they call for it.',
          'Después cambia lo que come, una comida a la vez. Su equipo de atención sigue sus lecturas y ajusta sus medicamentos cuando hace falta.',
        ),
      ),
      paragraph(
        say(
          'By the end of the month most of it has become a habit. Some days go wrong for everybody: write to your coach, and go on.',
          'Al final del mes, casi todo se ha vuelto costumbre. A todos les sale mal algún día: escriba a su coach y siga adelante.',
        ),
      ),
    ],
  },
]
