/*
 * Checks how an applicant books a visit with a provider, from the card on Today to the calendar,
 * also when calls fail on the way. `visitOn` bundles the steps: `start` logs in, and `open`
 * assigns the card behind the page's back, returns to Today and opens it, so it needs a login
 * before it. Failures are ordered through `spoil` ahead of the step that they should hit, and
 * waits for a request begin before the press that causes it.
 */
import assert from 'node:assert/strict'
import { SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { messages } from '@zelto/translations/enrollment'
import { applicantOn, comeBackToToday } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { type Hands, journey, wordsOf } from './journey'

const CALLS = '/api/v1/scheduled_intake_calls'
const FORM = '/api/v1/forms/intake-call-confirmation'

/** The visit to a provider in the hands of an applicant. */
const visitOn = ({ page, logIn, webPage }: Hands) => {
  const { startButtons } = applicantOn(page)
  const card = page.getByText(/^(Meet with a Zelto provider|Reúnase con un proveedor)/)
  return {
    card,
    scheduled: page.getByRole('heading', { name: wordsOf(messages.hpVisitScheduled) }),
    times: webPage.getByRole('button'),
    start: async () => {
      await logIn('applicant')
      // The second start button is awaited, so Today has drawn its cards before a journey goes on.
      await startButtons.nth(1).waitFor()
    },
    /** Gives the person the card of the visit, and opens it. */
    open: async () => {
      await (await behindApplicant(page)).assign(SCHEDULE_HP_ACTION)
      await comeBackToToday(page)
      await card.waitFor()
      // The card that was just assigned is taken to be the last one, hence the last start button.
      await startButtons.last().click()
    },
  }
}

journey('a visit is booked in the app, and goes into a calendar later', async hands => {
  const { page, look, spoil, button } = hands
  const { press, startButtons } = applicantOn(page)
  const { start, open, card, times, scheduled } = visitOn(hands)
  await start()
  await spoil({ path: CALLS, status: 500, times: 1 })
  await open()
  await button(messages.tryAgain).click()
  await times.nth(2).waitFor()
  await look('Visit: booking')
  // Starts waiting when it is called and resolves as soon as the request leaves, whatever the
  // answer. That is why it is called before the press and awaited after it.
  const isCheckedOff = () => page.waitForRequest(request => !!request.postData()?.includes('markAction'))
  await spoil({ path: '/graphql', operation: 'markAction', status: 503, times: 1 })
  const firstTry = isCheckedOff()
  await times.first().click()
  await scheduled.waitFor()
  await look('Visit: scheduled')
  await firstTry
  await press(messages.back)

  // The call that checks off the card was lost, so the card still asks for the booking.
  await card.waitFor()
  // Opening the card again leads straight to the confirmation, as the booking itself exists. This
  // time its form fails once, and "Try again" has to bring it.
  await spoil({ path: FORM, status: 500, times: 1 })
  const secondTry = isCheckedOff()
  await startButtons.last().click()
  await scheduled.waitFor()
  await secondTry
  await press(messages.tryAgain)
  const [tab] = await Promise.all([
    page.context().waitForEvent('page'),
    press(messages.intakeCallConfirmationAddToGoogleCalendarButtonLabel),
  ])
  await tab.waitForURL(/calendar\.example\/event/)
  // The second `markAction` wasn't spoiled, so now the card must go.
  await card.waitFor({ state: 'hidden' })
})

journey('the card goes by itself if the visit was booked, and nobody could check it off', async hands => {
  const { page, logIn, callsTo, spoil } = hands
  const { card } = visitOn(hands)
  // The forms and the booking are done behind the page before the login, so the app meets a
  // finished visit with its card still assigned.
  const { fillForms, book, assign } = await behindApplicant(page)
  await fillForms()
  await book()
  await assign(SCHEDULE_HP_ACTION)
  await spoil({ path: '/graphql', operation: 'markAction', status: 503, times: 1 })
  const firstTry = page.waitForResponse(answer => !!answer.request().postData()?.includes('markAction'))
  await logIn('applicant')
  await firstTry
  await card.waitFor()
  await comeBackToToday(page)
  await page.getByText(wordsOf(messages.hpVisitScheduled)).waitFor()
  assert.equal(await card.count(), 0)
  const checkOffs = (await callsTo('POST', '/graphql')).filter(({ body }) =>
    JSON.stringify(body).includes('markAction'),
  )
  // One call that was answered with 503, and one after coming back to Today. More would mean that
  // the app repeats itself.
  assert.equal(checkOffs.length, 2)
})

/**
 * Builds the whole answer to the flags call: `flagsWith('a')` gives `{ a: { value: true } }`, and
 * no keys give an empty object, thus no flag that is on.
 */
const flagsWith = (...keys: string[]) => ({
  path: '/flags',
  body: Object.fromEntries(keys.map(key => [key, { value: true }])),
})

journey('while the scheduling service is out of order, its page says so', async hands => {
  const { page, look, spoil } = hands
  const { start, open } = visitOn(hands)
  await spoil(flagsWith('calendly-for-cic', 'show-calendly-error'))
  await start()
  await open()
  await page.getByText(wordsOf(messages.sorrySomethingWentWrong)).waitFor()
  await look('Visit: out of order')
})

journey('without the scheduling service, the calendar opens outside the app', async hands => {
  const { page, spoil } = hands
  const { start, open, card } = visitOn(hands)
  await spoil(flagsWith())
  await start()
  const [tab] = await Promise.all([page.context().waitForEvent('page'), open()])
  await tab.getByRole('heading', { name: /^(Choose a time|Elija la hora)/ }).waitFor()
  // Nothing was booked in the outside calendar, so the card has to stay.
  await card.waitFor()
})
