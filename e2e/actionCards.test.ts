/*
 * Tests the cards of Today by what the page shows and by the GraphQL calls that reach the back
 * end. The first journey marks the steps of a course as done and counts what is sent after a
 * double press, an undo and the hiding of the page. The second lets GraphQL fail during the login,
 * then mends it and presses Retry.
 */
import assert from 'node:assert/strict'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import type { Page } from 'playwright-core'
import type { Call } from '../backend/server/calls'
import { journey, wordsOf } from './journey'

type CallsTo = (method: string, path: string) => Promise<Call[]>

/**
 * All operations go to the same path, so only the name in the body tells them apart.
 */
const countOf = async (callsTo: CallsTo, operation: string) =>
  (await callsTo('POST', '/graphql')).filter(
    ({ body }) => (body as { operationName?: string }).operationName === operation,
  ).length

const cardButton = (page: Page, name: string) => page.getByRole('button', { name: wordsOf(name) }).first()

/** As if another tab was opened. */
const hidePage = (page: Page) =>
  page.evaluate(() => {
    // The property on the document itself hides the browser's own one. It can't be set back, so
    // the page stays hidden until it is loaded anew.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' })
    document.dispatchEvent(new Event('visibilitychange'))
  })

/**
 * Each step is found by its English or its Spanish title.
 */
const STEPS = [
  /Unpack your starter kit|Abra su kit de inicio/,
  /Learn to measure your glucose|Aprenda a medir su glucosa/,
  /Log three readings|Registre tres lecturas/,
] as const

journey('a course goes on step by step', async ({ page, logIn, callsTo, look }) => {
  const [first, second, third] = STEPS
  await logIn('diabetes')
  await page.getByText(first).waitFor()
  // How often the actions were loaded so far doesn't matter, only that the number doesn't grow
  // from here on.
  const loads = await countOf(callsTo, 'GetAllActions')

  // The second press of a double press undoes nothing.
  await cardButton(page, 'Done').dblclick()
  // Once this time is over, the press on Undo can't be taken for a part of the double press.
  await page.waitForTimeout(DOUBLE_PRESS_MS)
  await cardButton(page, 'Undo').click()
  // Leaves time for a call to go out, to prove that the undone mark is never sent.
  await page.waitForTimeout(3000)
  assert.equal(await countOf(callsTo, 'markAction'), 0)

  await cardButton(page, 'Done').click()
  // Discover has it, too.
  await page.getByText(second).filter({ visible: true }).waitFor()
  assert.equal(await countOf(callsTo, 'markAction'), 1)

  // This one brings a new habit.
  await cardButton(page, 'Done').click()
  await page.getByText(third).waitFor()
  await page.getByText(wordsOf("Let's practice what you've learned")).waitFor()
  await look('Today, with a new habit')
  // The next steps and the habit have appeared without loading all actions again.
  assert.equal(await countOf(callsTo, 'GetAllActions'), loads)

  await cardButton(page, 'Done').click()
  // Hiding the page right after the press must not lose the third mark, which has to be sent
  // within half a second.
  await hidePage(page)
  await page.waitForTimeout(500)
  assert.equal(await countOf(callsTo, 'markAction'), 3)
})

journey(
  'on a bad morning the rest of the day is there, and the cards follow',
  async ({ page, logIn, seeToday, spoil, mend, look }) => {
    // All of GraphQL fails but for the profile.
    await spoil({ path: '/graphql', operation: 'FetchPatientUser', delayMs: 0 })
    await spoil({ path: '/graphql', status: 503 })
    await logIn('reversal')
    await seeToday()
    // The page shows itself after eleven seconds, whatever it still waits for.
    await page.getByText(wordsOf('Biomarker Tracking')).waitFor({ timeout: 10_000 })
    await page.getByText(wordsOf('We couldn’t get your actions')).waitFor()
    await look('Today, without its cards')
    await mend()
    // Retry alone has to bring the cards, without a reload or another login.
    await cardButton(page, 'Retry').click()
    await cardButton(page, 'Done').waitFor()
  },
)
