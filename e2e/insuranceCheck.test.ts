/*
 * Journeys through the insurance check, where the member id decides what the insurer of the local
 * back end answers. `checkOn` logs in and adds its moves to those of `applicantOn`, with the
 * page's clock under control. The back end's clock is stopped first, so a journey decides whether
 * an answer comes before or after something else. The first journey goes through the answers in
 * two versions of the page, the second breaks requests one after another, and the third changes
 * the coverage from outside while the applicant is at it.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { Page, Route } from 'playwright-core'
import { applicantOn, loseAnswer } from './hands/applicantOn'
import { moveBackendClock, stopBackendClock } from './hands/backendClock'
import { behindApplicant } from './hands/behindApplicant'
import { journey, wordsOf } from './journey'

/** A moment more than the insurer of the local back end takes. */
const ANSWER_MS = 3050
/** How long the page waits from one question for the answer to the next. */
const INTERVAL_MS = 6000
/** How long a notice takes to come or go. */
const SLIDE_MS = 1000

const INSURER = 'Open Prairie Benefits'

/** The insurance check in the hands of an applicant. */
const checkOn = async (page: Page, account = 'applicant') => {
  const applicant = applicantOn(page)
  const { press, seeTitle } = applicant
  // Before the login, so that the timers of the check belong to the installed clock.
  await page.clock.install()
  // `exact`, since a name is otherwise also found as a part of a longer one.
  const logIn = () => page.getByRole('button', { name: account, exact: true }).click()
  const memberId = applicant.field('Member ID')
  const seeWait = () => seeTitle(messages.verifyingCoverage)
  await logIn()
  return {
    ...applicant,
    logIn,
    memberId,
    seeWait,
    // The second click must not send anything twice.
    pressTwice: (name: string) => applicant.button(name).dblclick(),
    chooseInsurer: async () => {
      await page.getByTestId('planInputField').click()
      await page.getByText(INSURER).click()
    },
    alert: page.getByRole('alert'),
    /** Comes back later. */
    reopen: async () => {
      await page.reload()
      await logIn()
    },
    // Needs an open form, and ends at the wait for the insurer, before any answer.
    enter: async (id: string) => {
      await memberId.fill(id)
      await press('Next')
      await seeWait()
    },
    /** Until the insurer has answered and the page asks again. */
    waitForInsurer: async () => {
      // The insurer's answer is made due first, 3050 ms on, and then the page gets its 6000 ms to
      // ask. The other way round the page would ask too early and need another interval.
      await moveBackendClock(page, ANSWER_MS)
      await page.clock.runFor(INTERVAL_MS)
    },
    // The file chooser is awaited before the click that opens it, or its event could be missed. An
    // empty `content` makes a file of zero bytes.
    chooseFront: async (content = 'card') => {
      const chooser = page.waitForEvent('filechooser')
      await applicant.button('Browse Files').first().click()
      await (
        await chooser
      ).setFiles({ name: 'front.png', mimeType: 'image/png', buffer: Buffer.from(content) })
    },
  }
}

