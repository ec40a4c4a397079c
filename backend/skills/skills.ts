import type { SkillTemplate } from '@zelto/wire/skills'
import { languageOf, sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { siteOf } from '../server/siteOf'
import { escapeHtml, webPage } from '../server/webPage'
import { localeForPage } from '../webPages/localeForPage'
import { LESSONS } from './lessons'

/** Short lessons, each on a page of the website. */
export const skills: Feature = {
  addRoutes: (app, context) => {
    app.get<{ Querystring: { location?: string } }>(
      '/api/v1/actions/templates',
      async (request): Promise<SkillTemplate[]> => {
        const say = sayIn(languageOf(context.requirePerson(request)))
        if (request.query.location !== 'skills') return []
        return LESSONS.map(({ slug, title }, index) => ({
          id: slug,
          title: say(...title),
          // The app has to handle whole addresses and paths, so the first one has a whole address.
          url: `${index ? '' : siteOf(request)}/skills/${slug}`,
        }))
      },
    )

    app.get<{ Params: { slug: string } }>('/skills/:slug', async (request, reply) => {
      const lesson = LESSONS.find(({ slug }) => slug === request.params.slug)
      if (!lesson) throw new HttpError(404, 'Not found')
      const { language, say } = localeForPage(request, context)
      const title = say(...lesson.title)
      const steps = lesson.steps.map(step => `<li>${escapeHtml(say(...step))}</li>`).join('')
      const body = `<main><h1>${escapeHtml(title)}</h1><p>${escapeHtml(say(...lesson.text))}</p><ol>${steps}</ol></main>`
      return reply.type('text/html').send(webPage({ language, title, body }))
    })
  },
}
