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
const PREVIEW = { width: 390, height: 960 }

const topic = (
  name: string,
  ramp: 'oxygenBlue' | 'hydrogenGreen' | 'phosphorousOrange' | 'nitrogenPurple',
) => ({
  name,
  text: color[`${ramp}900`],
  background: color[`${ramp}100`],
  shade: color[`${ramp}300`],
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
  .feed { height: ${PREVIEW.height}px; overflow: hidden; background: ${color.carbonGray100} }
  .charts svg { display: block; position: static; margin: 32px 0 0 -8px }
  .turn { display: flex; align-items: end; gap: 12px; margin: 24px 16px }
  .person { width: 56px; height: 56px; border-radius: 28px; background: var(--shade) }
  .bubble { width: 240px; height: 136px; border-radius: 28px; background: var(--shade) }`

const postOf = (text: string, { name, text: ink, background }: Topic) => {
  const [writer, words] = text.split(/: (.*)/) as [string, string]
  const paint = `style="color: ${ink}; background: ${background}"`
  const initials = writer.replace(/[^\p{Lu}]/gu, '')
  return `<div class="post"><div class="top"><div class="sign" ${paint}>${initials}</div>${writer}
    <div class="topic" ${paint}>${name}</div></div>${words}</div>`
}

/** Someone's speech bubble. They take turns at the two sides. */
const bubbleOf = ({ shade }: Topic, i: number) =>
  `<div class="turn" style="flex-direction: ${i % 2 ? 'row-reverse' : 'row'}; --shade: ${shade}">
    <div class="person"></div><div class="bubble"></div></div>`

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
  await show(page, `<div class="feed charts">${charts.join('')}</div>`)
  await save('history_facade', { clip })

  await show(page, `<div class="feed">${TOPICS.map(bubbleOf).join('')}</div>`)
  await save('community-teaser-bg', { clip })

  const texts = Object.values(communityPosts.en)
  await show(page, texts.map((text, i) => postOf(text, TOPICS[i]!)).join(''))
  for (const [i, post] of (await page.locator('.post').all()).entries())
    await save(`community_posts/community_posts_${i + 1}`, { omitBackground: true }, post)
  await close()
}

mkdirSync(`${folder}community_posts`, { recursive: true })
void draw()
