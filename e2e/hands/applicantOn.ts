import assert from 'node:assert/strict'
import type { Page, Route } from 'playwright-core'
import { type Text, wordsOf } from '../journey'
import { untilQuiet } from '../readWhenQuiet'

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
  await untilQuiet(page)
  for (const tab of [1, 0]) await page.getByRole('tab').nth(tab).click()
  await untilQuiet(page)
}

/** Waits until the back end knows that what is pressed has checked off a card of Today. */
export const pressUntilMarked = async (page: Page, press: () => Promise<void>) => {
  // The answer about another card may be late.
  await untilQuiet(page)
  await Promise.all([
    page.waitForResponse(answer => !!answer.request().postData()?.includes('markAction')),
    press(),
  ])
}

/** Presses "Done" on a card of Today, and comes back when the back end knows of it. */
export const checkOff = async (page: Page, press: () => Promise<void>) => {
  await pressUntilMarked(page, press)
  await comeBackToToday(page)
}

/** For `page.route`: the back end does what it is asked to, but nobody hears of it. */
export const loseAnswer = async (route: Route) => {
  await route.fetch()
  await route.abort()
}
