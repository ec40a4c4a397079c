/*
 * Plays three journeys in which a person sets a password: after forgetting the old one, for a new
 * account, and for a new account when the answer gets lost. Each enters through the link that
 * openMail opens and reaches Today with the password GOOD. The later part of each journey leans on
 * what the back end has kept from the earlier part, such as the new password or the fact that a
 * link was used.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { loseAnswer } from './hands/applicantOn'
import { isFocused } from './hands/keyboardOn'
import { journey, wordsOf } from './journey'

/**
 * Has no digit, unlike GOOD, and is refused for its format.
 */
const WEAK = 'Password#'
const GOOD = 'Brand#new1'

journey(
  'who forgot the password gets a link, sets a new one and logs in with it',
  async ({ seeToday, page, button, look, openMail }) => {
    // The match is exact because Playwright otherwise accepts a part of a name, and "Password"
    // would also find "New Password" and "Confirm Password".
    const field = (name: string) => page.getByRole('textbox', { name, exact: true })
    await field('Email').fill('reversal@example.com')
    await button('Forgot Password').click()
    // The email has to outlast the press, since Enter sends it below without anybody typing it
    // again.
    assert.equal(await field('Email').inputValue(), 'reversal@example.com')
    await look('Forgotten password')
    await field('Email').focus()
    await page.keyboard.press('Enter')
    await page
      .getByText('Please check your email for the next instructions to reset your password.')
      .waitFor()
    await button('Log in').waitFor()

    await openMail('reversal@example.com')
    await field('New Password').waitFor()
    assert.equal(new URL(page.url()).pathname, '/')
    // The form must come back after a reload although the path is only "/" by now. The mail isn't
    // opened a second time.
    await page.reload()
    const setPassword = async (password: string) => {
      await field('New Password').fill(password)
      await field('Confirm Password').fill(password)
      await button('Reset Password').click()
    }
    await setPassword(WEAK)
    await page.getByText('Password format is wrong.').waitFor()
    await look('New password')
    // The same form is used again, so a refused password must not use up the link.
    await setPassword(GOOD)
    await page.getByText('Your password has been changed.', { exact: false }).waitFor()
    assert.equal(await field('Password').inputValue(), GOOD)
    // The new password was filled in already. From a fresh page both fields are typed by hand, so
    // this login depends on what the back end has stored.
    await page.reload()
    await field('Password').fill(GOOD)
    await field('Email').fill('reversal@example.com')
    await button('Log in').click()
    await seeToday()
  },
)

journey(
  'a new patient activates the account with a link that works once',
  async ({ seeToday, page, button, tabs, look, openMail }) => {
    await openMail('new@example.com')
    for (const name of ['Terms', 'Privacy Policy']) {
      // The wait for the new tab begins before the click, or the tab could open while nobody
      // listens.
      const [tab] = await Promise.all([page.context().waitForEvent('page'), button(name).click()])
      await tab.getByRole('heading', { name }).waitFor()
      await tab.close()
    }
    for (const name of ['New Password', 'Confirm Password'])
      await page.getByRole('textbox', { name }).fill(GOOD)
    const create = button('Create Password')
    // Neither consent is given yet. Each press has to name one that is missing: first the terms,
    // then, once these are accepted, text messaging.
    await create.click()
    await page.getByText('Must accept terms.').waitFor()
    await page.getByRole('button', { name: /^I accept/ }).click()
    await create.click()
    const lastError = page.getByText('Must accept text messaging.')
    await lastError.waitFor()
    await page.getByRole('button', { name: /^I agree/ }).click()
    // Like somebody who reads before the next press.
    await lastError.waitFor({ state: 'hidden' })
    await look('New account')
    await create.click()
    await seeToday()
    assert.equal((await tabs()).length, 5)
    const tryIt = page.getByRole('button', { name: 'Try it out' })
    await tryIt.waitFor()
    await look('The tooltip of the assistant')
    await tryIt.click()
    await page.getByText(wordsOf('Popular searches')).waitFor()
    assert.ok(await isFocused(page.getByRole('textbox', { name: wordsOf('Search Zelto') })))

    // The same link for the second time leads to the login and says why.
    await openMail('new@example.com')
    await button('Log in').waitFor()
    await page.getByText('This link has been used already', { exact: false }).first().waitFor()
  },
)

journey(
  'who never hears that the new password is set is told to log in with it',
  async ({ seeToday, page, button, look, openMail }) => {
    await openMail('new@example.com')
    for (const name of ['New Password', 'Confirm Password'])
      await page.getByRole('textbox', { name }).fill(GOOD)
    await page.getByRole('button', { name: /^I accept/ }).click()
    await page.getByRole('button', { name: /^I agree/ }).click()
    // The page hears nothing, but the back end does set the password: the second try below gets a
    // 410, and the login at the end succeeds.
    await page.route('**/account/confirm/*', loseAnswer)
    const hint = page.getByText(wordsOf(messages.passwordMaybeSet)).last()
    await button('Create Password').click()
    await hint.waitFor()
    await page.unroute('**/account/confirm/*')
    // Starts to wait before the press, so that a quick answer can't be missed.
    const refused = page.waitForResponse('**/account/confirm/*')
    await button('Create Password').click()
    assert.equal((await refused).status(), 410)
    // A trial click presses nothing. It only waits until the button could be pressed, and then the
    // hint has to be there despite the refusal.
    await button('Create Password').click({ trial: true })
    await hint.waitFor()
    await look('Password that may be set')
    await page.getByRole('button', { name: wordsOf(messages.back) }).click()
    await page.getByRole('textbox', { name: 'Email', exact: true }).fill('new@example.com')
    await page.getByRole('textbox', { name: 'Password', exact: true }).fill(GOOD)
    await button('Log in').click()
    await seeToday()
  },
)
