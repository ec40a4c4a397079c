import { type Language, sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { escapeHtml, webPage } from '../server/webPage'
import { formPage } from './formPage'
import { HELP_PAGES, type HelpPage } from './helpPages'

const LANGUAGES: Partial<Record<string, Language>> = { 'en-us': 'en', 'es-us': 'es' }

const NEW_REQUEST = 'requests/new'

/** The header of each page. The app hides it, because it has a bar of its own. */
const header = (language: Language) =>
  `<header>${sayIn(language)('Zelto Support Center', 'Centro de soporte de Zelto')}</header>`

/** Creates the HTML of a help page. */
const renderHelpPage = (
  site: string,
  language: Language,
  { title, texts, steps = [], related }: HelpPage,
) => {
  const say = sayIn(language)
  const heading = escapeHtml(say(...title))
  const link = (path: string) =>
    `<li><a href="${site}/${path}">${escapeHtml(say(...HELP_PAGES[path]!.title))}</a></li>`
  return webPage({
    language,
    title: say(...title),
    body: `${header(language)}<main><h1>${heading}</h1>
${texts.map(text => `<p>${escapeHtml(say(...text))}</p>`).join('')}
${steps.length ? `<ol>${steps.map(step => `<li>${escapeHtml(say(...step))}</li>`).join('')}</ol>` : ''}
<h2>${say('More help', 'Más ayuda')}</h2><ul>${related.map(link).join('')}</ul>
<p><a class="button" id="zendesk-submit-request" href="${site}/${NEW_REQUEST}">${say(
      'Submit a request',
      'Enviar una solicitud',
    )}</a></p></main>`,
  })
}

/** The pages of the help centre, below /hc/en-us and /hc/es-us. */
export const helpCenter: Feature = {
  addRoutes: app => {
    const renderPath = (locale: string, path: string) => {
      const language = LANGUAGES[locale]
      if (!language) throw new HttpError(404, 'Not found')
      // The address can have a `ticket_form_id`. All kinds of requests use the same form here.
      if (path === NEW_REQUEST)
        return formPage({
          language,
          title: ['Submit a request', 'Enviar una solicitud'],
          header: header(language),
          action: '/requests',
          fields: [
            { name: 'email', label: ['Your email address', 'Su correo electrónico'] },
            { name: 'subject', label: ['What do you need help with?', '¿En qué necesita ayuda?'] },
            { name: 'body', label: ['Please describe your issue', 'Describa su problema'], isLong: true },
          ],
        })
      const page = HELP_PAGES[path]
      if (!page) throw new HttpError(404, 'Not found')
      return renderHelpPage(`/hc/${locale}`, language, page)
    }
    app.get<{ Params: { locale: string; '*'?: string } }>('/hc/:locale', async ({ params }, reply) =>
      reply.type('text/html').send(renderPath(params.locale, '')),
    )
    app.get<{ Params: { locale: string; '*': string } }>('/hc/:locale/*', async ({ params }, reply) =>
      reply.type('text/html').send(renderPath(params.locale, params['*'])),
    )
  },
}
