// Measures a key in a form of a server with 200 questions, and compares it with one among 200 fields without rules.
import type { Page } from 'playwright-core'
import { median, openMeasuredPage, ROUNDS } from './measuredPage'

/** How much longer a key may take because of the rules. */
const LIMIT_MS = 5

/** Long enough for everything that a key leads to. */
const SETTLE_MS = 150

/** The field on which half of the questions depend, and another one. */
const FIELDS = ['field0', 'field10']

/** How long the page works after each key. Unlike the time until a letter is painted it doesn't depend on the frames. */
const typeInto = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Performance.enable')
  const worked = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics')
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value
  }
  const times: number[] = []
  for (const field of FIELDS) {
    await page.getByTestId(`dynamic-form-${field}-field`).click()
    await page.keyboard.press('End')
    for (const letter of 'maria') {
      await page.waitForTimeout(SETTLE_MS)
      const before = await worked()
      await page.keyboard.press(letter)
      await page.waitForTimeout(SETTLE_MS)
      times.push((await worked()) - before)
    }
  }
  await devTools.detach()
  return median(times)
}

const measure = async () => {
  const { page, close } = await openMeasuredPage('gallery', '')
  await page.evaluate(() => void (location.hash = 'page=healthProfile'))
  await page.getByRole('button', { name: '200 fields' }).click()
  const fields = await typeInto(page)
  await page.getByRole('button', { name: '200 questions with rules' }).click()
  const questions = await typeInto(page)
  await page.getByTestId('dynamic-form-submit-button').last().click()
  await page.getByText('Please check your responses above.').waitFor()
  const refused = await typeInto(page)
  await close()
  return { fields, questions, refused }
}

const compare = async () => {
  const rounds: Awaited<ReturnType<typeof measure>>[] = []
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measure())
  const [fields, questions, refused] = (['fields', 'questions', 'refused'] as const).map(kind =>
    median(rounds.map(round => round[kind])),
  ) as [number, number, number]
  console.log(`A key among 200 fields: ${fields.toFixed(1)} ms, the median of ${ROUNDS}`)
  const report = (name: string, time: number) => {
    console.log(`${name}: ${(time - fields).toFixed(1)} ms longer (at most ${LIMIT_MS} ms is fine)`)
    if (time - fields > LIMIT_MS) process.exitCode = 1
  }
  report('Among 200 questions with rules', questions)
  report('The same after a refused "Next"', refused)
}

void compare()
