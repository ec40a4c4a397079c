import assert from 'node:assert/strict'
import type { Page, Route } from 'playwright-core'
import { type Text, wordsOf } from '../journey'

/** The screens of the enrollment in the hands of an applicant. */
export const applicantOn = (page: Page) => {
  const button = (name: Text) => page.getByRole('button', { name: wordsOf(name) })
  /** The buttons of the cards on Today. */
  const startButtons = page.getByRole('button', { name: /^(Start|Comenzar)$/ })
  return {
    button,
    press: (name: Text) => button(name).click(),
    field: (name: Text) => page.getByRole('textbox', { name: wordsOf(name) }),
    seeTitle: (text: Text) => page.getByRole('heading', { name: wordsOf(text), level: 1 }).waitFor(),
    startButtons,
    /** Waits for the two cards that come first. */
    seeCards: async () => {
      await startButtons.nth(1).waitFor()
      assert.equal(await startButtons.count(), 2)
    },
  }
}

/** Today learns what has changed when the person comes back to it. */
export const comeBackToToday = async (page: Page) => {
  await page.getByRole('tab').nth(1).click()
  await Promise.all([
    page.waitForResponse(/\/all-enrollment-statuses$/),
    page.getByRole('tab').first().click(),
  ])
}

/** Waits until the back end knows that what is pressed has checked off a card of Today. */
export const pressUntilMarked = (page: Page, press: () => Promise<void>) =>
  Promise.all([
    page.waitForResponse(answer => !!answer.request().postData()?.includes('markAction')),
    press(),
  ])

/** Presses "Done" on a card of Today, and comes back when the back end knows of it. */
export const checkOff = async (page: Page, press: () => Promise<void>) => {
  await pressUntilMarked(page, press)
  // Nothing is loaded anew before the answer is read. The buttons of the other cards rest until then.
  await applicantOn(page).button('Done').first().click({ trial: true })
  await comeBackToToday(page)
}

/** For `page.route`: the back end does what it is asked to, but nobody hears of it. */
export const loseAnswer = async (route: Route) => {
  await route.fetch()
  await route.abort()
}
