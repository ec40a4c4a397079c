/*
 * Plays two journeys of an applicant through Today and the chat while calls to the back end fail.
 * In the first, a message is lost, outlasts a logout and is sent again. In the second, Today
 * starts without its data, gets it once the line is mended, and must then keep every line that it
 * has shown, whichever calls fail. Faults set by spoil last until mend, so each stage mends before
 * it goes on.
 */
import assert from 'node:assert/strict'
import { messages as enrollmentMessages } from '@zelto/translations/enrollment'
import { messages } from '@zelto/translations/messages'
import type { Fault } from '../backend/server/calls'
import { applicantOn } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { chatOn } from './hands/chatOn'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { journey, wordsOf } from './journey'

/** All that an applicant's Today asks for. Without the first two the loading screen doesn't lead there. */
const CALLS: Fault[] = [
  { path: '/api/v1/all-enrollment-statuses' },
  { path: '/flags' },
  { path: '/graphql', operation: 'GetAllActions' },
  { path: '/api/v1/normalized-coverages' },
  { path: '/api/v1/normalized_eligibility_responses' },
  { path: '/api/v1/scheduled_intake_calls' },
  { path: '/api/v1/lab_options' },
]

journey('an applicant writes to the advisor, and a dot tells of the answer', async hands => {
  const { page, logIn, logOut, look, spoil, mend, button } = hands
  const { bubble, bubbles, openTab, press, write, readSecondLine } = chatOn(page)
  const { seeCards } = applicantOn(page)
  /** The advisor's banner shows only there. */
  const goToFirstMessage = async () => {
    // The wheel scrolls what is under the mouse, so the mouse has to be over the chat first.
    await bubbles.last().hover()
    await page.mouse.wheel(0, -10_000)
  }
  await logIn('applicant')
  await seeCards()
  await look('Today of an applicant')
  await openTab(messages.messaging)
  await bubbles.last().waitFor()
  await look('The chat of an applicant')
  await goToFirstMessage()
  // The banner takes height from the list, and must not be hidden for that, or it would come and go for ever.
  const aboutTeam = await page.getByRole('button', { name: wordsOf(messages.aboutCareTeam) }).elementHandle()
  await page.waitForTimeout(500)
  // The handle belongs to this one element. A locator would also be content with a new banner in
  // its place, but an element that was removed is no longer connected.
  assert.ok(await aboutTeam!.evaluate(({ isConnected }) => isConnected))
  await write('When does it begin?')
  await bubble('When does it begin?').waitFor()
  await readSecondLine(messages.messaging)

  await spoil({ path: '/graphql', operation: 'CreateApplicantMessage', drop: true })
  await write('I have a question')
  await page.getByText(wordsOf(messages.chatMessageNotSent)).waitFor()
  await openTab(messages.today)
  // The unsent message has to be there again when the same person logs in, still waiting to be
  // sent.
  await logOut()
  await button('Log in').waitFor()
  await mend()
  await logIn('applicant')
  await seeCards()
  await openTab(messages.messaging)
  await bubble('I have a question').waitFor()
  await press(messages.chatResendOrDelete)
  await press(messages.chatResend)
  await page.getByText(wordsOf(messages.chatMessageNotSent)).waitFor({ state: 'detached' })
  // Sending again must not leave a second copy beside the one that had failed.
  assert.equal(await bubble('I have a question').count(), 1)

  await goToFirstMessage()
  await press(messages.aboutCareTeam)
  await page.getByRole('heading', { name: 'Dana Rivera' }).waitFor()
  await look('The advisor')
  await press('Close')
  await bubbles.last().waitFor()
})

journey('what an applicant’s Today knows outlasts a bad line, and it mends by itself', async hands => {
  const { page, logIn, spoil, mend, look } = hands
  const { startButtons, seeCards } = applicantOn(page)
  const notLoaded = page.getByText(wordsOf(messages.actionCardListErrorTitle))
  /** Lets everything load anew, and gives the lines on the page. */
  const comeBack = async () => {
    await leaveAndReturn(page)
    // The count doesn't wait, so by now nothing may be loading any more. Otherwise the lines would
    // be read too early.
    assert.equal(await page.getByRole('progressbar').count(), 0)
    return (await page.locator('body').innerText()).split('\n')
  }

  // Of the seven calls the last five fail. The first two must work, or the login wouldn't get past
  // the loading screen.
  for (const call of CALLS.slice(2)) await spoil({ ...call, drop: true })
  await logIn('applicant')
  await notLoaded.waitFor()
  await page.getByText(wordsOf(messages.biomarkerHeading)).waitFor()
  await look('Today of an applicant, not loaded')
  // Checked only after the error has appeared, since a count taken earlier would be zero anyway.
  assert.equal(await startButtons.count(), 0)
  await mend()
  const { fillForms, book } = await behindApplicant(page)
  await fillForms()
  // The booked visit gives Today one more line that the checks below could find missing.
  await book()
  await comeBack()
  await seeCards()
  await page.getByText(wordsOf(enrollmentMessages.hpVisitScheduled)).waitFor()

  // Read while everything works, as the measure for all rounds that follow.
  const known = await comeBack()
  // Makes eight rounds: each of the seven calls fails alone, and then all of them fail together.
  for (const calls of [...CALLS.map(call => [call]), CALLS]) {
    for (const call of calls) await spoil({ ...call, drop: true })
    const lines = await comeBack()
    // Only lines that have vanished count. The page may show additional ones, such as a note that
    // something failed.
    const gone = known.filter(line => !lines.includes(line))
    assert.deepEqual(gone, [], `Without ${calls.map(({ path }) => path).join(', ')}`)
    // Ends the faults of this round, so that the next one has only its own.
    await mend()
  }
  await comeBack()
  // The error has to leave by itself, without a press on Retry.
  await notLoaded.waitFor({ state: 'hidden' })
})
