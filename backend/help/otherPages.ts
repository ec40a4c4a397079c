import { sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { webPage } from '../server/webPage'
import { formPage } from './formPage'
import { languageOfBrowser } from './languageOfBrowser'

const FEEDBACK_FORM = '/forms/content-feedback'
/** The name of the form's field for the id of a food or recipe. The app puts it into the address. */
const ITEM_FIELD = 'entry.1320641055'

/** The form for feedback about foods and recipes, and a page that has nothing to do with the programme. */
export const otherPages: Feature = {
  addRoutes: app => {
    app.get<{ Querystring: Record<string, string> }>(FEEDBACK_FORM, async (request, reply) =>
      reply.type('text/html').send(
        formPage({
          language: languageOfBrowser(request),
          title: ['What doesn’t look accurate?', '¿Qué dato no parece correcto?'],
          action: FEEDBACK_FORM,
          fields: [
            {
              name: ITEM_FIELD,
              label: ['Number of the food or recipe', 'Número del alimento o de la receta'],
              value: request.query[ITEM_FIELD],
            },
            { name: 'feedback', label: ['Your feedback', 'Sus comentarios'], isLong: true },
          ],
        }),
      ),
    )
    app.post(FEEDBACK_FORM, async (_request, reply) => reply.code(204).send())

    app.get('/elsewhere', async (request, reply) => {
      const language = languageOfBrowser(request)
      const say = sayIn(language)
      const title = say('A cooking club', 'Un club de cocina')
      const text = say(
        'We cook together on Thursdays. This website doesn’t belong to Zelto.',
        'Cocinamos juntos los jueves. Este sitio web no es de Zelto.',
      )
      return reply
        .type('text/html')
        .send(webPage({ language, title, body: `<main><h1>${title}</h1><p>${text}</p></main>` }))
    })
  },
}
