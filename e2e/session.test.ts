/*
 * Plays through what becomes of a person's session when calls are refused, dropped or never
 * finished. Each journey sets up such failures with `spoil`, usually before `logIn` so that the
 * first calls already meet them, and `mend` ends them where the app is to recover. The outcome is
 * read from the page and from the calls that `callsTo` recorded. A refused call leads to one for a
 * new token, and only if that is refused too does the person have to log in again.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { openFromMenu } from './hands/openFromMenu'
import { journey, wordsOf } from './journey'

const REFRESH = '/api/v1/refresh_token'

journey(
  'a token that the back end no longer takes is renewed, and nobody notices',
  async ({ seeToday, logIn, spoil, callsTo }) => {
    // Only the first call is refused, so its repetition with the new token can succeed.
    await spoil({ path: '/graphql', status: 401, times: 1 })
    await logIn('reversal')
    await seeToday()
    assert.equal((await callsTo('POST', REFRESH)).length, 1)
    // The repetition has to ask for the same thing with another token: equal bodies, different
    // `authorization` headers.
    const [refused, repeated] = await callsTo('POST', '/graphql')
    assert.deepEqual(repeated!.body, refused!.body)
    assert.notEqual(repeated!.headers.authorization, refused!.headers.authorization)
  },
)

journey(
  'who is refused while the line drops stays logged in',
  async ({ seeToday, page, button, logIn, tabs, spoil, mend, callsTo }) => {
    await spoil({ path: '/graphql', status: 401 })
    await spoil({ path: REFRESH, drop: true })
    await logIn('reversal')
    await page.getByText('There was an issue connecting.', { exact: false }).waitFor()
    // At least two calls show that a dropped renewal is tried again. A lost line says nothing
    // about the session, so no logout may follow.
    assert.ok((await callsTo('POST', REFRESH)).length >= 2)
    assert.equal((await callsTo('POST', '/api/v1/logout')).length, 0)

    await mend()
    await button('Try Again').click()
    await seeToday()
    assert.equal((await tabs()).length, 5)
  },
)

journey('who is refused a new token as well has to log in again', async ({ page, button, logIn, spoil }) => {
  await spoil({ path: '/graphql', status: 401 })
  await spoil({ path: REFRESH, status: 401 })
  await logIn('reversal')
  await page.getByText('Your session is invalid or has expired.', { exact: false }).waitFor()
  await button('Log in').waitFor()
})

journey(
  'what somebody was writing is there again after the session has ended by itself',
  async ({ page, button, logIn, spoil, mend }) => {
    const openRow = (title: string) =>
      page
        .getByRole('button')
        .filter({ has: page.getByText(wordsOf(title)) })
        .click()
    const goal = page.getByRole('textbox', { name: wordsOf('Personal Goal') })
    const subject = page.getByTestId('subject-input')
    const back = () => page.getByRole('button', { name: wordsOf('Back') }).click()
    const support = page.getByRole('button', { name: wordsOf('Contact Support') })
    const openSupport = async () => {
      await openRow('Email')
      await support.click()
    }
    const openProfile = async () => {
      await logIn('reversal')
      await openFromMenu(page, 'My Profile')
    }
    await openProfile()
    await openSupport()
    await subject.fill('My scale')
    await back()
    // Both pages have a Back button. Waiting for the page in between keeps the second press from
    // going to the one that is just being left.
    await support.waitFor()
    await back()
    await openRow('Personal Goal')
    await goal.fill('Dance at the wedding')
    // With the chat call alone refused, a new token would rescue the session; refusing the renewal
    // as well ends it. Neither text has been saved or sent by then.
    for (const path of ['/api/v1/chat', REFRESH]) await spoil({ path, status: 401 })
    await leaveAndReturn(page)
    await button('Log in').waitFor()

    // Without this the calls would go on being refused after the new login.
    await mend()
    await openProfile()
    await openRow('Personal Goal')
    await goal.waitFor()
    assert.equal(await goal.inputValue(), 'Dance at the wedding')
    await back()
    await openSupport()
    await subject.waitFor()
    assert.equal(await subject.inputValue(), 'My scale')
  },
)

journey(
  'a question about a low value, and the guidance for it, are there again after the session has ended by itself',
  async ({ page, button, logIn, spoil, mend, textOf }) => {
    // Ends the session and logs in again. It is used at three points: at the question, at the
    // guidance, and after both are done, when neither may return.
    const comeBack = async () => {
      for (const path of ['/api/v1/chat', REFRESH]) await spoil({ path, status: 401 })
      await leaveAndReturn(page)
      await button('Log in').waitFor()
      await mend()
      await logIn('reversal')
    }
    await logIn('reversal')
    const tile = page.getByRole('button', { name: textOf(messages.glucose) }).first()
    await tile.click()
    // The field has to have the focus by itself once the tile is opened; otherwise nothing matches
    // here.
    await page.locator('input:focus').fill('75')
    await page.getByText(wordsOf('Fasting')).click()
    await page.getByRole('button', { name: wordsOf('Save') }).click()
    await button('Yes').waitFor()
    await comeBack()
    await button('Yes').click()
    await button('Done').waitFor()
    await comeBack()
    await button('Done').click()
    await tile.waitFor()
    await comeBack()
    // A click waits until nothing covers its target, so it fails if the question or the guidance
    // has come back.
    await tile.click()
  },
)

journey(
  'answers that stop after their headers are given up',
  async ({ seeToday, page, button, logIn, spoil, mend, callsTo }) => {
    // The login stalls once and succeeds at the second attempt; `/graphql` goes on stalling, so
    // its repetition has to be given up as well.
    await spoil({ path: '/api/v1/login', stall: true, times: 1 })
    await spoil({ path: '/graphql', stall: true })
    await button('Log in').waitFor()
    await page.clock.install()
    await logIn('reversal')
    const nextCall = async (path: string) => {
      // No count of the seconds: the clock may run for a minute before the page has its next piece of code.
      for (const end = Date.now() + 60_000; Date.now() < end; await page.clock.runFor(1000))
        if ((await callsTo('POST', path)).length === 2) return
      assert.fail(`${path} is waited for without end`)
    }
    await nextCall('/api/v1/login')
    await nextCall('/graphql')
    // The repeated call stalls too. These 21 seconds of the page's time have to be enough for
    // giving it up and telling the person.
    await page.clock.runFor(21_000)
    await page.getByText('There was an issue connecting.', { exact: false }).waitFor()

    await mend()
    await button('Try Again').click()
    await page.clock.runFor(1000)
    await seeToday()
  },
)

journey('the tabs come although the flag service does not answer', async ({ seeToday, logIn, spoil }) => {
  // Without `times` the stall lasts for the whole journey, so the tabs can't be waiting for this
  // answer.
  await spoil({ path: '/flags', stall: true })
  await logIn('reversal')
  await seeToday()
})
