import type { ContentBlock } from '@zelto/wire/content'
import { findContent, type ContentItem, contentIn } from '../content/library'
import type { BilingualText } from '../language'
import type { Feature } from '../server/Feature'
import { escapeHtml, webPage } from '../server/webPage'
import { localeForPage } from './localeForPage'
import { makePdf } from './makePdf'

const PDF_PATH = '/resources/files/cheat-sheet.pdf'

/** Pages that the app has no screen for. */
const PAGES: Record<string, BilingualText> = {
  '/food-guide': ['Food Guide', 'Guía de alimentos'],
  '/terms': ['Terms of use', 'Condiciones de uso'],
  '/tos': ['Terms of Service', 'Términos de Servicio'],
  '/privacy': ['Privacy Policy', 'Política de Privacidad'],
}

const linkList = (links: (readonly [address: string, text: string])[]) =>
  `<ul>${links.map(([address, text]) => `<li><a href="${escapeHtml(address)}">${escapeHtml(text)}</a></li>`).join('')}</ul>`

/** Only the paragraphs. The app itself shows the whole article, with its tables and pictures. */
const textOf = (block: ContentBlock) =>
  block._type === 'block' ? `<p>${escapeHtml(block.children.map(({ text }) => text).join(''))}</p>` : ''

const bodyOf = ({ content, preview }: ContentItem) =>
  content._type === 'article' ? content.body.map(textOf).join('\n') : `<p>${escapeHtml(preview)}</p>`

/** The resource centre, and pages of the website that the app has no screen for. */
export const webPages: Feature = {
  addRoutes: (app, context) => {
    app.get(PDF_PATH, async (_request, reply) =>
      reply.type('application/pdf').send(makePdf('Zelto Cheat Sheet')),
    )
    // A link that looks like a page of the website, but redirects to another site.
    app.get('/resources/partner', async (_request, reply) =>
      reply.redirect(`${context.outsideUrl}/elsewhere`),
    )

    const resourcePage = (slug: string, locale: ReturnType<typeof localeForPage>) => {
      const { language, say, outsideUrl } = locale
      const center = say('Resource Center', 'Centro de recursos')
      const guides = contentIn(locale)
        .slice(0, 8)
        .map(item => [`/resources/guides/${item.slug}`, item.title] as const)
      const item = findContent(locale, slug)
      const title = item?.title ?? center
      const more = linkList([
        ['/care-plan', say('Your care plan', 'Su plan de atención')],
        [PDF_PATH, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
        ['/resources/partner', say('Our partner', 'Nuestro socio')],
        [`${outsideUrl}/elsewhere`, say('A cooking club', 'Un club de cocina')],
      ])
      return webPage({
        language,
        title,
        // The app opens this menu by adding the class "toggled", and expects it to cover the page.
        style: `nav { left: 0; right: 0; z-index: 1; } nav ul { display: none; }
          nav.toggled ul { display: block; min-height: 100vh; }`,
        body: `<nav><div class="nav-logo" style="min-height: 60px">Zelto</div>${linkList([['/resources', center], ...guides])}</nav>
<main id="page"><h1>${escapeHtml(title)}</h1>
${item ? bodyOf(item) : linkList(guides)}
${more}</main>`,
      })
    }
    app.get('/resources', async (request, reply) =>
      reply.type('text/html').send(resourcePage('', localeForPage(request, context))),
    )
    app.get<{ Params: { '*': string } }>('/resources/*', async (request, reply) => {
      const slug = request.params['*'].split('/').filter(Boolean).at(-1) ?? ''
      return reply.type('text/html').send(resourcePage(slug, localeForPage(request, context)))
    })

    for (const [path, titles] of Object.entries(PAGES))
      app.get(path, async (request, reply) => {
        const { language, say, site } = localeForPage(request, context)
        const title = say(...titles)
        const links = linkList([
          ...Object.entries(PAGES).map(([address, text]) => [address, say(...text)] as const),
          ['/care-plan', say('Your care plan', 'Su plan de atención')],
          [site + PDF_PATH, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
        ])
        return reply
          .type('text/html')
          .send(webPage({ language, title, body: `<main><h1>${title}</h1>${links}</main>` }))
      })
  },
}
