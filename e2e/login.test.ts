/*
 * Covers the way into the app and out of it: right and wrong passwords, the language of the
 * account, and calls to the back end that fail or hang. Faults and held requests are set up before
 * the login that runs into them. Where the app lets seconds pass before it tries again, a journey
 * drives the clock of the page instead of waiting in real time.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Route } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import { applicantOn } from './hands/applicantOn'
import { journey } from './journey'

journey(
  'a patient logs in, stands before the tabs, and logs out',
  async ({ seeToday, logOut, page, button, logIn, tabs, textOf, look, callsTo }) => {
    await button('Log in').waitFor()
    await page.getByText(/^v\d+\./).waitFor()
    // Nothing here can keep a login.
    assert.ok(await page.getByRole('button', { name: 'Remember Me' }).isDisabled())
    await look('Login')
    await logIn('diabetes', 'wrong')
    await page.getByText('The email or the password is not right.').waitFor()
    await look('Login, refused')
    // The focus is still in the password field.
    await page.keyboard.press('ControlOrMeta+A')
    // Typing replaces the selected wrong password. Without the selection the two would be joined.
    await page.keyboard.type(SAMPLE_PASSWORD)
    await page.keyboard.press('Enter')
    await seeToday()
    assert.deepEqual(await tabs(), ['Today', 'History', messages.coaching, 'Discover'].map(textOf))
    await look('Today')

    await logOut()
    await page.getByText('The Zelto app is for current patients only.').waitFor()
    assert.equal(await page.getByRole('textbox', { name: 'Password' }).inputValue(), '')
    const [call] = await callsTo('POST', '/api/v1/logout')
    // Without a call this is the text "undefined", which is not hexadecimal, so a missing logout
    // fails here too.
    assert.match(String(call?.headers.authorization), /^[\da-f]+$/)
  },
)

journey(
  'who reads Spanish has Spanish tabs, read aloud as Spanish',
  async ({ logOut, page, logIn, tabs }) => {
    await logIn('spanish')
    // The details of a goal that was met.
    await page.getByRole('button', { name: 'Cerrar' }).click()
    await page.getByRole('tab', { name: 'Hoy' }).waitFor()
    assert.deepEqual(await tabs(), ['Hoy', 'Historia', 'Consejos', 'Descubrir', 'Comunidad'])
    await page.locator('html[lang=es]').waitFor()
    await logOut()
    // The language goes with the account: after the logout the page is marked as English again.
    await page.locator('html[lang=en]').waitFor()
  },
)

journey(
  'an applicant sees what is left to do, if need be a little later, and can log out',
  async ({ page, button, logIn, ...hands }) => {
    await page.clock.install()
    // This request assigns the cards.
    await hands.spoil({ path: '/api/v1/activate-care-team', status: 500, times: 1 })
    await logIn('applicant')
    await page.getByRole('heading', { name: /Taylor/, level: 1 }).waitFor()
    const { startButtons, seeCards } = applicantOn(page)
    assert.equal(await startButtons.count(), 0)
    // Runs the timers of 15 seconds without the real wait. The fault was for one call, so a later
    // try can bring the cards.
    await page.clock.runFor(15_000)
    await seeCards()
    await hands.look('The cards of an applicant')
    await hands.logOut()
    await button('Log in').waitFor()
  },
)

journey(
  'a login that hangs is tried three times, the last time with a notice',
  async ({ seeToday, page, button, logIn, look }) => {
    const notice = page.getByText(/^Loading \(\d+\)$/)
    const logins: Route[] = []
    await page.route('**/api/v1/login', route => {
      // The app also asks whether the address can be reached at all.
      if (route.request().method() !== 'POST') return route.continue()
      // Neither answered nor continued, the request stays open, which is how the login hangs.
      logins.push(route)
    })
    await button('Log in').waitFor()
    await page.clock.install()
    await logIn('reversal')
    // With one try made, 5 seconds pass without a second one or a notice. After 5 more the clock
    // creeps on by a millisecond at a time until the next try arrives, so the journey need not
    // know the exact limit. The second round does the same and ends with three tries.
    for (const made of [1, 2]) {
      while (logins.length < made) await page.waitForTimeout(20)
      await page.clock.fastForward(5_000)
      assert.equal(logins.length, made)
      assert.equal(await notice.isVisible(), false)
      await page.clock.fastForward(5_000)
      while (logins.length === made) await page.clock.fastForward(1)
    }
    await notice.waitFor()
    await look('Login that takes long')
    // Nobody can close it.
    await page.goBack()
    assert.equal(await notice.isVisible(), true)
    // Three equal bodies make a set of one: each try sends the same login.
    assert.equal(new Set(logins.map(login => login.request().postData())).size, 1)

    await logins[2]!.continue()
    await seeToday()
    assert.equal(await notice.isVisible(), false)
    assert.equal(logins.length, 3)
  },
)

journey(
  'a profile that fails is asked for twice, and again when the person wants to',
  async ({ seeToday, page, button, logIn, tabs, look, spoil, mend, callsTo }) => {
    await spoil({ path: '/graphql', status: 500 })
    await logIn('reversal')
    await page.getByText('There was an issue connecting.', { exact: false }).waitFor()
    // Before it reads the calls, callsTo lets the page come to rest, so a third call would be
    // counted.
    assert.equal((await callsTo('POST', '/graphql')).length, 2)
    await look('Profile that could not be loaded')

    await mend()
    await button('Try Again').click()
    await seeToday()
    assert.equal((await tabs()).length, 5)
  },
)

journey('the back button of the browser leads back to a form as it was', async ({ page, button }) => {
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@')
  await button('Forgot Password').click()
  await button('Send Reset Link').waitFor()
  // What lies below is out of reach.
  assert.equal(await page.getByRole('textbox', { name: 'Password' }).count(), 0)
  await page.goBack()
  assert.equal(await page.getByRole('textbox', { name: 'Email' }).inputValue(), 'ana@')
})
