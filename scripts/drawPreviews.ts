// Draws what applicants see of History and of the community (app/static/images/enrollment). Only needed when those pictures
// should change: npm run bundle:web && npx tsx scripts/drawPreviews.ts
import { mkdirSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { color } from '@zelto/tokens/color'
import { communityPosts } from '@zelto/translations/catalogs/enrollment/communityPosts'
import type { Locator, Page, PageScreenshotOptions } from 'playwright-core'
import { withFewColours } from './fewColours'
import { logIn, openMeasuredPage } from './measuredPage'

const folder = fileURLToPath(new URL('../app/static/images/enrollment/', import.meta.url))

// EnrollmentCommunityScreen and FacadeScreen know the proportions of the posts and of what lies behind them.
const POST = { width: 358, height: 188 }
const PREVIEW = { width: 390, height: 480 }

const topic = (
  name: string,
  ramp: 'oxygenBlue' | 'hydrogenGreen' | 'phosphorousOrange' | 'nitrogenPurple',
) => ({
  name,
  text: color[`${ramp}900`],
  background: color[`${ramp}100`],
})
type Topic = ReturnType<typeof topic>

const QUESTION = topic('Question', 'oxygenBlue')
const RECIPE = topic('Recipe', 'hydrogenGreen')
const WIN = topic('Win', 'phosphorousOrange')
const INSPIRATION = topic('Inspiration', 'nitrogenPurple')
/** The topics of the posts, in order. */
const TOPICS = [WIN, QUESTION, RECIPE, INSPIRATION, WIN, QUESTION, RECIPE, INSPIRATION, WIN]

const STYLE = `
  body { margin: 0; font: 18px/25px 'Source Sans Pro'; color: ${color.carbonGray900}; text-wrap: pretty }
  .post { box-sizing: border-box; width: ${POST.width}px; height: ${POST.height}px; padding: 15px; background: white;
    border: 1px solid ${color.carbonGray300}; border-radius: 12px }
  .top { display: flex; align-items: center; gap: 12px; margin-bottom: 12px; font-weight: 600 }
  .sign { width: 40px; height: 40px; border-radius: 20px; line-height: 40px; text-align: center }
  .topic { margin-left: auto; padding: 0 10px; border-radius: 12px; font-size: 14px }
  .feed { height: ${PREVIEW.height}px; overflow: hidden }
  .card { box-sizing: border-box; height: 248px; margin: 16px 20px; padding: 16px; overflow: hidden;
    border: 1px solid ${color.carbonGray400}; border-radius: 12px }
  .title { width: 120px; height: 12px; border-radius: 6px; background: ${color.carbonGray300} }
  .outline { box-sizing: border-box; width: 286px; height: 150px; margin: 16px auto; border: 1px solid ${color.carbonGray300};
    border-radius: 10px }
  .card svg { display: block; position: static; margin: 8px 0 0 -42px; zoom: 0.94 }`

const postOf = (text: string, { name, text: ink, background }: Topic) => {
  const [writer, words] = text.split(/: (.*)/) as [string, string]
  const paint = `style="color: ${ink}; background: ${background}"`
  const initials = writer.replace(/[^\p{Lu}]/gu, '')
  return `<div class="post"><div class="top"><div class="sign" ${paint}>${initials}</div>${writer}
    <div class="topic" ${paint}>${name}</div></div>${words}</div>`
}

/** Takes the place of the app, whose fonts stay. */
const show = (page: Page, html: string) =>
  page.evaluate(content => (document.body.innerHTML = content), `<style>${STYLE}</style>${html}`)

const draw = async () => {
  const { page, close } = await openMeasuredPage('app', '', {
    viewport: { ...PREVIEW, height: 2 * PREVIEW.height },
    deviceScaleFactor: 2,
  })
  await logIn(page)
  await page.getByRole('tab', { name: 'History' }).click()
  await page.getByText('Past Month').click()
  // Until its charts are there.
  await page.waitForTimeout(5000)
  const save = async (name: string, options: PageScreenshotOptions, target: Page | Locator = page) =>
    writeFileSync(`${folder}${name}.png`, await withFewColours(page, await target.screenshot(options)))
  const clip = { x: 0, y: 0, ...PREVIEW }
  // Without its words, which would stand behind those of the preview.
  const charts = await page.locator('svg').evaluateAll(drawings =>
    drawings.flatMap(drawing => {
      const { left, width } = drawing.getBoundingClientRect()
      // The other pages of History stand beside this one.
      const isChart = width > 200 && left >= 0 && left < innerWidth && drawing.checkVisibility()
      return isChart ? drawing.outerHTML : []
    }),
  )
  const cards = charts.map(chart => `<div class="card"><div class="title"></div>${chart}</div>`)
  await show(page, `<div class="feed">${cards.join('')}</div>`)
  await save('history_facade', { clip, omitBackground: true })

  // In a wide window the sample posts, which are as wide, hide these outlines. On a phone they show between the posts.
  await show(page, `<div class="feed">${'<div class="outline"></div>'.repeat(3)}</div>`)
  await save('community-teaser-bg', { clip, omitBackground: true })

  const texts = Object.values(communityPosts.en)
  await show(page, texts.map((text, i) => postOf(text, TOPICS[i]!)).join(''))
  for (const [i, post] of (await page.locator('.post').all()).entries())
    await save(`community_posts/community_posts_${i + 1}`, { omitBackground: true }, post)
  await close()
}

mkdirSync(`${folder}community_posts`, { recursive: true })
void draw()
