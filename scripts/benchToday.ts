// Measures what a patient waits for in the morning: Today after the loading screen, the form after the press of a tile, and
// each digit after its key. Then it measures how smoothly a long Today scrolls, and how long an applicant waits for Today.
// SLOWDOWN tells how many times as slowly the processor works: 4 is about an old phone.
import type { Page } from 'playwright-core'
import { logIn, measureRounds, median, openMeasuredPage, ROUNDS, slowDown } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

const TILE = 'Fasting value · At least 1x/day'
const APPLICANT_TILE = 'At least 3x/week'
const READING = '126'

/** How long a person looks at a page before they do something. */
const PAUSE_MS = 1000
const PAUSE_BETWEEN_KEYS_MS = 150

/**
 * From the last frame of the loading screen, which has no tabs, until the first tile is painted. It also notes how long the
 * last answer of a server is ago then.
 */
const watchToday = (tile: string) => `
  let loadingSeenAt
  const untilTabs = () => {
    if (document.querySelector('[role=tab]')) return
    loadingSeenAt = performance.now()
    requestAnimationFrame(untilTabs)
  }
  untilTabs()
  const lastAnswerAt = () =>
    Math.max(
      ...performance
        .getEntriesByType('resource')
        .map(({ initiatorType, responseEnd }) => (initiatorType === 'fetch' ? responseEnd : 0)),
    )
  takeTime(() => findText('${tile}'), () => {
    globalThis.sinceLastAnswer = performance.now() - lastAnswerAt()
    return loadingSeenAt
  })`

/** Logs in, and gives how long the person waits for Today. */
const openToday = async (account: string, tile: string) => {
  const { page, takenTime, close } = await openMeasuredPage('app', watchToday(tile))
  await slowDown(page, SLOWDOWN)
  await logIn(page, account)
  const today = await takenTime()
  const sinceLastAnswer = (await page.evaluate('sinceLastAnswer')) as number
  return { page, takenTime, close, today, sinceLastAnswer }
}

// The form rises from below the window, with the focus on its number.
const IS_FORM_IN_WINDOW = `
  document.activeElement.matches('input') && document.activeElement.getBoundingClientRect().top < innerHeight`

const measure = async () => {
  const { page, takenTime, close, today, sinceLastAnswer } = await openToday('reversal', TILE)

  await page.waitForTimeout(PAUSE_MS)
  await page.evaluate(`takeTimeFrom('pointerdown', () => ${IS_FORM_IN_WINDOW})`)
  await page.getByText(TILE).first().click()
  const form = await takenTime()

  await page.waitForTimeout(PAUSE_MS)
  const digits = []
  for (const [index, key] of [...READING].entries()) {
    const typed = READING.slice(0, index + 1)
    await page.evaluate(`takeTimeFrom('keydown', () => document.activeElement.value === '${typed}')`)
    await page.keyboard.press(key)
    digits.push(await takenTime())
    await page.waitForTimeout(PAUSE_BETWEEN_KEYS_MS)
  }
  await close()

  const applicant = await openToday('applicant', APPLICANT_TILE)
  await applicant.close()
  return {
    today: [today],
    answered: [sinceLastAnswer],
    form: [form],
    digits,
    applicantToday: [applicant.today],
    applicantAnswered: [applicant.sinceLastAnswer],
  }
}

type Records = Record<string, unknown>[]

/** As many records as asked for, made of those that there are. */
const multiply = (records: Records, count: number, idField: string) =>
  Array.from({ length: count }, (_, index) => {
    const record = records[index % records.length]!
    return { ...record, [idField]: `${String(record[idField])}-${index}` }
  })

const HABITS = 40
const CARDS = 20

/** Gives the patient far more habits and steps than anybody has. */
const lengthenToday = async (page: Page) => {
  await page.route('**/api/v2/actions?*', async route => {
    const response = await route.fetch()
    const { patient_actions } = (await response.json()) as { patient_actions: Records }
    await route.fulfill({
      response,
      json: {
        patient_actions: multiply(
          patient_actions.filter(({ end_date_utc }) => !end_date_utc),
          HABITS,
          'patient_action_id',
        ),
      },
    })
  })
  await page.route('**/graphql', async route => {
    const response = await route.fetch()
    const answer = (await response.json()) as { data?: { actions?: { oneTimeActions?: Records } } }
    const actions = answer.data?.actions
    if (actions?.oneTimeActions)
      actions.oneTimeActions = multiply(actions.oneTimeActions, CARDS, 'patientActionId')
    await route.fulfill({ response, json: answer })
  })
}

/** Scrolls the page to its end and back, and gives how long each frame took. */
const SCROLL_TODAY = `new Promise(resolve => {
  const page = [...document.querySelectorAll('*')].find(
    element => element.scrollHeight > 3 * element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY),
  )
  const end = page.scrollHeight - page.clientHeight
  const frames = []
  let last = performance.now()
  const next = time => {
    frames.push(time - last)
    last = time
    const distance = frames.length * 40
    page.scrollTop = distance < end ? distance : 2 * end - distance
    if (distance < 2 * end) requestAnimationFrame(next)
    else resolve(frames)
  }
  requestAnimationFrame(next)
})`

/** Of 60 frames a second, those that came after more than one and a half times their time. */
const isLate = (frameMs: number) => frameMs > 25

const measureScrolling = async () => {
  const { page, close } = await openMeasuredPage('app', '')
  await lengthenToday(page)
  await slowDown(page, SLOWDOWN)
  await logIn(page)
  await page.getByText(TILE).first().waitFor()
  // Until the cards have appeared.
  await page.waitForTimeout(5 * PAUSE_MS)
  const frames = (await page.evaluate(SCROLL_TODAY)) as number[]
  await close()
  return (100 * frames.filter(isLate).length) / frames.length
}

/** For a processor that is slowed down four times, with room for the 15 % by which two runs may differ. */
const LIMITS = [
  { kind: 'today', name: 'From the end of the loading screen to the first tile', limitMs: 700 },
  { kind: 'answered', name: 'From the last answer to the first tile', limitMs: 550 },
  { kind: 'form', name: 'From the press of a tile to the form', limitMs: 240 },
  { kind: 'digits', name: 'From a key to its digit', limitMs: 40 },
  {
    kind: 'applicantToday',
    name: 'For an applicant: from the end of the loading screen to the first tile',
    limitMs: 700,
  },
  {
    kind: 'applicantAnswered',
    name: 'For an applicant: from the last answer to the first tile',
    limitMs: 450,
  },
] as const

const bench = async () => {
  await measureRounds(measure, LIMITS)

  const late: number[] = []
  for (let round = 0; round < ROUNDS; round++) late.push(await measureScrolling())
  const middle = median(late)
  console.log(
    `Late frames while ${HABITS} habits and ${CARDS} cards scroll: ${middle.toFixed(1)} %, the median of ${late.length} (up to 2 % is fine)`,
  )
  if (middle > 2) process.exitCode = 1
}

void bench()