journey(
  'applicants learn whether their insurance covers the treatment, whatever the insurer says',
  async ({ page, look, spoil, callsTo, openPortal }) => {
    stopBackendClock()
    const newer = async () => {
      const check = await checkOn(page)
      const { press, seeTitle, enter, waitForInsurer, reopen, memberId, alert } = check
      await seeTitle('Good news!')
      await look('insurance, first form')
      await check.chooseInsurer()
      await enter('OP4')
      await look('insurance, wait')
      // The back end's clock stands still, so the insurer can't answer. The page has room for five
      // intervals of 6000 ms, and then gives up.
      await page.clock.runFor(31_000)
      await seeTitle(messages.thanksForSubmittingNoName)
      await look('insurance, no answer')

      await reopen()
      await enter('OP3')
      await waitForInsurer()
      await seeTitle('Something’s not right...')
      await look('insurance, refused')
      await press('Edit Info')
      await memberId.fill('OP')
      await page.clock.runFor(60_000)
      await look('insurance, second form')
      assert.equal(await memberId.inputValue(), 'OP', 'A minute of typing loses nothing')
      await enter('OP2')
      await waitForInsurer()
      await seeTitle('Upload images of your card')
      await check.chooseFront('')
      await page.getByText(wordsOf(messages.cardFileRefused)).waitFor()
      await look('insurance, refused file')
      // Two failures for the two rounds of the loop, so the upload after it gets through.
      await spoil({ path: '/api/v1/document_reference', status: 500, times: 2 })
      await check.chooseFront()
      for (const _ of ['first', 'second']) {
        await check.pressTwice('Upload')
        await page.clock.runFor(SLIDE_MS)
        await alert.filter({ hasText: wordsOf(messages.issueUploadingCard) }).waitFor()
      }
      await look('insurance, card')
      await check.pressTwice('Upload')
      await seeTitle('We’re looking into it')
      // Two failed uploads and one that succeeded. The double clicks added none, and the empty
      // file was never sent.
      assert.equal((await callsTo('POST', '/api/v1/document_reference')).length, 3)
      await look('insurance, looked into')

      await reopen()
      // The refused coverage can still be edited after a reload, so another member id can be
      // tried.
      await press('Edit Info')
      await enter('OP5')
      await waitForInsurer()
      await seeTitle(messages.letsCheckInsurance)
      await look('insurance, corrections')
      await press('Continue')
      await seeTitle(messages.goodNewsCovered)
      await look('insurance, covered')
    }

    /** In the first version, by somebody else. */
    const older = async () => {
      // This portal has a page and a clock of its own, hence `portal.page` below, and another
      // account, so the coverage stored above is not in the way.
      const portal = await openPortal('/enrollment/insurance?version=1')
      const check = await checkOn(portal.page, 'nonclinical')
      const { press, seeTitle, enter, waitForInsurer, reopen } = check
      // The insurer is typed here, not chosen from the list.
      await portal.page.getByTestId('planInputField').fill('Paper Boat')
      await portal.look('older insurance check, first form')
      await enter('PB4')
      await portal.page.clock.runFor(31_000)
      await seeTitle(messages.thanksForSubmittingNoName)
      await reopen()
      await enter('PB3')
      await waitForInsurer()
      await press('Edit Info')
      await portal.look('older insurance check, second form')
      await enter('PB2')
      await waitForInsurer()
      await press('Skip')
      await portal.page.getByText('The portal goes on to the next step.').waitFor()
      await reopen()
      await press('Edit Info')
      await enter('PB5')
      await waitForInsurer()
      await seeTitle('We’ve found some possible updates')
      // The applicant keeps the original data against the proposed updates, and is covered all the
      // same.
      await portal.page.getByRole('checkbox', { name: wordsOf('Use Original Information') }).click()
      await press('Continue')
      await seeTitle(messages.goodNewsCovered)
      await press('Back')
    }
    await newer()
    await older()
  },
  { portal: '/enrollment/insurance' },
)

const COVERAGE = '/api/v1/coverage'

/** For `page.route`: the answer comes only after the insurer's. */
const delayAnswer = async (route: Route) => {
  // The request reaches the back end at once, but its answer is kept until the clock has passed
  // the insurer's time. Whatever the page does next happens after the insurer has answered.
  const response = await route.fetch()
  await moveBackendClock(route.request().frame().page(), ANSWER_MS)
  await route.fulfill({ response })
}

