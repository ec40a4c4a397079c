// Measures a key in the staff's coverage editor while it waits for the next answer of an insurer that has given 1,000.
import type { Page } from 'playwright-core'
import { openMeasuredPage, report, slowDown } from './measuredPage'

const ANSWERS = 1000

/** How long a letter may take to show. */
const LIMIT_MS = 50

const SLOWER = 4

/** How often the editor asks again while the letters are typed. */
const LOADS = 10

const QUERY = 'query GetEligibilityResponses'

/** Has the first answer come so many times, with all that is asked for. */
const multiplyAnswers = (page: Page) => {
  const bodies: Record<string, string> = {}
  return page.route('**/graphql', async route => {
    const call = route.request().postData() ?? ''
    if (!call.includes(QUERY)) return route.fallback()
    if (!bodies[call]) {
      const [first] = (await (await route.fetch()).json()).data.eligibilityResponses
      const eligibilityResponses = Array.from({ length: ANSWERS }, (_, index) => ({
        ...first,
        meta: { ...first.meta, versionId: { ...first.meta.versionId, value: String(index) } },
      }))
      bodies[call] = JSON.stringify({ data: { eligibilityResponses } })
    }
    return route.fulfill({ contentType: 'application/json', body: bodies[call] })
  })
}

const measure = async () => {
  const { page, takenTime, typeInto, close } = await openMeasuredPage('gallery', '', {
    viewport: { width: 1280, height: 800 },
  })
  await multiplyAnswers(page)
  await page.goto(new URL('/staff/coverage', page.url()).href)
  await page.getByRole('button', { name: 'staff', exact: true }).click()
  await page.getByText('1 / 10').waitFor()
  await page.getByRole('button', { name: 'Update and Check Eligibility' }).click()
  await page.getByText('Retrieving a new eligibility response...').waitFor()
  const devTools = await slowDown(page, SLOWER)
  const field = page.getByRole('textbox', { name: 'Group Id' })
  await field.fill('')
  await field.focus()
  const between = await typeInto(field, 'abcdefghijkl')
  const during: number[] = []
  for (let load = 0; load < LOADS; load++) {
    const typed = `${await field.inputValue()}m`
    await page.evaluate(`takeTimeFrom('keydown', () => document.activeElement.value === '${typed}')`)
    await page.waitForResponse(answer => !!answer.request().postData()?.includes(QUERY))
    await page.keyboard.press('m')
    during.push(await takenTime())
  }
  await devTools.detach()
  await close()
  return { between, during }
}

void measure().then(({ between, during }) => {
  report('A key', between, LIMIT_MS)
  report('A key just as the editor hears that there is nothing new', during, LIMIT_MS)
})
