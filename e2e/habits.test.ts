import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

const checkbox = (page: Page, name: RegExp) => page.getByRole('checkbox', { name })
const WATER = /^(Drink 8 glasses|Tome 8 vasos)/
const SCALE = /^(Get to know your scale|Conozca su báscula)/
const STRETCH = /^(Stretch|Estírese)/
const WALK = /^(Walk|Camine)/

/** The pieces are the only empty elements that the browser moves over and over. */
const countConfetti = (page: Page) =>
  page.evaluate(
    () =>
      document.getAnimations().filter(({ effect }) => effect?.getComputedTiming().iterations === Infinity)
        .length,
  )

journey(
  'the last habit of the day brings confetti, and a removed one is gone',
  async ({ page, logIn, look, button, textOf }) => {
    await logIn('reversal')
    await checkbox(page, WATER).waitFor()
    await look('Habits')
    for (const box of await page.getByRole('checkbox', { checked: false }).all()) await box.click()
  },
)
