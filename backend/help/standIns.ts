import type { Feature } from '../server/Feature'
import { escapeHtml, webPage } from '../server/webPage'
import { sendClip } from '../videos/sendClip'
import { languageOfBrowser } from './languageOfBrowser'

/**
 * Stands in for all other websites that the app opens, and for videos on them. Each page shows the address that was meant, and the
 * parameters that the app has sent.
 */
export const standIns: Feature = {
  addRoutes: app => {
    app.get<{ Params: { '*': string }; Querystring: Record<string, string> }>(
      '/sites/*',
      async (request, reply) => {
        const address = request.params['*']
        const language = languageOfBrowser(request)
        const rows = Object.entries(request.query).map(
          ([name, value]) => `<li>${escapeHtml(name)}: ${escapeHtml(value)}</li>`,
        )
        const text = language === 'es' ? 'Aquí estaría esta página.' : 'This page would be here.'
        const body = `<main><h1>${escapeHtml(address).replaceAll('/', '<wbr>/')}</h1><p>${text}</p><ul>${rows.join('')}</ul></main>`
        return reply.type('text/html').send(webPage({ language, title: address, body }))
      },
    )
    app.get('/videos/:name', async (_request, reply) => sendClip(reply))
  },
}
