/*
 * Builds one article about ketones as a list with a single entry, whose `body` is a flat sequence
 * of blocks in reading order. Each text goes to `say` as an English and a Spanish wording, so the
 * structure is written once and serves both languages. Block helpers wrap these texts, and
 * `callout` takes whole blocks after its colour and title, while `paragraph`, `colored` and `link`
 * take pieces of a line. Films and the outside link hang on `outsideUrl`, the link to the next
 * article on `site`.
 */
import type { MakeArticles } from '../Article'
import {
  bullet,
  callout,
  colored,
  heading,
  image,
  link,
  paragraph,
  quote,
  step,
  strong,
  video,
} from '../blocks'
import { pictureUrl } from '../Locale'

/** Has all that can stand in a callout. */
export const whatKetonesTellYou: MakeArticles = locale => {
  // The locale is unpacked here and not in the parameter list, because `pictureUrl` below needs
  // the whole object. `say` is called without its object, so it must not depend on `this`.
  const { say, site, outsideUrl } = locale
  // Pieces of one line bring their own spaces and punctuation: "which range is " ends with a
  // space, then come the bold words, then ".". Trimming a text in either language would glue words
  // together. The first argument of `bullet` and `step` is a depth and not a count: the three
  // steps all have 1, and the two bullets with 2 belong to the one about the box above them. The
  // last link contains the id of its target, so a change of that id has to be repeated here.
  return [
    {
      slug: 'what-ketones-tell-you',
      title: say('What your ketones tell you', 'Qué le dicen sus cetonas'),
      preview: say(
        'Your body makes ketones when it burns fat for energy.',
        'Su cuerpo produce cetonas cuando usa la grasa como energía.',
      ),
      minutes: 3,
      picture: 'avocado',
      plans: ['reversal', 'diabetes-management'],
      body: [
        heading(2, say('Where they come from', 'De dónde vienen')),
        paragraph(
          say(
            'When there is little glucose, your liver turns fat into ketones, and your brain and your muscles run on them. This is called nutritional ketosis.',
            'Cuando hay poca glucosa, su hígado convierte la grasa en cetonas, y con ellas funcionan el cerebro y los músculos. Esto se llama cetosis nutricional.',
          ),
        ),
        callout(
          'blue',
          say('Good to know', 'Es bueno saberlo'),
          paragraph(
            say('Your care team tells you which range is ', 'Su equipo de atención le dirá qué rango es '),
            strong(say('right for you', 'adecuado para usted')),
            '.',
          ),
          bullet(1, say('Measure at the same time of day.', 'Mídase a la misma hora del día.')),
          bullet(1, say('Keep your strips in their box.', 'Guarde las tiras en su caja.')),
          bullet(2, say('Away from heat', 'Lejos del calor')),
          bullet(2, say('Away from the bathroom', 'Lejos del baño')),
        ),
        heading(2, say('How to measure them', 'Cómo medirlas')),
        video(`${outsideUrl}/videos/measure-your-ketones.mp4`),
        step(1, say('Put a ketone strip into your meter.', 'Ponga una tira de cetonas en su medidor.')),
        step(1, say('Prick the side of a fingertip.', 'Pínchese un lado de la yema del dedo.')),
        step(1, say('Touch the drop with the strip.', 'Toque la gota con la tira.')),
        callout(
          'green',
          say('What it looks like', 'Cómo se ve'),
          image(
            pictureUrl(locale, 'meter'),
            say('The strip goes in at the top.', 'La tira entra por arriba.'),
          ),
          colored(
            'green',
            say('The number appears after ten seconds. ', 'El número aparece a los diez segundos. '),
            link(say('Watch the whole film', 'Ver la película completa'), `${outsideUrl}/elsewhere`),
          ),
        ),
        heading(2, say('When to get help', 'Cuándo pedir ayuda')),
        callout(
          'purple',
          say('This is an emergency', 'Esto es una emergencia'),
          colored(
            'purple',
            say(
              'Vomiting, belly pain or trouble breathing can mean that your ketones are too high. ',
              'El vómito, el dolor abdominal o la dificultad para respirar pueden indicar cetonas demasiado altas. ',
            ),
            strong(say('Seek emergency care at once', 'Busque atención de emergencia de inmediato')),
            say(', even if your glucose looks normal.', ', aunque su glucosa parezca normal.'),
          ),
        ),
        quote(
          say(
            '“At first I only saw a number. Now I know what my evening has to do with it.”',
            '“Al principio solo veía un número. Ahora sé qué tiene que ver con mi noche”.',
          ),
        ),
        paragraph(
          say('Next: ', 'A continuación: '),
          link(
            say('what moves your ketones', 'qué influye en sus cetonas'),
            `${site}/discover/content/5b0d1648-ac20-4349-9c71-c97d655c9d2d`,
          ),
        ),
      ],
    },
  ]
}
