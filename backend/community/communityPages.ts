import { randomUUID } from 'node:crypto'
import { identityOf } from '../identity/identityOf'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { pageScript, webPage } from '../server/webPage'
import { localeForPage } from '../webPages/localeForPage'
import { makePosts } from './posts'

const SCRIPT = pageScript(import.meta.url, './communityPage.js')

const STYLE = `
  header h1 { max-width: 560px; margin: 0 auto; }
  form, .post { margin-bottom: 16px; padding: 20px; border: 1px solid #e2ecf3; border-radius: 20px; background: white;
    box-shadow: 0 6px 20px rgba(22, 56, 76, .08); }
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

/** The posts that a person has written since the back end was started, the newest first. */
const writtenPostsOf = perPerson((_person: Person): { id: string; author: string; content: string }[] => [])

/**
 * The community, which is a single web page. Its script shows the posts, or the one in the address. Everybody can read the page,
 * but a new post needs a session.
 */
export const communityPages: Feature = {
  addRoutes: (app, context) => {
    app.get('/community/', async (request, reply) => {
      const { language, say } = localeForPage(request, context)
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
      const written = context.people.flatMap(writtenPostsOf).map(post => ({ ...post, comments: [] }))
      const data = JSON.stringify({ words, posts: [...written, ...makePosts(say)] })
      return reply.type('text/html').send(
        webPage({
          language,
          title,
          style: STYLE,
          // Without "<", no post can close the script element and add a script of its own.
          body: `<header><h1>${title}</h1></header><main></main>
<script type="application/json" id="data">${data.replaceAll('<', String.raw`\u003c`)}</script>`,
          script: SCRIPT,
        }),
      )
    })

    app.post<{ Body: { text?: unknown } }>('/community/posts', async request => {
      const person = context.requirePerson(request)
      const { text } = request.body ?? {}
      if (typeof text !== 'string' || !text.trim()) throw new HttpError(400, 'A post needs a text')
      const post = { id: randomUUID(), author: identityOf(person).first_name!, content: text }
      writtenPostsOf(person).unshift(post)
      return post
    })
  },
}
