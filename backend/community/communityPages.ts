import { randomUUID } from 'node:crypto'
import { insuredUser } from '../insurance/insuredUser'
import type { Person } from '../people'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { pageScript, webPage } from '../server/webPage'
import { editionForPage } from '../webPages/editionForPage'
import { makePosts } from './posts'

const SCRIPT = pageScript(import.meta.url, './communityPage.js')

const STYLE = `
  body { background: #f9fafb; }
  header h1 { max-width: 560px; margin: 0 auto; }
  form, .post { margin-bottom: 16px; padding: 16px; border: 1px solid #d6d9dd; border-radius: 12px; background: white; }
  .post p { white-space: pre-line; }
  .post > a { font-weight: 600; text-decoration: none; }
  .post > :last-child { margin-bottom: 0; }
  .author { display: flex; align-items: center; gap: 12px; margin-bottom: 12px; font-weight: 600; }
  .sign { flex: none; width: 40px; border-radius: 20px; line-height: 40px; text-align: center;
    background: #e2f6ff; color: #0d4681; }
  .sign1 { background: #c7edd2; color: #004516; }
  .sign2 { background: #ffeacc; color: #7f3a05; }
  .sign3 { background: #efe7f4; color: #3f2f78; }
  .chosen { border-color: #ff9500; background: #fff9ef; }
  form button { margin-top: 12px; }
  form p:not(:empty) { margin: 12px 0 0; }
  form p:empty { margin: 0; }
`

/** What each person has written since the start. */
const ownPosts = personData((_person: Person): { id: string; author: string; content: string }[] => [])

/** The community's page, which is one for all its addresses. Only a post needs the token. */
export const communityPages: Subject = {
  start: (app, context) => {
    app.get('/community/', async (request, reply) => {
      const { language, say } = editionForPage(request, context)
      const title = say('Community', 'Comunidad')
      const words = {
        title,
        write: say('Write a new post', 'Escriba una publicación'),
        send: say('Post', 'Publicar'),
        notSent: say('That was not posted. Please try again.', 'No se publicó. Inténtelo de nuevo.'),
        comments: say('Comments', 'Comentarios'),
        all: say('All posts', 'Todas las publicaciones'),
        carePlan: say('Your care plan', 'Su plan de atención'),
        resources: say('Resource Center', 'Centro de recursos'),
        elsewhere: say('A cooking club', 'Un club de cocina'),
        elsewhereAddress: `${context.outsideUrl}/elsewhere`,
      }
      const written = context.people.flatMap(ownPosts).map(post => ({ ...post, comments: [] }))
      const data = JSON.stringify({ words, posts: [...written, ...makePosts(say)] })
      return reply.type('text/html').send(
        webPage({
          language,
          title,
          style: STYLE,
          // A text of a person must not end the element.
          body: `<header><h1>${title}</h1></header><main></main>
<script type="application/json" id="data">${data.replaceAll('<', String.raw`\u003c`)}</script>`,
          script: SCRIPT,
        }),
      )
    })

    app.post<{ Body: { text?: unknown } }>('/community/posts', async request => {
      const person = context.callerOf(request)
      const { text } = request.body ?? {}
      if (typeof text !== 'string' || !text.trim()) throw new Refusal(400, 'A post needs a text')
      const post = { id: randomUUID(), author: insuredUser(person).firstName!, content: text }
      ownPosts(person).unshift(post)
      return post
    })
  },
}
