// Measures how soon an answer with content stands on the screen, and how soon a key shows in the search field above many
// results. SLOWDOWN tells how many times as slowly the processor works: 4 is about an old phone.
import { wait } from '@zelto/utils/wait'
import type { Page } from 'playwright-core'
import { logIn, measureRounds, openMeasuredPage, slowDown } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

const BLOCKS = 60
const RESULTS = 60
const WORD = 'keto'
const LAST_BLOCK = 'This is the last of all blocks.'

/** How long a person looks at a page before they do something. */
const PAUSE_MS = 1000
/** By then the page that waits for the answer is open. */
const ANSWER_DELAY_MS = 1500

type Records = Record<string, unknown>[]

const repeat = (
  records: Records,
  count: number,
  change: (record: Records[number], index: number) => object,
) =>
  Array.from({ length: count }, (_, index) => {
    const record = records[index % records.length]!
    return { ...record, ...change(record, index) }
  })

/** Has these answers come late, changed. */
const changeAnswers = <Answer>(page: Page, url: string, change: (answer: Answer) => unknown, delayMs = 0) =>
  page.route(url, async route => {
    const response = await route.fetch()
    await wait(delayMs)
    await route.fulfill({ response, json: change((await response.json()) as Answer) })
  })

/** Notes how long after the answer from this path the page is painted with what `isThere` looks for. */
const takeTimeFromAnswer = (page: Page, path: string, isThere: string) =>
  page.evaluate(`takeTime(() => ${isThere}, () =>
    performance.getEntriesByType('resource').findLast(({ name }) => name.includes('${path}')).responseEnd)`)

const measure = async () => {
  const { page, takenTime, typeInto, close } = await openMeasuredPage('app', '')
  await changeAnswers<object>(page, '**/api/v1/collections', answer => answer, 3 * ANSWER_DELAY_MS)
  await changeAnswers<{ body: Records }>(
    page,
    '**/api/v1/content?*',
    article => ({
      ...article,
      body: [
        ...repeat(article.body, BLOCKS - 1, () => ({})),
        { _type: 'block', children: [{ _type: 'span', text: LAST_BLOCK }] },
      ],
    }),
    ANSWER_DELAY_MS,
  )
  await changeAnswers<{ results: { hits: Records }[] }>(page, '**/1/indexes/*/queries', ({ results }) => ({
    results: results.map(({ hits }) => ({
      hits: repeat(hits, RESULTS, ({ objectID }, index) => ({ objectID: `${String(objectID)}-${index}` })),
    })),
  }))
  await logIn(page, 'diabetes')
  await page.getByRole('tab', { name: 'Discover' }).click()
  await slowDown(page, SLOWDOWN)
  await takeTimeFromAnswer(page, '/api/v1/collections', "findText('See all')")
  const row = await takenTime()

  await page.waitForTimeout(PAUSE_MS)
  await takeTimeFromAnswer(page, '/api/v1/content?', `findText('${LAST_BLOCK}')`)
  await page.getByText('Article · ').first().click()
  const article = await takenTime()
  await page.getByRole('button', { name: 'Close' }).click()

  const field = page.getByRole('textbox').first()
  await field.fill(WORD)
  await page
    .getByRole('heading')
    .nth(RESULTS / 10)
    .waitFor()
  await page.waitForTimeout(PAUSE_MS)
  const keys = await typeInto(field, 's now')
  await close()
  return { row: [row], article: [article], keys }
}

void measureRounds(measure, [
  { kind: 'article', name: `From the answer to an article of ${BLOCKS} blocks`, limitMs: 200 },
  { kind: 'row', name: 'From the answer to the first row of Discover', limitMs: 200 },
  { kind: 'keys', name: `From a key to its letter above ${RESULTS} results`, limitMs: 50 },
])
