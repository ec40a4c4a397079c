import type { Subject } from '../server/Subject'
import { escapeHtml, webPage } from '../server/webPage'
import { sendClip } from '../videos/sendClip'
import { languageOfBrowser } from './languageOfBrowser'

/**
 * Every page of the outside world that the app only opens, and the videos there. Each page says which one it stands for,
 * and what came with it.
 */
export const standIns: Subject = {
  start: app => {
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
