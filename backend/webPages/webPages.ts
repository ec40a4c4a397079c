import type { ContentBlock } from '@zelto/wire/content'
import { findPiece, type Piece, piecesIn } from '../content/library'
import type { Text } from '../language'
import type { Subject } from '../server/Subject'
import { escapeHtml, webPage } from '../server/webPage'
import { editionForPage } from './editionForPage'
import { makePdf } from './makePdf'

const PDF = '/resources/files/cheat-sheet.pdf'

/** Pages that the app has no screen for. */
const PAGES: Record<string, Text> = {
  '/food-guide': ['Food Guide', 'Guía de alimentos'],
  '/terms': ['Terms of use', 'Condiciones de uso'],
  '/tos': ['Terms of Service', 'Términos de Servicio'],
  '/privacy': ['Privacy Policy', 'Política de Privacidad'],
}

const linkList = (links: (readonly [address: string, text: string])[]) =>
  `<ul>${links.map(([address, text]) => `<li><a href="${escapeHtml(address)}">${escapeHtml(text)}</a></li>`).join('')}</ul>`

/** Only the texts: the app shows the whole article. */
const textOf = (block: ContentBlock) =>
  block._type === 'block' ? `<p>${escapeHtml(block.children.map(({ text }) => text).join(''))}</p>` : ''

const bodyOf = ({ content, preview }: Piece) =>
  content._type === 'article' ? content.body.map(textOf).join('\n') : `<p>${escapeHtml(preview)}</p>`

/** The resource centre, and pages of the website that the app has no screen for. */
export const webPages: Subject = {
  start: (app, context) => {
    app.get(PDF, async (_request, reply) => reply.type('application/pdf').send(makePdf('Zelto Cheat Sheet')))
    // A page of the website that leads away from it.
    app.get('/resources/partner', async (_request, reply) =>
      reply.redirect(`${context.outsideUrl}/elsewhere`),
    )

    const resourcePage = (slug: string, edition: ReturnType<typeof editionForPage>) => {
      const { language, say, outsideUrl } = edition
      const center = say('Resource Center', 'Centro de recursos')
      const guides = piecesIn(edition)
        .slice(0, 8)
        .map(piece => [`/resources/guides/${piece.slug}`, piece.title] as const)
      const piece = findPiece(edition, slug)
      const title = piece?.title ?? center
      const more = linkList([
        ['/care-plan', say('Your care plan', 'Su plan de atención')],
        [PDF, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
        ['/resources/partner', say('Our partner', 'Nuestro socio')],
        [`${outsideUrl}/elsewhere`, say('A cooking club', 'Un club de cocina')],
      ])
      return webPage({
        language,
        title,
        // The app lays the menu over the page.
        style: `nav { left: 0; right: 0; z-index: 1; } nav ul { display: none; }
          nav.toggled ul { display: block; min-height: 100vh; }`,
        body: `<nav><div class="nav-logo" style="min-height: 60px">Zelto</div>${linkList([['/resources', center], ...guides])}</nav>
<main id="page"><h1>${escapeHtml(title)}</h1>
${piece ? bodyOf(piece) : linkList(guides)}
${more}</main>`,
      })
    }
    app.get('/resources', async (request, reply) =>
      reply.type('text/html').send(resourcePage('', editionForPage(request, context))),
    )
    app.get<{ Params: { '*': string } }>('/resources/*', async (request, reply) => {
      const slug = request.params['*'].split('/').filter(Boolean).at(-1) ?? ''
      return reply.type('text/html').send(resourcePage(slug, editionForPage(request, context)))
    })

    for (const [path, titles] of Object.entries(PAGES))
      app.get(path, async (request, reply) => {
        const { language, say, site } = editionForPage(request, context)
        const title = say(...titles)
        const links = linkList([
          ...Object.entries(PAGES).map(([address, text]) => [address, say(...text)] as const),
          ['/care-plan', say('Your care plan', 'Su plan de atención')],
          [site + PDF, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
        ])
        return reply
          .type('text/html')
          .send(webPage({ language, title, body: `<main><h1>${title}</h1>${links}</main>` }))
      })
  },
}
