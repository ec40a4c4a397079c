// Measures what a patient waits for in the morning: Today after the loading screen, the form after the press of a tile, and
// each digit after its key. With SLOWDOWN=4 the processor works four times as slowly, about as that of an old phone.
import { SAMPLE_PASSWORD } from '../backend/people'
import { median, ROUNDS, startSites } from './measuring'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 1)

const TILE = 'At least 1x/day'
const READING = '126'

/** How long a person looks at the page before they do something. */
const PAUSE_MS = 1000
const PAUSE_BETWEEN_KEYS_MS = 150

/** From the last frame without the tabs until the first tile is painted. */
const watchToday = `
  let loadingSeenAt
  const untilTabs = () => {
    if (document.querySelector('[role=tab]')) return
    loadingSeenAt = performance.now()
    requestAnimationFrame(untilTabs)
  }
  untilTabs()
  takeTime(() => findText('${TILE}'), () => loadingSeenAt)`

/** From the next event of this kind until what it brings is painted. */
const watchEvent = (type: 'pointerdown' | 'keydown', isThere: string) => `
  duration = undefined
  addEventListener(
    '${type}',
    ({ timeStamp }) => takeTime(() => ${isThere}, () => timeStamp),
    { capture: true, once: true },
  )`

const measure = async ({ open }: Awaited<ReturnType<typeof startSites<'app'>>>) => {
  const { page, duration, close } = await open('app', watchToday)
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })

  await page.getByRole('textbox', { name: 'Email' }).fill('reversal@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(SAMPLE_PASSWORD)
  await page.keyboard.press('Enter')
  const today = await duration()

  await page.waitForTimeout(PAUSE_MS)
  // The form rises from below the window.
  await page.evaluate(
    watchEvent('pointerdown', `document.querySelector('input')?.getBoundingClientRect().top < innerHeight`),
  )
  await page.getByText(TILE).first().click()
  const form = await duration()

  await page.waitForTimeout(PAUSE_MS)
  const digits = []
  for (let count = 1; count <= READING.length; count++) {
    await page.evaluate(
      watchEvent('keydown', `document.activeElement.value === '${READING.slice(0, count)}'`),
    )
    await page.keyboard.press(READING[count - 1]!)
    digits.push(await duration())
    await page.waitForTimeout(PAUSE_BETWEEN_KEYS_MS)
  }
  await close()
  return { today: [today], form: [form], digits }
}

const LIMITS = [
  { kind: 'today', name: 'From the end of the loading screen to the first tile', limitMs: 1000 },
  { kind: 'form', name: 'From the press of a tile to the form', limitMs: 100 },
  { kind: 'digits', name: 'From a key to its digit', limitMs: 16 },
] as const

const bench = async () => {
  const sites = await startSites('app')
  const rounds = []
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measure(sites))
  await sites.close()

  for (const { kind, name, limitMs } of LIMITS) {
    const times = rounds.flatMap(round => round[kind])
    const middle = median(times)
    const range = [Math.min(...times), Math.max(...times)].map(time => time.toFixed(0)).join(' to ')
    console.log(`${name}: ${middle.toFixed(1)} ms, the median of ${range} (below ${limitMs} ms is fine)`)
    if (middle >= limitMs) process.exitCode = 1
  }
}

void bench()
