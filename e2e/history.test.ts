/*
 * Two journeys through a patient's history in the browser. The first enters a glucose reading of
 * 131, waits for it in the graph of the past month, and asks for its value with the mouse and then
 * with the keyboard. The second loads older days at the end of the list, gets a 503 once and tries
 * again.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, type Text, wordsOf } from './journey'

/** A finger that rests longer on a graph is shown the value below it. */
const HOLD_MS = 300

const openTab = (page: Page, name: Text) => page.getByRole('tab', { name: wordsOf(name) }).click()

journey(
  'a new reading is in the graphs, and each point tells its value',
  async ({ page, logIn, look, textOf }) => {
    // The graphs of all time are on the page beside it.
    const graph = page
      .getByRole('img', { name: new RegExp(`^${textOf(messages.fastingGlucose)}`) })
      .filter({ hasText: /\d\/\d|\d [a-z]{3}/ })
    await logIn('reversal')
    const tile = page.getByRole('button', { name: textOf(messages.glucose) })
    await tile.filter({ hasText: '0/1' }).click()
    await page.locator('input:focus').fill('131')
    await page.getByText(wordsOf('Fasting')).click()
    await page.getByRole('button', { name: wordsOf('Save') }).click()
    // The history is opened once the counter has gone from 0/1 to 1/1, so the reading is counted
    // before the graphs are looked at.
    await tile.filter({ hasText: '1/1' }).waitFor()

    await openTab(page, messages.history)
    await openTab(page, messages.historyPastMonth)
    // `and` wants one element that matches both, so a 131 in another graph doesn't count.
    await graph.and(page.getByRole('img', { name: /: 131,/ })).waitFor()
    await graph.scrollIntoViewIfNeeded()
    await look('Graphs of the past month')

    // Measured after the scroll, because box and mouse both use coordinates of the viewport.
    const { x, y, width, height } = (await graph.boundingBox())!
    // Today's point. There may be one of yesterday beside it.
    await page.mouse.move(x + width - 20, y + height / 2)
    await page.mouse.down()
    await page.waitForTimeout(HOLD_MS)
    await graph.getByText('131', { exact: true }).waitFor()
    await page.mouse.up()
    // The value has to show while the button is down, and go once it is released.
    await graph.getByText('131', { exact: true }).waitFor({ state: 'detached' })

    await graph.focus()
    await page.keyboard.press('ArrowLeft')
    await page
      .getByRole('status')
      .filter({ hasText: /^131, / })
      .waitFor()

    await openTab(page, messages.historyAllTime)
    await look('Graphs of all time')
  },
)

journey(
  'a patient reads on to older days, also after a failure',
  async ({ page, logIn, look, spoil, callsTo }) => {
    const press = (name: Text) => page.getByRole('button', { name: wordsOf(name) }).click()
    await logIn('reversal')
    await openTab(page, messages.history)
    const scrollToEnd = async () => {
      await page.mouse.wheel(0, 100_000)
      await page.getByRole('button', { name: wordsOf(messages.viewMoreActivities) }).waitFor()
    }
    // The wheel turns whatever lies under the pointer, so the pointer is first put on the list.
    await page.getByText(wordsOf(messages.editReadingType)).first().hover()
    await scrollToEnd()
    await spoil({ path: '/api/v1/history', status: 503, times: 1 })
    await press(messages.viewMoreActivities)
    await page.getByText('This is not available right now.').waitFor()
    await look('Older days that could not be loaded')
    await press(messages.tryAgain)
    await scrollToEnd()
    // The first load, the request that got the 503, and its repetition.
    assert.equal((await callsTo('GET', '/api/v1/history')).length, 3)
  },
)
