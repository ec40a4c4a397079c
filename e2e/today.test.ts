/*
 * Browser journeys over the Today screen: its goal, the tasks of that goal, and the personal note.
 * Each one logs in as a sample account and then presses and reads what a person would. Failures
 * are set up with `spoil` before `logIn`, so that they are in place when the app first asks the
 * backend. What the screen can't show, such as how often the goal was fetched, is checked with the
 * requests that `callsTo` gives.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { type Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

/** The insight on Today below has such a button, too. */
const closeModal = (page: Page) => page.getByRole('button', { name: wordsOf('Close') }).last()

/**
 * The title of the goal in both languages, as the journey of the Spanish patient looks for it,
 * too.
 */
const GOAL = /Fewer carbs at breakfast|Menos carbohidratos en el desayuno/

journey(
  'a patient sees the goal, which is asked for once while it is fresh',
  async ({ page, logIn, look, callsTo, textOf }) => {
    await logIn('reversal')
    const card = page.getByRole('button', { name: GOAL })
    await card.waitFor()
    // The journey's card comes after Today, and moves the goal down. For a frame or two the goal is faded then.
    await page.getByText(textOf(messages.treatmentJourneyCardHelper)).waitFor()
    await look('Today, with a goal')
    // The cards above it have grown since it appeared, and it only fades beyond the top of the page.
    const opacity = await card.evaluate(element => {
      element.scrollIntoView()
      // `evaluate` waits for this promise, so the opacity is read 100 ms after the scroll, once a
      // fade that follows the scrolling has had time to settle. The fade is on the parent of the
      // button.
      return new Promise(resolve =>
        setTimeout(() => resolve(getComputedStyle(element.parentElement!).opacity), 100),
      )
    })
    assert.equal(opacity, '1')
    await page.getByRole('tab', { name: wordsOf('History') }).click()
    // Without this wait, the press on Today could come before the tab has changed, and coming back
    // would prove nothing.
    await page.getByRole('tab', { name: wordsOf('History'), selected: true }).waitFor()
    await page.getByRole('tab', { name: wordsOf('Today') }).click()
    await card.click()
    await page.getByText(wordsOf(messages.goalDescription)).waitFor()
    await look('Goal')
    await closeModal(page).click()
    await card.waitFor()
    // Today was left and shown again, and the goal was opened and closed, all with the one answer
    // from the start.
    assert.equal((await callsTo('GET', '/goal')).length, 1)
  },
)

journey('a goal that was met opens by itself, but only once', async ({ page, logIn, callsTo }) => {
  await logIn('spanish')
  await page.getByText('Terminó').waitFor()
  await page.getByRole('button', { name: 'Cerrar' }).click()
  await page.getByText(/^¡Felicidades por cumplir esta meta!/).waitFor()
  await page.getByRole('tab', { name: 'Historia' }).click()
  await page.getByRole('tab', { name: 'Hoy' }).click()
  await page.getByRole('button', { name: GOAL }).waitFor()
  // `count` doesn't wait, so the goal's button has to be there first. Otherwise zero could just
  // mean that Today is still empty.
  assert.equal(await page.getByText('Terminó').count(), 0)
  assert.equal((await callsTo('PATCH', '/goal')).length, 1)
})

journey(
  'a goal that can not be loaded leaves the rest of the day on show',
  async ({ page, logIn, spoil }) => {
    await spoil({ path: '/goal', drop: true })
    await logIn('reversal')
    // Another part of the day has to be on show before the goal is counted, as a blank page has no
    // goal either.
    await page.getByText('Biomarker Tracking').waitFor()
    assert.equal(await page.getByText(GOAL).count(), 0)
  },
)

journey('the next task of the goal comes when one is done', async ({ page, button, logIn }) => {
  await logIn('reversal')
  await button('Watch').click()
  await page.locator('video').waitFor()
  // Closing the video doesn't complete the task: its heading is still there, and "Done" has to be
  // pressed.
  await page.keyboard.press('Escape')
  const video = page.getByRole('heading', { name: 'Three breakfasts without bread' })
  await video.waitFor()
  await button('Done').click()
  await page.getByRole('heading', { name: 'Tell your coach what you will have for breakfast' }).waitFor()
  assert.equal(await video.count(), 0)
})

journey('a personal note is kept until it is saved', async ({ page, logIn, look, spoil, textOf }) => {
  // With `times: 1`, the first attempt to save fails and the second press of the same button gets
  // through.
  await spoil({ path: '/graphql', operation: 'CreateNote', status: 503, times: 1 })
  await logIn('reversal')
  const info = page.getByRole('button', { name: wordsOf(messages.noteInfoModalHeader) })
  await info.click()
  await page.getByText(messages.noteDisclaimer.defaultMessage).waitFor()
  await look('About personal notes')
  await closeModal(page).click()

  const note = page.getByPlaceholder('Add a note')
  const save = page.getByRole('button', { name: 'Save to History' })
  await note.fill('Two eggs and a tomato')
  await save.click()
  await page
    .getByRole('alert')
    .filter({ hasText: textOf(messages.apiError) })
    .waitFor()
  // `inputValue` reads the field at once. After the alert, the failure has been dealt with, and
  // the text must still be there to be sent again.
  assert.equal(await note.inputValue(), 'Two eggs and a tomato')
  await save.click()
  await page.getByText('Note saved').waitFor()
  assert.equal(await note.inputValue(), '')
})
