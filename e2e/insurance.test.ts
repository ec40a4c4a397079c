/*
 * Journeys of an applicant through the insurance step, from its card on the first page to what the
 * portal has stored in the end. `insuranceOn` gives them their common moves, and `OUTCOMES` holds
 * one path for each kind of answer from the insurance. Time is moved by hand: `start` stops the
 * back end's clock, and `wait` moves it together with the page's. Several journeys also break the
 * line between page and portal, then ask the portal directly what it holds.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { MessageDescriptor } from '@zelto/translations/message'
import { applicantOn, comeBackToToday, loseAnswer } from './hands/applicantOn'
import { moveBackendClock, stopBackendClock } from './hands/backendClock'
import { behindApplicant } from './hands/behindApplicant'
import { type Hands, journey, wordsOf } from './journey'

const COVERAGES = '/api/v1/normalized-coverages'
const HEALTH_PROFILE = '/api/v1/applicant_tasks/rovivi_history'

/** The insurance step in the hands of an applicant. */
const insuranceOn = (hands: Hands) => {
  const { page, logIn } = hands
  const { press, field, startButtons } = applicantOn(page)
  const heading = (text: MessageDescriptor) => page.getByRole('heading', { name: wordsOf(text) })
  /** Opens the first card, which is the one for the insurance. */
  const open = () => startButtons.first().click()
  const card = page.getByRole('button', { name: /^(Add your insurance|Agregue la información de su seguro)/ })
  return {
    page,
    press,
    heading,
    field,
    card,
    open,
    // The back end's clock is stopped before the login, so an answer of the insurance that is due
    // later comes when `wait` moves the time. The result is the function with which a journey asks
    // the portal without using the page.
    start: async () => {
      stopBackendClock()
      await logIn('applicant')
      await startButtons.first().waitFor()
      return (await behindApplicant(page)).askPortal
    },
    comeBack: () => comeBackToToday(page),
    // Opens the card itself, so the step has to be closed when this is called. Submitting is left
    // to the caller, as some journeys close the form instead.
    enter: async (memberId: string) => {
      await open()
      await field(messages.insuranceProviderInput).fill('Example Health')
      await field(messages.memberId).fill(memberId)
      await page.getByRole('checkbox').check()
    },
    /** Lets the seconds pass until the insurance has answered, or nobody waits for it any more. */
    wait: async (text: MessageDescriptor) => {
      // At most 60 rounds of one second each, ended early by the heading. The back end goes first,
      // so that when the page asks within that second, an answer due by then is already there.
      // `isVisible` doesn't wait, which keeps the rounds short.
      for (let second = 0; second < 60 && !(await heading(text).isVisible()); second++) {
        await moveBackendClock(page, 1000)
        await page.clock.runFor(1000)
      }
      // After 60 rounds without the heading, the journey fails here.
      await heading(text).waitFor()
    },
  }
}

type Insurance = ReturnType<typeof insuranceOn>

/**
 * The key is the name of the journey, and its part before the colon is the member id that is
 * typed: 'C3: refused twice' enters C3. Each function takes over while the coverage is being
 * verified, and has to end on a page with a button to continue, because the loop below presses it.
 */
const OUTCOMES: Record<
  string,
  (insurance: Insurance, look: (name: string) => Promise<void>) => Promise<void>
> = {
  'A1: eligible': async ({ wait }, look) => {
    await wait(messages.goodNewsCovered)
    await look('Insurance: eligible')
  },
  'B2: another birth date on file, and eligible once corrected': async ({ page, wait, press }, look) => {
    await wait(messages.letsCheckInsurance)
    await look('Insurance: corrections')
    // Only the insurance knows whether that is enough, so it is asked again.
    await Promise.all([page.waitForRequest(/eligibility_responses$/), press(messages.submit)])
    await wait(messages.goodNewsCovered)
  },
  'C3: refused twice': async ({ wait, press, heading, field }, look) => {
    await wait(messages.somethingNotRight)
    await look('Insurance: refused')
    await press(messages.next)
    await heading(messages.insuranceFormHeader).waitFor()
    // The second form already holds the birth date, so the applicant can submit it without typing.
    assert.equal(await field(messages.dateOfBirth).inputValue(), '08/30/1966')
    await look('Insurance: second try')
    await press(messages.submit)
    // A second refusal leads to thanks, not to a third form.
    await wait(messages.thanksForSubmittingNoName)
  },
  'D4: no answer': async ({ wait }, look) => {
    // The picture comes before `wait`, while the back end's clock still stands.
    await look('Insurance: waiting')
    await wait(messages.thanksForSubmittingNoName)
    await look('Insurance: no answer')
  },
}

for (const [name, goThrough] of Object.entries(OUTCOMES))
  journey(`insurance ${name}, and the health profile stays complete`, async hands => {
    const { page, look } = hands
    // Installed before the login, so that the timers the page starts from then on obey `runFor`.
    await page.clock.install()
    const insurance = insuranceOn(hands)
    const { start, comeBack, enter, press, heading, card } = insurance
    const ask = await start()
    // The consent is later stored in this same record. It is marked complete beforehand, so the
    // end of the journey can tell whether saving the insurance has reset it.
    await ask('PATCH', HEALTH_PROFILE, { is_complete: true })
    await comeBack()
    await enter(name.split(':')[0]!)
    await press(messages.submit)
    await heading(messages.verifyingCoverage).waitFor()
    await goThrough(insurance, look)
    await press(messages.continue)
    await page.getByRole('tab').first().waitFor()
    await card.waitFor({ state: 'hidden' })
    const { tasks } = await ask('GET', '/api/v1/all-enrollment-statuses')
    assert.equal(tasks.rovivi_history.is_complete, true)
    assert.equal(tasks.rovivi_history.aob_accepted, true)
  })

