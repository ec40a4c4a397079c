/*
 * Two journeys lead an applicant through the lab work and the visit, and check what Today says
 * before and after. Each gets its helpers from openNextSteps, which fills in the forms on the
 * applicant's behalf and then logs in. From there the lab journey stays within the app, while the
 * visit journey also opens the calendar in other pages and returns to Today to see the change.
 */
import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import { messages } from '@zelto/translations/enrollment'
import { applicantOn, checkOff, comeBackToToday, pressUntilMarked } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { type Hands, journey, type Text, wordsOf } from './journey'

const REQUISITION = '/api/v1/lab_options/default_full_cost_zelto/requisition'

/** An applicant who has only the lab work and the visit before them. */
const openNextSteps = async ({ page, logIn }: Hands) => {
  // The forms are filled in before the log-in, so the applicant has them behind them when the app
  // opens.
  const { fillForms, zeltoId } = await behindApplicant(page)
  await fillForms()
  await logIn('applicant')
  return {
    ...applicantOn(page),
    see: (text: Text) => page.getByText(wordsOf(text)).waitFor(),
    zeltoId,
  }
}

journey(
  'the lab order is downloaded, and Today tells when the results are there',
  async hands => {
    const { page, look, spoil } = hands
    const { press, see, button, startButtons } = await openNextSteps(hands)
    await see(messages.labsNotReceived)
    await look('Next steps: labs')
    // Only the first request gets the empty body, so the first press ends in the dialog and the
    // second one downloads.
    await spoil({ path: REQUISITION, body: {}, times: 1 })
    await press(messages.downloadLabOrder)
    const dialog = page.getByRole('alertdialog')
    await dialog.getByText(wordsOf(messages.pdfNotLoaded)).waitFor()
    await dialog.getByRole('button').click()
    // The wait starts before the press, or a quick download could be missed.
    const [order] = await Promise.all([page.waitForEvent('download'), press(messages.downloadLabOrder)])
    assert.equal(order.suggestedFilename(), 'LabForm.pdf')
    // Latin-1 gives each byte one character, so the binary parts of the PDF can be read as text,
    // and [^] also matches line breaks.
    assert.match(await readFile(await order.path(), 'latin1'), /^%PDF[^]*Lab order: Taylor/)

    // Whoever is done with the insurance gets a course, and a card for the lab work in place of the callout.
    await startButtons.nth(1).click()
    await pressUntilMarked(page, () => press(messages.skip))
    await button('Done').nth(2).waitFor()
    await page.getByText(wordsOf(messages.labsNotReceived)).waitFor({ state: 'hidden' })
    await checkOff(page, () => button('Done').last().click())
    await see(messages.labsReceived)
  },
  { pace: { labs: 0 } },
)

journey('the callout of a visit that was given up leads back to the calendar', async hands => {
  const { page, look, spoil } = hands
  // Without the flags the visit is booked in the programme's own calendar.
  await spoil({ path: '/flags', status: 500 })
  const { press, see, zeltoId } = await openNextSteps(hands)
  const outsideUrl = await page.evaluate(() => (globalThis as any).nativeConfiguration.OUTSIDE_URL)
  const calendar = await page.context().newPage()
  await calendar.goto(`${outsideUrl}/sites/calendar.zelto.example/ZeltoCalEvent?zgid=${zeltoId}`)
  await calendar.getByRole('button').first().click()
  await calendar.getByRole('button', { name: /^Cancel/ }).click()
  // Waits until a second button is there, as a sign that the calendar has dealt with the
  // cancellation before the page is left.
  await calendar.getByRole('button').nth(1).waitFor()
  await comeBackToToday(page)
  await see(messages.hpVisitNotScheduled)
  await look('Next steps: visit')
  const [again] = await Promise.all([page.context().waitForEvent('page'), press(messages.scheduleVideoVisit)])
  await again.getByRole('button').first().click()
  // The calendar offers Cancel only for a booked visit, so this waits for the booking.
  await again.getByRole('button', { name: /^Cancel/ }).waitFor()
  await comeBackToToday(page)
  await see(messages.hpVisitScheduled)
})