journey(
  'on a bad line there is one coverage in the end, nothing typed is lost, and no page says what isn’t so',
  async ({ page, look, spoil }) => {
    stopBackendClock()
    await spoil({ path: '/api/v1/coverages', status: 500, times: 1 })
    const check = await checkOn(page)
    const { press, pressTwice, seeTitle, memberId, field, alert, logIn, waitForInsurer } = check
    const { askPortal } = await behindApplicant(page)
    const memberIds = async () =>
      (await askPortal('GET', '/api/v1/coverages')).map((each: any) => each.subscriber_id.value)
    // The notice gets a second to slide in before it is closed, and another to slide out. It has
    // to be gone before the next round, which waits for a notice with the same words.
    const closeError = async () => {
      const notice = alert.filter({ hasText: wordsOf(messages.apiError) })
      await notice.waitFor()
      await page.clock.runFor(SLIDE_MS)
      await press('Close')
      await page.clock.runFor(SLIDE_MS)
      await notice.waitFor({ state: 'hidden' })
    }

    await alert.waitFor()
    await look('insurance, not loaded')
    await pressTwice('Try Again')
    await check.chooseInsurer()
    await field('Group ID').fill('G-9')
    // As it was copied.
    await memberId.fill('OP3 ')
    // Each failure holds for one request. The first three keep the coverage from being stored or
    // confirmed, and the last stores it and loses the answer.
    const failures: [string, () => Promise<unknown>][] = [
      ['dropped', () => page.route(`**${COVERAGE}`, route => route.abort(), { times: 1 })],
      ['refused', () => spoil({ path: COVERAGE, status: 500, times: 1 })],
      ['logged out', () => spoil({ path: COVERAGE, status: 401, times: 1 })],
      ['stored without an answer', () => page.route(`**${COVERAGE}`, loseAnswer, { times: 1 })],
    ]
    for (const [name, fail] of failures) {
      await fail()
      await pressTwice('Next')
      await closeError()
      // The 401 is the one failure that ends the session.
      if (name === 'logged out') await logIn()
      await seeTitle('Good news!')
      const typed = [await memberId.inputValue(), await field('Group ID').inputValue()]
      // OP3 without the blank typed after it. The name of the failure tells which round has lost
      // something.
      assert.deepEqual(typed, ['OP3', 'G-9'], name)
    }
    // Four failed presses have left one coverage, stored by the last of them. The next press must
    // not add a second.
    assert.deepEqual(await memberIds(), ['OP3'])
    await pressTwice('Next')
    await waitForInsurer()

    await pressTwice('Edit Info')
    await memberId.fill('OP5')
    // Saving the corrected form also changes the user, and this time that part fails.
    await spoil({ path: '/api/v1/users/self', method: 'PATCH', status: 500, times: 1 })
    await pressTwice('Next')
    await closeError()
    assert.equal(await memberId.inputValue(), 'OP5')
    // By then the insurer has refused the former member id once more.
    await page.route('**/users/self', delayAnswer)
    // `endsWith` leaves out '/api/v1/coverages'. The answer for the coverage shows that the
    // delayed one for the user has been passed on.
    await Promise.all([page.waitForResponse(answer => answer.url().endsWith(COVERAGE)), pressTwice('Next')])
    // Not before: a call that begins just as the last route ends is never reported.
    await page.unroute('**/users/self')
    // The refusal that is there by now was for OP3, so the page has to go on waiting for the
    // answer about OP5.
    await check.seeWait()
    await waitForInsurer()
    await seeTitle(messages.letsCheckInsurance)

    const portal = page.getByText('The portal goes on to the next step.')
    await page.route(`**${COVERAGE}`, loseAnswer, { times: 1 })
    await pressTwice('Continue')
    await closeError()
    await seeTitle(messages.letsCheckInsurance)
    // Counted at once, without waiting: after a lost answer the portal must not have gone on.
    assert.equal(await portal.count(), 0)
    await pressTwice('Continue')
    await seeTitle(messages.goodNewsCovered)
    await portal.waitFor()
    // Through every failure it is still the same single coverage, now with the corrected id.
    assert.deepEqual(await memberIds(), ['OP5'])
  },
  { portal: '/enrollment/insurance' },
)

journey(
  'what staff store meanwhile is what the insurer is asked about, and is not undone by the applicant',
  async ({ page }) => {
    stopBackendClock()
    const { askPortal } = await behindApplicant(page)
    const path = '/api/v1/normalized-coverages'
    const stored = await askPortal('POST', path, { member_id: 'OP1', insurance_carrier: INSURER })
    // Gives the insurer time to answer for OP1 before the member id is changed to OP3.
    await moveBackendClock(page, ANSWER_MS)
    await askPortal('PATCH', path, { ...stored, member_id: 'OP3' })

    // The insurer has only said yes to the earlier member id.
    const { seeWait, seeTitle, reopen, press, enter, waitForInsurer } = await checkOn(page)
    await seeWait()
    await reopen()
    await waitForInsurer()
    // The refusal belongs to OP3. Had the page used the earlier answer for OP1, it would have
    // shown good news.
    await seeTitle('Something’s not right...')

    await press('Edit Info')
    // Stored while the applicant's form is already open, so that form knows nothing of the group
    // id.
    await askPortal('PATCH', path, { ...stored, member_id: 'OP3', group_id: 'G-7' })
    await enter('OP1')
    const [{ member_id, group_id }] = await askPortal('GET', path)
    // The member id comes from the applicant and the group id from staff: saving the form changes
    // the one and leaves the other.
    assert.deepEqual([member_id, group_id], ['OP1', 'G-7'])
    await waitForInsurer()
    await seeTitle(messages.goodNewsCovered)
  },
  { portal: '/enrollment/insurance' },
)