journey(
  'the card stays until the insurance is saved, and a lost answer makes no second insurance',
  async hands => {
    const { page, look, spoil, mend } = hands
    await page.clock.install()
    const { start, open, enter, press, heading, field, card, wait } = insuranceOn(hands)
    const ask = await start()
    await spoil({ method: 'GET', path: COVERAGES, status: 500, times: 1 })
    // Without `times` this lasts until `mend`, while the failure above is over after one request.
    await spoil({ method: 'POST', path: COVERAGES, drop: true })
    await open()
    await page.getByRole('alert').waitFor()
    await look('Insurance: not loaded')
    await press(messages.tryAgain)
    await field(messages.memberId).waitFor()
    // `enter` opens the card itself, so the form is closed first.
    await press(messages.close)
    await enter('A1')
    await press(messages.submit)
    await heading(messages.somethingNotRight).waitFor()
    // Nobody is thanked for what couldn't be sent.
    await press(messages.back)
    assert.equal(await field(messages.memberId).inputValue(), 'A1')
    await press(messages.close)
    // Nothing has been stored yet, so the applicant still needs the card.
    await card.waitFor()
    await mend()

    // The session ends by itself, and what was typed is there again after the login.
    await spoil({ method: 'POST', path: COVERAGES, status: 401 })
    await enter('A1')
    await press(messages.submit)
    await page.getByText('Your session is invalid or has expired.', { exact: false }).waitFor()
    // Mended before the login, or the next submit would be turned away with a 401 again.
    await mend()
    await hands.logIn('applicant')
    await open()
    assert.equal(await field(messages.memberId).inputValue(), 'A1')
    await press(messages.close)

    await enter('A1')
    // The coverage arrives, but the connection is gone before the answer.
    await page.route(`**${COVERAGES}`, route =>
      route.request().method() === 'POST' ? loseAnswer(route) : route.fallback(),
    )
    // The route stays for the rest of the journey. Another POST would lose its answer as well, so
    // the submits below can't succeed by sending a second coverage.
    await press(messages.submit)
    await heading(messages.somethingNotRight).waitFor()
    await press(messages.next)
    assert.equal(await field(messages.memberId).inputValue(), 'A1')
    // As it was copied.
    await field(messages.memberId).fill('B1 ')
    // A web page is no answer, so nobody knows whether the consent has arrived.
    await spoil({ method: 'PATCH', path: HEALTH_PROFILE, body: '<html></html>', times: 1 })
    await press(messages.submit)
    await heading(messages.somethingNotRight).waitFor()
    await press(messages.next)
    // The same form once more: the consent's answer was spoiled for one request, so this time it
    // gets through.
    await press(messages.submit)
    await wait(messages.goodNewsCovered)
    await press(messages.continue)
    await card.waitFor({ state: 'hidden' })
    const coverages = await ask('GET', COVERAGES)
    // The A1 whose answer was lost has become B1 instead of staying beside it, and the blank typed
    // after B1 is gone.
    assert.deepEqual(
      coverages.map((each: { member_id: string }) => each.member_id),
      ['B1'],
    )
    const { tasks } = await ask('GET', '/api/v1/all-enrollment-statuses')
    assert.equal(tasks.rovivi_history.aob_accepted, true)
  },
)

journey(
  'who leaves the insurance while it is being saved, and corrects it, has no second one',
  async hands => {
    const { page, start, open, enter, press, field } = insuranceOn(hands)
    const ask = await start()
    await enter('A1')
    // For three seconds the first save is under way, which leaves time to close the form, open it
    // again and type B1.
    await hands.spoil({ method: 'POST', path: COVERAGES, delayMs: 3000, times: 1 })
    await press(messages.submit)
    await press(messages.close)
    await open()
    await field(messages.memberId).fill('B1')
    // Listening starts together with the press, so a quick answer isn't missed. It has to be a
    // PATCH: a POST would have made a second coverage.
    await Promise.all([
      page.waitForResponse(
        answer => answer.request().method() === 'PATCH' && answer.url().includes(COVERAGES),
      ),
      press(messages.submit),
    ])
    const coverages = await ask('GET', COVERAGES)
    assert.deepEqual(
      coverages.map((each: { member_id: string }) => each.member_id),
      ['B1'],
    )
  },
)

journey('whoever skips the insurance is rid of its card', async hands => {
  const { page, callsTo } = hands
  const { start, open, press, card } = insuranceOn(hands)
  await start()
  // The cards are loaded again before the back end hears of it.
  await page.route('**/graphql', async route => {
    // Holds back the request that reports the skipped card for two seconds, while other GraphQL
    // calls go on at once. The card must stay hidden although the reloaded cards may still contain
    // it.
    if (route.request().postData()?.includes('markAction')) await page.waitForTimeout(2000)
    await route.continue()
  })
  await open()
  await press(messages.skip)
  await page.getByRole('tab').first().waitFor()
  await card.waitFor({ state: 'hidden' })
  assert.deepEqual(await callsTo('POST', COVERAGES), [])
})

journey('nobody checks the insurance of who comes without an employer', async hands => {
  const { look } = hands
  const { start, comeBack, enter, press, heading, card } = insuranceOn(hands)
  const ask = await start()
  // Stored before `comeBack`, so the page is loaded with this choice.
  await ask('PATCH', '/api/v1/applicant_tasks/early_qualification', { access_option: 'self_pay' })
  await comeBack()
  await enter('A1')
  await look('Insurance')
  // No `wait` follows, so the thanks must come without the seconds an insurer would be given.
  await press(messages.submit)
  // An insurer that was asked would have said that this person is covered.
  await heading(messages.thanksForSubmittingNoName).waitFor()
  await press(messages.continue)
  await card.waitFor({ state: 'hidden' })
})
