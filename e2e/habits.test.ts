import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, type Text, wordsOf } from './journey'

const WALK = /^(Walk for 10 minutes|Camine 10 minutos)/
const SCALE = /^(Get to know your scale|Conozca su báscula)/

const buttonOf = (page: Page, name: Text) => page.getByRole('button', { name: wordsOf(name) })

journey(
  'the oldest habit tells of its six weeks, and is gone once it was removed',
  async ({ page, logIn, look }) => {
    await logIn('reversal')
    const walk = page.getByRole('button', { name: WALK })
    await walk.scrollIntoViewIfNeeded()
    await look('Habits')
    await walk.click()
    await page
      .getByText(/^(You're currently on the 6th week of this habit\.|Está en la semana 6 de este hábito\.)$/)
      .waitFor()
    await look('Habit details')
    const weeks = page.getByTestId('habit-week')
    assert.equal(await weeks.count(), 6)
    // The habit began on a Wednesday.
    const opacities = await weeks
      .last()
      .locator('> div + div > div')
      .evaluateAll(circles => circles.map(circle => getComputedStyle(circle).opacity))
    assert.equal(opacities.join(' '), '0 0 1 1 1 1 1')

    await buttonOf(page, messages.more).last().click()
    await buttonOf(page, messages.removeHabit).click()
    await buttonOf(page, messages.remove).click()
    await buttonOf(page, messages.viewDailyHistory).waitFor()
    assert.equal(await walk.count(), 0)
    // The focus is on the row that has taken its place, and not on the whole page.
    assert.equal(await page.locator(':focus').getByRole('checkbox').count(), 1)
  },
)

journey('the last check-off of the day brings confetti, and no other does', async ({ page, logIn, look }) => {
  await logIn('reversal')
  await buttonOf(page, messages.help).click()
  await page.getByText(wordsOf(messages.habitsInfoTitle)).waitFor()
  await look('What habits are')
  await buttonOf(page, messages.close).click()
  await page.getByRole('button', { name: SCALE }).click()
  await buttonOf(page, messages.markHabitComplete).waitFor()
  await look('Details of a habit for once')
  await buttonOf(page, messages.markHabitComplete).click()

  // Confetti is only for people who like motion.
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  const confetti = page.getByTestId('confetti').locator('> *')
  const open = page.getByRole('checkbox', { checked: false })
  const count = await open.count()
  assert.ok(count > 1)
  for (let left = count; left > 0; left--) {
    assert.equal(await confetti.count(), 0)
    await open.first().click()
    await open.nth(left - 1).waitFor({ state: 'detached' })
  }
  await confetti.first().waitFor()
  await confetti.first().waitFor({ state: 'detached' })

  await page.getByRole('checkbox').last().click()
  await open.waitFor()
  await page.waitForTimeout(500)
  assert.equal(await confetti.count(), 0)
})

journey('a habit that a link opens has its instructions, and counts as done', async ({ page, logIn }) => {
  await page.goto(new URL('/action_details?patientActionId=scale-1001', page.url()).href)
  await logIn('reversal')
  await page.getByText('Put the scale on a hard floor.').waitFor()
  // So small that the tab of the chat comes back in the place of the button.
  await page.setViewportSize({ width: 320, height: 400 })
  await buttonOf(page, messages.markHabitComplete).dblclick()
  await page.getByRole('button', { name: /^Get to know your scale.*Done/ }).waitFor()
})
