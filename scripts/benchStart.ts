// Measures the time from opening the address to a visible Login, and compares it with two other pages: a bare one with only
// React, react-native-web and one text, and an empty app, which also loads most of the app's libraries.
import { startBackend } from '../backend/backend'
import { launchBrowser } from '../e2e/browser'
import { serve } from '../e2e/serve'

const ROUNDS = 10
const MOST_TIMES = 2

/** Runs in the page: notes when "Log in" has been painted, which is by the frame after the one that has it. */
const watch = (nativeConfiguration: object) => `
  globalThis.nativeConfiguration = ${JSON.stringify(nativeConfiguration)}
  const look = () => {
    const found = document.evaluate('//*[text()="Log in"]', document).iterateNext()
    if (found?.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      requestAnimationFrame(() => { globalThis.seenAfter = performance.now() })
    else requestAnimationFrame(look)
  }
  requestAnimationFrame(look)`

/** With a new browser each time, which has kept nothing. */
const measure = async (url: string, nativeConfiguration: object) => {
  const browser = await launchBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.addInitScript(watch(nativeConfiguration))
  await page.goto(url)
  const seen = await page.waitForFunction('globalThis.seenAfter')
  const duration = (await seen.jsonValue()) as number
  await browser.close()
  return duration
}

const median = (values: number[]) => {
  const sorted = values.toSorted((a, b) => a - b)
  return (sorted[Math.floor((sorted.length - 1) / 2)]! + sorted[Math.ceil((sorted.length - 1) / 2)]!) / 2
}

const compare = async () => {
  const backend = await startBackend({ websitePort: 0, enrollmentPort: 0 })
  const sites = {
    bare: await serve('scripts/barePage'),
    empty: await serve('scripts/emptyApp'),
    app: await serve('app'),
  }
  const nativeConfiguration = {
    URL_ENVIRONMENT: 'LOCALHOST',
    WEBSITE_URL: backend.websiteUrl,
    ENROLLMENT_URL: backend.enrollmentUrl,
  }
  const durations = { bare: [] as number[], empty: [] as number[], app: [] as number[] }
  for (let round = 0; round < ROUNDS; round++)
    for (const name of ['bare', 'empty', 'app'] as const)
      durations[name].push(await measure(sites[name].url, nativeConfiguration))

  const [bare, empty, app] = [median(durations.bare), median(durations.empty), median(durations.app)]
  console.log(`Login: ${app.toFixed(0)} ms, the median of ${ROUNDS}`)
  console.log(`Bare page: ${bare.toFixed(0)} ms; Login takes ${(app / bare).toFixed(2)} times as long`)
  console.log(
    `Empty app: ${empty.toFixed(0)} ms; Login takes ${(app / empty).toFixed(2)} times as long (up to ${MOST_TIMES} is fine)`,
  )
  for (const site of Object.values(sites)) site.close()
  await backend.close()
  if (app > MOST_TIMES * empty) process.exitCode = 1
}

void compare()
