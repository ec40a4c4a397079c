import type { MakeArticles } from '../Article'
import { bullet, paragraph } from '../blocks'

/** What to talk about with the care team. */
export const careTeam: MakeArticles = ({ say }) => [
  {
    slug: 'how-medicines-may-change',
    title: say('How your medicines may change', 'Cómo pueden cambiar sus medicamentos'),
    preview: say(
      'Your needs may change as your glucose improves. Your physician decides this with you.',
      'Sus necesidades pueden cambiar al mejorar su glucosa. Su médico lo decidirá con usted.',
    ),
    minutes: 3,
    body: [
      paragraph(
        say(
          'When your readings change, your physician looks at your medicines again. Sometimes a dose becomes smaller, sometimes it stays, and sometimes something is added.',
          'Cuando cambian sus lecturas, su médico vuelve a revisar sus medicamentos. A veces una dosis se reduce, a veces se mantiene y a veces se añade algo.',
        ),
      ),
      paragraph(
        say(
          'Never change a dose on your own, neither after a good week nor after a bad one. Write to your care team, and keep to your care plan until you hear from them.',
          'Nunca cambie una dosis por su cuenta, ni después de una semana buena ni de una mala. Escriba a su equipo de atención y siga su plan hasta que le conteste.',
        ),
      ),
    ],
  },
  {
    slug: 'what-to-tell-your-care-team',
    title: say('What should your care team know?', '¿Qué debe saber su equipo de atención?'),
    preview: say(
      'A new medicine, a planned surgery, a higher reading: see what to mention, and when.',
      'Un medicamento nuevo, una cirugía programada, una lectura más alta: vea qué conviene avisar y cuándo.',
    ),
    minutes: 3,
    body: [
      paragraph(
        say(
          'Please write to your care team on the same day about:',
          'Escriba el mismo día a su equipo de atención si hay:',
        ),
      ),
      bullet(
        1,
        say('a medicine that another physician has given you', 'un medicamento que le haya dado otro médico'),
      ),
      bullet(1, say('a surgery or a procedure that is planned', 'una cirugía o un procedimiento programado')),
      bullet(1, say('low glucose, even if it has passed', 'una glucosa baja, aunque ya haya pasado')),
      bullet(
        1,
        say(
          'an illness that keeps you from eating or drinking',
          'una enfermedad que no le deje comer o beber',
        ),
      ),
      paragraph(
        say(
          'Everything else can wait until your next talk. If something is urgent, call 911.',
          'Todo lo demás puede esperar hasta su próxima conversación. Si algo es urgente, llame al 911.',
        ),
      ),
    ],
  },
  {
    slug: 'what-would-you-do',
    title: say('What would you do?', '¿Qué haría usted?'),
    preview: say(
      'Three short situations, from a headache to a low reading.',
      'Tres situaciones breves, desde un dolor de cabeza hasta una lectura baja.',
    ),
    minutes: 3,
    body: [
      paragraph(
        say(
          'You have eaten few carbs for three days, and your head hurts. You may have lost more fluid than usual: ask your care team how much water and salt are right for you.',
          'Lleva tres días comiendo pocos carbohidratos y le duele la cabeza. Quizá haya perdido más líquidos de lo normal: pregunte a su equipo de atención cuánta agua y cuánta sal le convienen.',
        ),
      ),
      paragraph(
        say(
          'You stand up and feel dizzy. Sit down, measure your blood pressure, and tell your care team.',
          'Se levanta y siente mareo. Siéntese, mídase la presión arterial y avise a su equipo de atención.',
        ),
      ),
      paragraph(
        say(
          'Your meter shows a low number, and your hands are shaking. Take juice or glucose tablets at once, measure again after 15 minutes, and call 911 if you don’t get better.',
          'Su medidor muestra un número bajo y le tiemblan las manos. Tome de inmediato jugo o tabletas de glucosa, vuelva a medirse a los 15 minutos y llame al 911 si no mejora.',
        ),
      ),
    ],
  },
]
