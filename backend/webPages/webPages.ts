import type { BilingualText } from '../language'
import type { Feature } from '../server/Feature'
import { webPage } from '../server/webPage'
import { type Link, linkList } from './linkList'
import { localeForPage } from './localeForPage'
import { CHEAT_SHEET_PATH } from './resourceCenter'

/** The titles of the pages, by their paths. */
const PAGES: Record<string, BilingualText> = {
  '/food-guide': ['Food Guide', 'Guía de alimentos'],
  '/terms': ['Terms of use', 'Condiciones de uso'],
  '/tos': ['Terms of Service', 'Términos de Servicio'],
  '/privacy': ['Privacy Policy', 'Política de Privacidad'],
}

/** Pages of the website that the app has no screen for. Each contains only links to the others. */
export const webPages: Feature = {
  addRoutes: (app, context) => {
    for (const [path, titles] of Object.entries(PAGES))
      app.get(path, async (request, reply) => {
        const { language, say, site } = localeForPage(request, context)
        const title = say(...titles)
        const links = linkList([
          ...Object.entries(PAGES).map(([address, text]): Link => [address, say(...text)]),
          ['/care-plan', say('Your care plan', 'Su plan de atención')],
          [site + CHEAT_SHEET_PATH, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
        ])
        const body = `<main><h1>${title}</h1>${links}</main>`
        return reply.type('text/html').send(webPage({ language, title, body }))
      })
  },
}
