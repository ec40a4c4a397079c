import type { SkillTemplate } from '@zelto/wire/skills'
import { languageOf, sayIn } from '../language'
import { Refusal } from '../server/refusal'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { escapeHtml, webPage } from '../server/webPage'
import { editionForPage } from '../webPages/editionForPage'
import { LESSONS } from './lessons'

/** Short lessons, each on a page of the website. */
export const skills: Subject = {
  start: (app, context) => {
    app.get<{ Querystring: { location?: string } }>(
      '/api/v1/actions/templates',
      async (request): Promise<SkillTemplate[]> => {
        const say = sayIn(languageOf(context.callerOf(request)))
        if (request.query.location !== 'skills') return []
        return LESSONS.map(({ slug, title }, index) => ({
          id: slug,
          title: say(...title),
          // Both forms occur.
          url: `${index ? '' : siteOf(request)}/skills/${slug}`,
        }))
      },
    )

    app.get<{ Params: { slug: string } }>('/skills/:slug', async (request, reply) => {
      const lesson = LESSONS.find(({ slug }) => slug === request.params.slug)
      if (!lesson) throw new Refusal(404, 'Not found')
      const { language, say } = editionForPage(request, context)
      const title = say(...lesson.title)
      const steps = lesson.steps.map(step => `<li>${escapeHtml(say(...step))}</li>`).join('')
      const body = `<main><h1>${escapeHtml(title)}</h1><p>${escapeHtml(say(...lesson.text))}</p><ol>${steps}</ol></main>`
      return reply.type('text/html').send(webPage({ language, title, body }))
    })
  },
}
