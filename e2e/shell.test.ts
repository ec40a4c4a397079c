/*
 * Tests how pages, windows, sheets and dialogs lie over each other, and how keyboard, touch and
 * the browser's back button deal with them. All tests share one app and one page and run in the
 * order written, so a test has to close what it opens: the next one starts from Today. The text
 * field filled in the first test is also where the dialog's answer is read later.
 */
import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp } from './app'

let app: Awaited<ReturnType<typeof openApp>>
let page: Page
before(async () => {
  app = await openApp()
  page = app.page
})
after(() => app?.close())

const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
const isOnTop = (name: string) => page.getByRole('heading', { name, exact: true }).waitFor()

/** Goes round the page with the Tab key: the bar title of the page that holds each stop. */
const placesOfTab = async () => {
  // Thirty presses come by the same places repeatedly, and the set keeps one of each. Sorting
  // makes the result independent of where the round began; capitals come before small letters,
  // hence `Page 1` before `browser`.
  const places = new Set<string>()
  for (let i = 0; i < 30; i++) {
    await page.keyboard.press('Tab')
    places.add(
      await page.evaluate(() => {
        // With the focus on the body, or nowhere, the round has left the page. Otherwise the
        // search climbs from the stop to the nearest ancestor that contains a heading; the tab bar
        // is recognized first, as climbing from it could end at the heading of some page.
        let element = document.activeElement
        if (!element || element === document.body) return 'browser'
        if (element.closest('[role=tablist]')) return 'tabs'
        while (element && !element.querySelector('[role=heading], h1')) element = element.parentElement
        return element?.querySelector('[role=heading], h1')?.textContent ?? 'nowhere'
      }),
    )
  }
  return [...places].sort()
}

test('a page is pushed and the back button of the browser pops it, with everything as it was', async () => {
  await isOnTop('Today')
  await page.getByRole('textbox', { name: 'Kept text' }).fill('kept')
  const list = page.getByTestId('list of today/1')
  await list.evaluate(element => {
    element.scrollTop = 50
  })
  await press('Open the menu')
  const closeMenu = page.getByRole('button', { name: 'Close menu' })
  await closeMenu.click({ position: { x: 370, y: 400 } })
  await closeMenu.waitFor({ state: 'hidden' })
  await press('Open a page')
  await isOnTop('Page 1')
  // `Today` is missing although that page is kept underneath: its controls must not be reachable
  // with the Tab key.
  assert.deepEqual(await placesOfTab(), ['Page 1', 'browser', 'tabs'])

  await page.goBack()
  await isOnTop('Today')
  // Entries made in answer to the button would be skipped at its next press, and the app be left.
  assert.equal(await page.evaluate('navigation.canGoForward'), true)
  assert.equal(await page.getByRole('textbox', { name: 'Kept text' }).inputValue(), 'kept')
  assert.equal(await list.evaluate(element => element.scrollTop), 50)
  // The Tab key has moved the focus many times since, so it must be given back to the button that
  // opened the page.
  assert.equal(await page.evaluate(() => document.activeElement?.textContent), 'Open a page')
})

test('of two windows the lower one closes first', async () => {
  await press('Open two windows')
  await isOnTop('Upper window')
  // Unlike a pushed page, a window also takes the tabs out of the round.
  assert.deepEqual(await placesOfTab(), ['Upper window', 'browser'])
  // Closing the lower window must leave the upper one in place, instead of closing whatever is on
  // top.
  await press('Close the lower window')
  await isOnTop('Upper window')
  await press('Close the upper window')
  await isOnTop('Today')
  assert.equal(await page.getByRole('heading', { name: /window/ }).count(), 0)
})

test('a note above the page lets touches through; a sheet over it takes them all', async () => {
  await press('Show a note')
  await page.getByText('A note', { exact: true }).waitFor()
  // The click goes through only if the button really receives it, so a note whose layer caught
  // touches would fail here.
  await press('Hide the note')
  await page.getByText('A note', { exact: true }).waitFor({ state: 'hidden' })

  await press('Open a sheet')
  await page.getByText('A sheet', { exact: true }).waitFor()
  assert.equal(await page.getByRole('heading', { name: 'Today' }).isVisible(), true)
  // The page stays visible behind the sheet, yet none of its controls may be a stop.
  assert.deepEqual(await placesOfTab(), ['browser'])
  await page.touchscreen.tap(195, 170)
  await page.goBack()
  await page.getByText('A sheet', { exact: true }).waitFor({ state: 'hidden' })
  // Had the tap reached the page behind and opened another, its heading would be found here. Going
  // back has to close the sheet and nothing else.
  assert.equal(await page.getByRole('heading', { name: /Page/ }).count(), 0)
})

test('a dialog holds the keyboard until it is answered', async () => {
  const answer = () => page.getByRole('textbox', { name: 'Kept text' }).inputValue()
  await press('Ask a question')
  await page.getByRole('alertdialog', { name: 'Is this right?' }).waitFor()
  // One Tab and Enter have to answer Yes, which requires that the dialog took the focus from the
  // button that opened it.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  assert.equal(await answer(), 'Yes')
  await press('Ask a question')
  // Escape closes the dialog too, but counts as no answer, not as a refusal.
  await page.keyboard.press('Escape')
  assert.equal(await answer(), 'No answer')
  assert.equal(await page.getByRole('alertdialog').count(), 0)
})

test('the back end answers the page, which comes from another port', async () => {
  const answer = await page.evaluate(async () => {
    const { WEBSITE_URL } = (globalThis as unknown as { nativeConfiguration: { WEBSITE_URL: string } })
      .nativeConfiguration
    // The request is made inside the page so that the browser applies its rules for other origins.
    // The JSON type and the extra header make it ask with an OPTIONS request first, and
    // `credentials` requires an answer that names the page's origin instead of a wildcard.
    const response = await fetch(`${WEBSITE_URL}/api/v1/login`, {
      method: 'POST',
      credentials: 'include',
      headers: {
        'Content-Type': 'application/json',
        'X-MOBILE-APP-VERSION': '1.0.0',
        'Cache-Control': 'no-cache',
      },
      body: JSON.stringify({ email: 'applicant@example.com', password: 'Sample-1234' }),
    })
    return (await response.json()) as { account_type: string }
  })
  assert.equal(answer.account_type, 'applicant')
})
