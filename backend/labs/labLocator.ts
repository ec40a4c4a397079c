import { languageOfBrowser } from '../help/languageOfBrowser'
import { sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { webPage } from '../server/webPage'

const LABS = [
  ['12 Harbor Street, San Francisco', '7:00 – 15:00'],
  ['480 Mill Road, Oakland', '6:30 – 14:00'],
  ['9 Station Square, San Jose', '8:00 – 16:30'],
] as const

/** The page on which a lab company lists its labs. */
export const labLocator: Feature = {
  addRoutes: app => {
    app.get('/sites/www.labcorp.example/labs-and-appointments', async (request, reply) => {
      const language = languageOfBrowser(request)
      const title = sayIn(language)('Labs near you', 'Laboratorios cerca de usted')
      const rows = LABS.map(([address, hours]) => `<li>${address}<br>${hours}</li>`)
      return reply
        .type('text/html')
        .send(webPage({ language, title, body: `<main><h1>${title}</h1><ul>${rows.join('')}</ul></main>` }))
    })
  },
}
