import { sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { escapeHtml, webPage } from '../server/webPage'
import { sendClip } from '../videos/sendClip'
import { languageOfBrowser } from './languageOfBrowser'

/**
 * Stands in for all other websites that the app opens, and for videos on them. Each page shows the address that was meant, and
 * above it, in a frame, what the app has sent.
 */
export const standIns: Feature = {
  addRoutes: app => {
    app.get<{ Params: { '*': string }; Querystring: Record<string, string> }>(
      '/sites/*',
      async (request, reply) => {
        const address = request.params['*']
        const language = languageOfBrowser(request)
        const say = sayIn(language)
        const handedOver = Object.values(request.query).filter(Boolean).join(', ')
        const remarks = [
          say('This page would be here.', 'Aquí estaría esta página.'),
          handedOver &&
            `${say('The app hands over:', 'La aplicación le entrega:')} ${escapeHtml(handedOver)}`,
        ]
        const body = `<aside class="standIn">${remarks.filter(Boolean).join('<br>')}</aside>
<main><h1>${escapeHtml(address).replaceAll('/', '<wbr>/')}</h1></main>`
        return reply.type('text/html').send(webPage({ language, title: address, body }))
      },
    )
    app.get('/videos/:name', async (_request, reply) => sendClip(reply))
  },
}
