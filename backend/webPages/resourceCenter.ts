import type { ContentBlock } from '@zelto/wire/content'
import { contentIn, type ContentItem, findContent } from '../content/library'
import type { Locale } from '../content/Locale'
import type { Feature } from '../server/Feature'
import { escapeHtml, webPage } from '../server/webPage'
import { type Link, linkList } from './linkList'
import { localeForPage } from './localeForPage'
import { makePdf } from './makePdf'

export const CHEAT_SHEET_PATH = '/resources/files/cheat-sheet.pdf'

/** The app opens this menu by adding the class "toggled", and expects it to cover the page. */
const MENU_STYLE = `nav { left: 0; right: 0; z-index: 1; padding: 0 20px; } nav ul { display: none; }
          nav.toggled ul { display: block; min-height: 100vh; }`

/** Only the paragraphs. The app itself shows the whole article, with its tables and pictures. */
const textOf = (block: ContentBlock) =>
  block._type === 'block' ? `<p>${escapeHtml(block.children.map(({ text }) => text).join(''))}</p>` : ''

const articleHtml = ({ content, preview }: ContentItem) =>
  content._type === 'article' ? content.body.map(textOf).join('\n') : `<p>${escapeHtml(preview)}</p>`

const guidesIn = (locale: Locale): Link[] =>
  contentIn(locale)
    .slice(0, 8)
    .map(({ slug, title }) => [`/resources/guides/${slug}`, title])

/** Creates a page of the resource centre: an article, or the list of guides if there is none. */
const resourcePage = (locale: Locale, article?: ContentItem) => {
  const { language, say, outsideUrl } = locale
  const centerTitle = say('Resource Center', 'Centro de recursos')
  const title = article?.title ?? centerTitle
  const guides = guidesIn(locale)
  const menu = linkList([['/resources', centerTitle], ...guides])
  const otherPages = linkList([
    ['/care-plan', say('Your care plan', 'Su plan de atención')],
    [CHEAT_SHEET_PATH, say('Cheat sheet (PDF)', 'Guía rápida (PDF)')],
    ['/resources/partner', say('Our partner', 'Nuestro socio')],
    [`${outsideUrl}/elsewhere`, say('A cooking club', 'Un club de cocina')],
  ])
  return webPage({
    language,
    title,
    style: MENU_STYLE,
    body: `<nav><div class="nav-logo" style="min-height: 60px">Zelto</div>${menu}</nav>
<main id="page"><h1>${escapeHtml(title)}</h1>
${article ? articleHtml(article) : linkList(guides)}
${otherPages}</main>`,
  })
}

/** The website's resource centre, with some of the articles as web pages. */
export const resourceCenter: Feature = {
  addRoutes: (app, context) => {
    app.get('/resources', async (request, reply) =>
      reply.type('text/html').send(resourcePage(localeForPage(request, context))),
    )
    app.get<{ Params: { '*': string } }>('/resources/*', async (request, reply) => {
      const locale = localeForPage(request, context)
      // The last part of the path is the article's slug.
      const slug = request.params['*'].split('/').filter(Boolean).at(-1) ?? ''
      return reply.type('text/html').send(resourcePage(locale, findContent(locale, slug)))
    })
    app.get(CHEAT_SHEET_PATH, async (_request, reply) =>
      reply.type('application/pdf').send(makePdf('Zelto Cheat Sheet')),
    )
    // A link that looks like a page of the website, but redirects to another site.
    app.get('/resources/partner', async (_request, reply) =>
      reply.redirect(`${context.outsideUrl}/elsewhere`),
    )
  },
}
