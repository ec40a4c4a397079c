// Measures the history with many readings on a slow processor: whether a fling ever shows an empty window, and how long a
// page takes after the press on its tab. SLOWDOWN tells how many times as slowly the processor works: 4 is about an old phone.
import { wait } from '@zelto/utils/wait'
import type { CDPSession, Page } from 'playwright-core'
import { logIn, measureRounds, openMeasuredPage, slowDown } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

const ROWS = 9000
const ROWS_PER_DAY = 6
/** In points a second. */
const FLING_SPEED = 10_000
const FLING_LENGTH = 100_000

/** How long a person looks at a page before they press a tab. */
const PAUSE_MS = 1500

type Days = Record<string, Record<string, unknown>[]>[]

/** Puts thousands of readings into the history, copies of those that there are. */
const lengthenHistory = (page: Page) =>
  page.route('**/api/v1/history*', async route => {
    const response = await route.fetch()
    const { data } = (await response.json()) as { data: Days }
    const entries = data.flatMap(day => Object.values(day).flat())
    const days = Array.from({ length: ROWS / ROWS_PER_DAY }, (_, index) => ({
      [new Date(Date.UTC(2026, 0, 1 - index)).toISOString().slice(0, 10)]: Array.from(
        { length: ROWS_PER_DAY },
        (_entry, number) => ({
          ...entries[(index + number) % entries.length],
          activity_id: index * ROWS_PER_DAY + number,
        }),
      ),
    }))
    await route.fulfill({ response, json: { data: days, next: null } })
  })

const DATA_DELAY_MS = 4000

/** Has the data of the past month come so late that its page is already open. */
const delayGraphs = (page: Page) =>
  page.route('**/encompass_all_graph/month*', async route => {
    const response = await route.fetch()
    await wait(DATA_DELAY_MS)
    await route.fulfill({ response })
  })

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()

const openHistory = async () => {
  const measured = await openMeasuredPage('app', '')
  const { page } = measured
  await lengthenHistory(page)
  await delayGraphs(page)
  await logIn(page)
  await openTab(page, 'History')
  await page.getByRole('button', { name: 'Edit Reading Type' }).first().waitFor()
  await page.waitForTimeout(PAUSE_MS)
  const devTools = await slowDown(page, SLOWDOWN)
  return { ...measured, devTools }
}

/** Looks before each frame whether a text of the list is in the window: that is what the last frame has shown. */
const WATCH_WINDOW = `
  const list = document.querySelector('[data-testid=ActivityList_SectionList]')
  const { top, bottom } = list.getBoundingClientRect()
  const isInWindow = text => {
    const place = text.getBoundingClientRect()
    return place.height > 0 && place.bottom > top && place.top < bottom
  }
  globalThis.frames = { all: 0, empty: 0 }
  const look = () => {
    frames.all++
    if (![...list.querySelectorAll('[dir=auto]')].some(isInWindow)) frames.empty++
    requestAnimationFrame(look)
  }
  look()`

const fling = async (page: Page, devTools: CDPSession) => {
  await page.evaluate(WATCH_WINDOW)
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -FLING_LENGTH,
    speed: FLING_SPEED,
    gestureSourceType: 'mouse',
  })
  return (await page.evaluate('frames')) as { all: number; empty: number }
}

const IS_IN_WINDOW = `
  const isInWindow = sign => [...document.querySelectorAll(sign)].some(element => {
    const { left, right, height } = element.getBoundingClientRect()
    return height > 0 && left >= 0 && right <= innerWidth
  })`

const GRAPHS = '[aria-label*="Newest value"]'
const READINGS = '[data-testid=ActivityList_SectionList] [dir=auto]'

/** From the arrival of their data until the graphs are painted for the first time. */
const drawGraphs = async (page: Page, takenTime: () => Promise<number>) => {
  await openTab(page, 'Past Month')
  await page.evaluate(`
    ${IS_IN_WINDOW}
    const arrival = () =>
      performance.getEntriesByType('resource').findLast(({ name }) => name.includes('graph/month')).responseEnd
    takeTime(() => isInWindow('${GRAPHS}'), arrival)`)
  return takenTime()
}

/** From the press on a tab until what it brings is painted inside the window. */
const openPage = async (page: Page, takenTime: () => Promise<number>, name: string, sign: string) => {
  await page.waitForTimeout(PAUSE_MS)
  await page.evaluate(`
    ${IS_IN_WINDOW}
    takeTimeFrom('pointerdown', () => isInWindow('${sign}'))`)
  await openTab(page, name)
  return takenTime()
}

const measure = async () => {
  const { page, devTools, takenTime, close } = await openHistory()
  const drawing = await drawGraphs(page, takenTime)
  await openPage(page, takenTime, 'Daily', READINGS)
  const month = await openPage(page, takenTime, 'Past Month', GRAPHS)
  const daily = await openPage(page, takenTime, 'Daily', READINGS)
  const all = await openPage(page, takenTime, 'All Time', GRAPHS)
  await openPage(page, takenTime, 'Daily', READINGS)
  const frames = await fling(page, devTools)
  await close()
  return { drawing: [drawing], daily: [daily], graphs: [month, all], frames }
}

const LIMITS = [
  { kind: 'drawing', name: 'From the arrival of a month to its graphs', limitMs: 200 },
  { kind: 'daily', name: 'From the press on "Daily" to its readings', limitMs: 100 },
  { kind: 'graphs', name: 'From the press on a tab to its graphs', limitMs: 200 },
] as const

const bench = async () => {
  const rounds = await measureRounds(measure, LIMITS)
  const count = (kind: 'all' | 'empty') => rounds.reduce((sum, { frames }) => sum + frames[kind], 0)
  console.log(
    `Frames without a reading while ${ROWS} rows are flung: ${count('empty')} of ${count('all')} (none is fine)`,
  )
  if (count('empty')) process.exitCode = 1
}

void bench()
