/*
 * Takes an approved applicant over the start of the treatment in two journeys. The first breaks
 * the call to TRANSITION, before it arrives and then on its way back, and checks that a single
 * press reaches the back end and that the patient's tab and first course show up once the line is
 * mended. The second leaves a failed message and a draft in the chat, starts the treatment, and
 * looks for both in the patient's chat.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { applicantOn, loseAnswer } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { chatOn } from './hands/chatOn'
import { journey, wordsOf } from './journey'

const TRANSITION = '/user/transition'

journey(
  'the treatment starts once, also on a bad line, and nobody is a patient before that',
  async ({ page, look, logIn, seeToday, callsTo, spoil, mend, button }) => {
    await (await behindApplicant(page)).approve()
    const { startButtons } = applicantOn(page)
    const firstCourse = page.getByText(/^(Your first readings|Sus primeras lecturas)/)
    const today = page.getByRole('tab').first()
    await logIn('applicant')

    // Aborted calls don't reach the back end, so the two presses that follow add nothing to the
    // count of calls further down.
    await page.route(`**${TRANSITION}`, route => route.abort())
    await startButtons.first().click()
    await button('Try Again').waitFor()
    await look('The treatment has not started')
    await button('Try Again').click()
    await button('Try Again').waitFor()
    await today.click()
    await startButtons.first().waitFor()
    // A patient has a tab more.
    assert.equal(await page.getByRole('tab').count(), 4)

    await page.unroute(`**${TRANSITION}`)
    await page.route(`**${TRANSITION}`, loseAnswer)
    // Without a number of times this holds until mend(), so the page can't learn from
    // FetchPatientUser that the treatment has started.
    await spoil({ path: '/graphql', operation: 'FetchPatientUser', status: 500 })
    await startButtons.first().dblclick()
    await button('Try Again').waitFor()

    await mend()
    await today.click()
    // Index 4 is the fifth tab, which the count of 4 above showed to be missing before the start.
    await page.getByRole('tab').nth(4).waitFor()
    await firstCourse.waitFor()
    // The press has arrived, and whatever has looked how it went has sent nothing.
    assert.equal((await callsTo('POST', TRANSITION)).length, 1)

    // After a reload and a new login, the started treatment can't come from what the page still
    // held in memory.
    await page.reload()
    await logIn('applicant')
    await seeToday()
    await firstCourse.waitFor()
  },
  { pace: { visit: 0, labs: 0, approval: 0 } },
)

journey(
  'on the first day of the treatment the chat still has what was written before it, sent or not',
  async ({ page, look, logIn, logOut, seeToday, spoil, button }) => {
    await (await behindApplicant(page)).approve()
    const { bubble, bubbles, input, openTab, write } = chatOn(page)
    await logIn('applicant')
    await openTab(messages.messaging)
    await bubbles.last().waitFor()
    await spoil({ path: '/graphql', operation: 'CreateApplicantMessage', status: 503, times: 1 })
    await write('Will you call me first?')
    await page.getByText(wordsOf(messages.chatMessageNotSent)).waitFor()
    await input.fill('And one more')

    await openTab(messages.today)
    await applicantOn(page).startButtons.first().click()
    await seeToday()
    await openTab(messages.coaching)
    await bubble('Will you call me first?').waitFor()
    assert.equal(await input.inputValue(), 'And one more')
    await button(messages.chatLoadOlder).click()
    await bubbles.filter({ hasText: /^(Of course, you are both|Claro que sí, con mucho)/ }).waitFor()
    await look('The chat on the first day')

    await openTab(messages.today)
    await logOut()
    await logIn('applicant')
    await seeToday()
    await openTab(messages.coaching)
    await bubble('Will you call me first?').waitFor()
    // The draft is gone after the logout, while the message that failed to send is still in the
    // chat.
    assert.equal(await input.inputValue(), '')
  },
  { pace: { visit: 0, labs: 0, approval: 0 } },
)
