import type { BrowserContextOptions, Locator, Page } from 'playwright-core'
import { startBackend } from '../backend/backend'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import { launchBrowser } from '../e2e/browser'
import { type Folder, serve } from '../e2e/serve'

export const ROUNDS = 10
const PAUSE_BETWEEN_KEYS_MS = 150

export const median = (values: number[]) => {
  const sorted = values.toSorted((a, b) => a - b)
  return (sorted[Math.floor((sorted.length - 1) / 2)]! + sorted[Math.ceil((sorted.length - 1) / 2)]!) / 2
}

/** Prints the median of some times. Above the limit the script fails. */
export const report = (name: string, times: number[], limitMs: number) => {
  const middle = median(times)
  const [least, most] = [Math.min(...times), Math.max(...times)].map(time => time.toFixed(0))
  console.log(
    `${name}: ${middle.toFixed(1)} ms, the median of ${times.length} from ${least} to ${most} ms (below ${limitMs} ms is fine)`,
  )
  if (middle >= limitMs) process.exitCode = 1
}

/** Measures some rounds, and prints the median of each kind of time. Above its limit the script fails. */
export const measureRounds = async <Kind extends string, Round extends Record<Kind, number[]>>(
  measure: () => Promise<Round>,
  limits: readonly { kind: Kind; name: string; limitMs: number }[],
) => {
  const rounds: Round[] = []
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measure())
  for (const { kind, name, limitMs } of limits)
    report(
      name,
      rounds.flatMap(round => round[kind]),
      limitMs,
    )
  return rounds
}

// Run in the page. `findText` finds an element by its whole text, once it is visible. `takeTime` looks in every frame whether
// `isThere`, and notes how long after `start` the browser has painted the first frame that has it: an urgent task that is
// posted before a frame is painted runs right after it. `takeTimeFrom` starts at the next event of a type.
const HELPERS = `
  globalThis.findText = text => {
    const found = document.evaluate('//*[text()="' + text + '"]', document).iterateNext()
    return found?.checkVisibility({ opacityProperty: true, visibilityProperty: true })
  }
  globalThis.takeTime = (isThere, start = () => 0) => {
    const take = () => { globalThis.duration = performance.now() - start() }
    // Any other task may have to wait for some more frames.
    const look = () =>
      isThere() ? scheduler.postTask(take, { priority: 'user-blocking' }) : requestAnimationFrame(look)
    requestAnimationFrame(look)
  }
  globalThis.takeTimeFrom = (type, isThere) =>
    addEventListener(type, ({ timeStamp }) => takeTime(isThere, () => timeStamp), { capture: true, once: true })`

/** Opens an exported site in a new browser, which has kept nothing. The script runs before those of the page. */
export const openMeasuredPage = async (folder: Folder, script: string, options?: BrowserContextOptions) => {
  const backend = await startBackend({ websitePort: 0, enrollmentPort: 0, outsidePort: 0 })
  const site = await serve(folder, backend.websiteUrl)
  const browser = await launchBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, ...options })
  const nativeConfiguration = {
    URL_ENVIRONMENT: 'LOCALHOST',
    WEBSITE_URL: backend.websiteUrl,
    ENROLLMENT_URL: backend.enrollmentUrl,
    OUTSIDE_URL: backend.outsideUrl,
  }
  await page.addInitScript(
    `globalThis.nativeConfiguration = ${JSON.stringify(nativeConfiguration)}\n${HELPERS}\n${script}`,
  )
  await page.goto(site.url)
  /** Waits for what `takeTime` notes. */
  const takenTime = async () => {
    const duration = await page.waitForFunction('globalThis.duration')
    await page.evaluate('globalThis.duration = undefined')
    return (await duration.jsonValue()) as number
  }
  return {
    page,
    takenTime,
    /** Types into the field that has the focus, and gives how long each key takes until its letter shows. */
    typeInto: async (field: Locator, text: string) => {
      const times = []
      for (const key of text) {
        const typed = (await field.inputValue()) + key
        await page.evaluate(`takeTimeFrom('keydown', () => document.activeElement.value === '${typed}')`)
        await page.keyboard.press(key === ' ' ? 'Space' : key)
        times.push(await takenTime())
        await page.waitForTimeout(PAUSE_BETWEEN_KEYS_MS)
      }
      return times
    },
    close: async () => {
      await browser.close()
      site.close()
      await backend.close()
    },
  }
}

/** Has the processor work so many times as slowly. */
export const slowDown = async (page: Page, rate: number) => {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate })
  return devTools
}

/** Fills in the login form and sends it. */
export const logIn = async (page: Page, account = 'reversal') => {
  await page.getByRole('textbox', { name: 'Email' }).fill(`${account}@example.com`)
  await page.getByRole('textbox', { name: 'Password' }).fill(SAMPLE_PASSWORD)
  await page.keyboard.press('Enter')
}
