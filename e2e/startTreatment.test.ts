import assert from 'node:assert/strict'
import { applicantOn, loseAnswer } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { journey } from './journey'

const TRANSITION = '/user/transition'

journey(
  'the treatment starts once, also on a bad line, and nobody is a patient before that',
  async ({ page, look, logIn, seeToday, callsTo, spoil, mend, button }) => {
    await (await behindApplicant(page)).approve()
    const { startButtons } = applicantOn(page)
    const firstCourse = page.getByText(/^(Your first readings|Sus primeras lecturas)/)
    const today = page.getByRole('tab').first()
    await logIn('applicant')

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
    await spoil({ path: '/graphql', operation: 'FetchPatientUser', status: 500 })
    await startButtons.first().dblclick()
    await button('Try Again').waitFor()

    await mend()
    await today.click()
    await page.getByRole('tab').nth(4).waitFor()
    await firstCourse.waitFor()
    // The press has arrived, and whatever has looked how it went has sent nothing.
    assert.equal((await callsTo('POST', TRANSITION)).length, 1)

    await page.reload()
    await logIn('applicant')
    await seeToday()
    await firstCourse.waitFor()
  },
  { pace: { visit: 0, labs: 0, approval: 0 } },
)
