/*
 * Tries pages of the enrollment portal in a browser, as samples in the gallery: two dashboards,
 * the card form and the login. The gallery is opened once for all tests, while each test opens a
 * page of its own, goes to a sample by hash and label, and closes the page at its end. Presses and
 * sights are then limited to that sample, except for dialogs, which are looked up in the whole
 * page.
 */
import assert from 'node:assert/strict'
import { after, before, test } from 'node:test'
import { openSite } from './browser'
import { keyboardOn } from './hands/keyboardOn'

/**
 * Set by `before`, so it may be used only within tests and hooks. If opening fails, it stays
 * undefined, which is why `after` asks with `?.`.
 */
let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery')
})
after(() => gallery?.close())

/** One of the websites' pages, in the hands of an applicant. */
const openSample = async (hash: string, label: string) => {
  const { page, close } = await gallery.openPage()
  await page.evaluate(to => void (location.hash = `page=${to}`), hash)
  // `hasText` is content with a part of the text, so a label has to fit one sample only: a click
  // on a locator that finds two elements fails. Locators search anew at each use and thus outlast
  // a redrawn sample.
  const sample = page.locator('.samples > div', { hasText: label }).locator('.sample')
  return {
    page,
    sample,
    close,
    press: (name: string) => sample.getByRole('button', { name, exact: true }).click(),
    see: (text: string) => sample.getByText(text, { exact: true }).waitFor(),
  }
}

test('the dashboard leads to the advisor, and tells of a step, which is done there', async () => {
  const { page, close, press, see, sample } = await openSample('finalSteps', 'Screen: control')
  const details = page.getByRole('dialog', { name: 'Your Next Steps' })
  await press('Schedule Your Call')
  // The path is awaited as a text within the sample, not as the address of the page.
  await see('/enrollment/schedule-call')
  await sample.getByText('Add your insurance information').click()
  await details.getByRole('button', { name: 'Done' }).click()
  await details.waitFor({ state: 'detached' })
  await see('Check the status of your tasks below.')
  await close()
})

test('the accelerated dashboard leads to the app and to pages of the portal', async () => {
  const { page, close, press, see, sample } = await openSample('finalSteps', 'Screen: accelerated')
  await press('Text me a link to app')
  await see('Text a link')
  await press('Notification close button')
  // `see` can only wait for what is there. `count` answers at once, and with 0 for a missing text
  // instead of failing.
  assert.equal(await sample.getByText('Download the Zelto App').count(), 0)
  await press('Start')
  await see('/enrollment/find-a-lab')
  await sample.getByRole('link', { name: 'overview of Zelto' }).click()
  await see('/enrollment/about-zelto-optional')
  await press('View Call Details')
  const details = page.getByRole('dialog', { name: 'Your Progress' })
  await details.getByText('Friday, March 5').waitFor()
  await details.getByRole('button', { name: 'Close modal' }).click()
  await details.waitFor({ state: 'detached' })
  await close()
})

test('a card that is refused leaves the form open, the next one is stored, and “Cancel” leads back to it', async () => {
  const { page, close, press, see, sample } = await openSample('portalPages', 'with sample cards')
  // Listening starts before the click, as the new tab could otherwise open unnoticed. The promise
  // is awaited only after it.
  const terms = page.context().waitForEvent('page')
  await sample.getByRole('link', { name: 'Terms of Use' }).click()
  assert.equal(new URL((await terms).url()).pathname, '/enrollment/payment-terms-of-use')
  await press('Add Card')
  const cancel = sample.getByRole('button', { name: 'Cancel' })
  // Without a stored card, the form has no "Cancel".
  assert.equal(await cancel.count(), 0)
  await sample.getByRole('radio', { name: /can’t be stored/ }).check()
  await press('Submit')
  await see('Sorry, an unexpected error occurred. Please try again later.')
  // There is no second press on "Add Card" before this, so the form must have stayed open after
  // the refusal.
  await sample.getByRole('radio', { name: 'Discover' }).check()
  await press('Submit')
  await see('************1003')
  await sample.getByRole('img', { name: 'Discover' }).waitFor()
  // The alert about the refused card must be gone once another one is stored.
  assert.equal(await sample.getByRole('alert').count(), 0)

  // By keys alone, which go on from where the saved card and the form take each other's place.
  const { reach } = keyboardOn(page)
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await reach(cancel, 'Enter')
  await see('************1003')
  assert.equal(await sample.getByRole('radio').count(), 0)
  await page.keyboard.press('Tab')
  // One Tab after "Cancel" must reach this button. If the focus were lost with the form, it would
  // start elsewhere.
  await sample.getByRole('button', { name: 'Add Card' }).and(page.locator(':focus')).waitFor()

  // Whoever comes back gets the form from the script that is there already.
  await page.evaluate(() => void (location.hash = 'page=finalSteps'))
  // Without this wait, the press after `goBack` could still hit the old sample. Changing the hash
  // keeps the document, and with it the script that is counted below.
  await sample.waitFor({ state: 'detached' })
  await page.goBack()
  await press('Add Card')
  await sample.getByRole('radio').first().waitFor()
  assert.equal(await page.locator('#zuora_min_script').count(), 1)
  await close()
})

test('a login that fails says why, and keeps what was typed', async () => {
  const { page, close, press, see, sample } = await openSample('portalPages', 'refuses everybody')
  await press('Log in')
  await see('Please enter a valid email address')
  const email = sample.getByRole('textbox', { name: 'Email' })
  await email.fill('jordan@example.com')
  await email.press('Enter')
  // Typed to wherever the focus is: Enter in the email field must have led on to the password.
  await page.keyboard.type('Sample-1234')
  await page.keyboard.press('Enter')
  await see('Sorry, an unexpected error occurred. Please try again later.')
  assert.equal(await email.inputValue(), 'jordan@example.com')
  await close()
})
