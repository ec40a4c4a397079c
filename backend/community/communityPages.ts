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
  .posts { list-style: none; padding: 0; }
  .posts li { border-top: 1px solid #c4ccd4; padding: 8px 0; }
  .author { color: #5b6671; margin: 0; }
  .chosen { background: #fff4d1; }
  form { display: grid; gap: 8px; justify-items: start; }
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
          body: `<header>${title}</header><main></main>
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
