import type { MakeArticles } from '../Article'
import { paragraph, video } from '../blocks'

/** What the numbers say. */
export const readings: MakeArticles = ({ say, outsideUrl }) => [
  {
    slug: 'what-moves-your-fasting-glucose',
    otherNames: ['dce3abf1-c1ba-4874-805c-5d0f4bb9e86a'],
    title: say('What moves your fasting glucose', 'Qué influye en su glucosa en ayunas'),
    preview: say(
      'Dinner, sleep and stress leave their traces in the morning.',
      'La cena, el sueño y el estrés dejan huella por la mañana.',
    ),
    minutes: 3,
    picture: 'evening',
    body: [
      paragraph(
        say(
          'Your first reading of the day tells about the night before. A late dinner, a glass of juice or a short night can all raise it.',
          'Su primera lectura del día habla de la noche anterior. Una cena tardía, un vaso de jugo o dormir poco pueden subirla.',
        ),
      ),
      paragraph(
        say(
          'Pain, illness and worries do so, too, even if you have eaten exactly as planned. That is nothing that you have done wrong.',
          'También lo hacen el dolor, una enfermedad o las preocupaciones, aunque haya comido justo como lo tenía planeado. No es que usted haya hecho algo mal.',
        ),
      ),
      paragraph(
        say(
          'One number says little. Look at a whole week, and ask your coach about what you can’t explain.',
          'Un solo número dice poco. Mire una semana entera y pregunte a su coach por lo que no se explique.',
        ),
      ),
    ],
  },
  {
    slug: 'what-moves-your-ketones',
    otherNames: ['5b0d1648-ac20-4349-9c71-c97d655c9d2d'],
    title: say('What moves your ketones', 'Qué influye en sus cetonas'),
    preview: say(
      'Why the same day of eating can bring another number.',
      'Por qué un mismo día de comidas puede dar otro número.',
    ),
    minutes: 3,
    picture: 'trend',
    plans: ['reversal', 'diabetes-management'],
    body: [
      paragraph(
        say(
          'Ketones rise when your body burns fat for energy. More carbs or more protein than planned can lower them, and so can a new medicine.',
          'Las cetonas suben cuando su cuerpo usa la grasa como energía. Más carbohidratos o más proteína de lo previsto pueden bajarlas, y también un medicamento nuevo.',
        ),
      ),
      paragraph(
        say(
          'The time of day counts as well: in the morning they are often at their lowest. Measure when your care team has suggested it, so that your numbers can be compared.',
          'También cuenta la hora: por la mañana suelen estar más bajas. Mídase cuando se lo haya indicado su equipo de atención, para que sus números se puedan comparar.',
        ),
      ),
    ],
  },
  {
    slug: 'what-moves-your-weight',
    otherNames: ['cda6f3e1-6cae-452d-87ce-e43596231bc9'],
    title: say('What moves your weight', 'Qué influye en su peso'),
    preview: say(
      'Small ups and downs are normal. What counts is the trend.',
      'Los pequeños altibajos son normales. Lo que cuenta es la tendencia.',
    ),
    minutes: 3,
    picture: 'walk',
    body: [
      paragraph(
        say(
          'Your weight can change by a few pounds within a day. Water, salt, and the time of your last meal are enough for that.',
          'Su peso puede variar unas libras en un mismo día. Para eso bastan el agua, la sal y la hora de la última comida.',
        ),
      ),
      paragraph(
        say(
          'Step on the scale before breakfast, in similar clothes. Then your numbers are easier to compare, and the line of several weeks shows where you are going.',
          'Súbase a la báscula antes del desayuno, con ropa parecida. Así es más fácil comparar los números, y la línea de varias semanas muestra hacia dónde va.',
        ),
      ),
    ],
  },
  {
    slug: 'understand-your-a1c',
    title: say('Understand your A1c', 'Entienda su A1c'),
    preview: say(
      'It reflects your average glucose over the past two to three months.',
      'Refleja su nivel promedio de glucosa de los últimos dos o tres meses.',
    ),
    minutes: 3,
    picture: 'trend',
    body: [
      paragraph(
        say(
          'Your meter shows this moment. The A1c comes from a lab, and looks back over two to three months: the good weeks and the hard ones together.',
          'Su medidor muestra este momento. La A1c viene de un laboratorio y mira hacia atrás dos o tres meses: las semanas buenas y las difíciles juntas.',
        ),
      ),
      paragraph(
        say(
          'Your physician goes through the result with you, and tells you which value you are aiming for.',
          'Su médico revisa el resultado con usted y le dice qué valor es su meta.',
        ),
      ),
    ],
  },
  {
    slug: 'act-on-low-glucose',
    otherNames: ['low-glucose'],
    kind: 'video',
    title: say('Know what to do about low glucose', 'Sepa qué hacer si le baja la glucosa'),
    preview: say(
      'Shaky, sweaty or confused? Three steps that you should know by heart.',
      '¿Temblores, sudor o confusión? Tres pasos que conviene saber de memoria.',
    ),
    minutes: 3,
    picture: 'meter',
    body: [
      video(`${outsideUrl}/videos/act-on-low-glucose.mp4`),
      paragraph(
        say(
          'If you feel shaky, sweaty or confused, take juice or glucose tablets right away, also when you eat few carbs. Measure again after 15 minutes.',
          'Si siente temblores, sudor o confusión, tome de inmediato jugo o tabletas de glucosa, aunque coma pocos carbohidratos. Vuelva a medirse a los 15 minutos.',
        ),
      ),
      paragraph(
        say(
          'Call 911 if you don’t get better. Afterwards tell your care team about it, even if it has passed.',
          'Si no mejora, llame al 911. Después avise a su equipo de atención, aunque ya haya pasado.',
        ),
      ),
    ],
  },
  {
    slug: 'check-your-feet',
    kind: 'video',
    title: say('Check your feet', 'Revise sus pies'),
    preview: say(
      'Two minutes each evening, with a mirror if you need one.',
      'Dos minutos cada noche, con un espejo si lo necesita.',
    ),
    minutes: 3,
    picture: 'walk',
    body: [
      video(`${outsideUrl}/videos/check-your-feet.mp4`),
      paragraph(
        say(
          'Look for cuts, blisters and redness every day, between the toes and on the soles, too. A mirror on the floor helps if you can’t bend down.',
          'Busque cortes, ampollas y enrojecimiento todos los días, también entre los dedos y en las plantas. Un espejo en el piso ayuda si no puede agacharse.',
        ),
      ),
      paragraph(
        say(
          'Tell your care team about any sore right away.',
          'Si tiene una herida, avise enseguida a su equipo de atención.',
        ),
      ),
    ],
  },
]
