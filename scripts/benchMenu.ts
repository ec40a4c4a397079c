// Measures how soon the side menu stands on the screen after the press of its button, and an editor of the profile after the
// press of its row, and how soon a key shows in the field of the time zone. SLOWDOWN tells how many times as slowly the
// processor works: 4 is about an old phone.
import type { Page } from 'playwright-core'
import { logIn, measureRounds, openMeasuredPage, slowDown } from './measuredPage'

const SLOWDOWN = Number(process.env.SLOWDOWN ?? 4)

/** How long a person looks at a screen before they do something. */
const PAUSE_MS = 1500

/** The heading of a screen has the same text as its row, which the new screen covers. */
const ROWS = ['Personal Goal', 'Phone Number', 'Primary Language', 'Emergency Contact', 'Time Zone']

const isHeading = (text: string) =>
  `[...document.querySelectorAll('h1')].some(each => each.textContent === '${text}' && each.checkVisibility({ visibilityProperty: true }))`

const press = async (page: Page, name: RegExp | string) => {
  await page.waitForTimeout(PAUSE_MS)
  await page.getByRole('button', { name }).click()
}

const measure = async () => {
  const { page, takenTime, typeInto, close } = await openMeasuredPage('app', '')
  await logIn(page)
  await page.getByRole('button', { name: 'More' }).waitFor()
  await page.waitForTimeout(2 * PAUSE_MS)
  await slowDown(page, SLOWDOWN)
  await page.evaluate(`takeTimeFrom('click', () => findText('My Profile'))`)
  await press(page, 'More')
  const menu = await takenTime()

  await press(page, 'My Profile')
  const editors = []
  for (const row of ROWS) {
    await page.getByRole('button', { name: new RegExp(`^${row}`) }).waitFor()
    await page.evaluate(`takeTimeFrom('click', () => ${isHeading(row)})`)
    await press(page, new RegExp(`^${row}`))
    editors.push(await takenTime())
    if (row !== ROWS.at(-1)) await press(page, 'Back')
  }

  const field = page.getByRole('combobox')
  await field.fill('')
  await page.waitForTimeout(PAUSE_MS)
  const keys = await typeInto(field, 'america d')
  await close()
  return { menu: [menu], editors, keys }
}

void measureRounds(measure, [
  { kind: 'menu', name: 'From the press of "More" to the side menu', limitMs: 150 },
  { kind: 'editors', name: 'From the press of a row of the profile to its editor', limitMs: 150 },
  { kind: 'keys', name: 'From a key to its letter in the field of the time zone', limitMs: 50 },
])
