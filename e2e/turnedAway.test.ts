/*
 * Journeys of applicants whose first answers decide where enrollment leads: to a page that turns
 * them away, to a waiting page, or on to the cards of the next steps. `apply` makes the account
 * straight at the portal, and `logIn` then shows what the app makes of the stored answers. An
 * account without answers starts at the form. The answers live at the backend, so an account has
 * to exist before its log-in, while the function that `apply` returns can change them under an
 * open app.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { MessageDescriptor } from '@zelto/translations/message'
import type { EarlyQualificationTask } from '@zelto/wire/enrollment'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import { applicantOn } from './hands/applicantOn'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { type Hands, journey, wordsOf } from './journey'

/**
 * Serves both sides: `apply` sends answers here directly, and the journeys spoil and count the
 * app's own calls to it.
 */
const BASIC_INFORMATION = '/api/v1/applicant_tasks/early_qualification'
const PHONE = '415-555-0162'

/**
 * Makes an account whose phone number is proved, and gives it these answers, behind the app's back. Gives a function that
 * corrects them.
 */
const apply = async (
  { callPortal, readCode, language }: Hands,
  name: string,
  answers?: EarlyQualificationTask,
) => {
  const user = {
    primary_email: `${name}@example.com`,
    primary_phone: PHONE,
    first_name: 'Robin',
    last_name: 'Reed',
    password: SAMPLE_PASSWORD,
  }
  const { headers } = await callPortal('', 'POST', '/api/v1/users', { user, language })
  // The session comes in a header of the answer, not in its body. The calls below act for the new
  // account with it.
  const token = headers.get('x-zelto-token')!
  // The code is read after the account was made and before this call is sent. Accounts of one
  // journey share the phone number, so they are made one after the other.
  await callPortal(token, 'POST', '/api/v1/auth/phone/verify/confirm', {
    verification_code: await readCode(PHONE),
  })
  // `isComplete` comes after the spread, so each set of answers is handed in as finished, whatever
  // it contains.
  const answer = (given: EarlyQualificationTask) =>
    callPortal(token, 'PATCH', BASIC_INFORMATION, { ...given, isComplete: true })
  if (answers) await answer(answers)
  return answer
}

/** The first steps in the hands of an applicant. */
const stepsOn = ({ page }: Hands) => ({
  ...applicantOn(page),
  /** An answer of the form. Some have a second line. */
  choice: (text: MessageDescriptor) => page.getByRole('radio').filter({ has: page.getByText(wordsOf(text)) }),
  employer: page.getByRole('combobox', { name: wordsOf(messages.whoIsEmployer) }),
})

journey(
  'who is turned away learns why, corrects the answer, and goes on; a bad line loses no answer',
  async hands => {
    const { page, look, logIn, spoil, mend, callsTo } = hands
    const { button, press, seeTitle, choice, employer, seeCards } = stepsOn(hands)
    await apply(hands, 'robin')
    await logIn('robin')
    await seeTitle(messages.tellUsAboutYourself)
    await look('Basic information')
    // Sending the empty form shows which answers are needed. Several can be missing, hence the
    // first of the notes.
    await press(messages.submit)
    await page.getByText(wordsOf('Required')).first().waitFor()
    await choice(messages.type1Diabetes).click()
    await choice(messages.iAmCovered).click()
    await employer.selectOption('Example Works')
    await look('Basic information, answered')

    const notSaved = page.getByText(wordsOf(messages.internalServerError))
    // Two kinds of failure must end in the same message: an answer with status 500, and a line
    // that gives no answer at all.
    await spoil({ path: BASIC_INFORMATION, status: 500, times: 1 })
    await press(messages.submit)
    await notSaved.waitFor()
    await look('Basic information, not saved')
    await spoil({ path: BASIC_INFORMATION, drop: true })
    // The message of the first failure may still be on show, so the failed request itself is
    // awaited, too. That wait starts before the press, or a quick failure could be missed.
    await Promise.all([page.waitForEvent('requestfailed'), press(messages.submit)])
    await notSaved.waitFor()
    await mend()
    // The form opens again, as it was.
    await page.goBack()
    await notSaved.waitFor({ state: 'hidden' })
    await seeTitle(messages.tellUsAboutYourself)
    assert.ok(await choice(messages.type1Diabetes).isChecked())
    // The calls so far are counted here rather than assumed, so the check below sees just what the
    // double press adds.
    const { length: failures } = await callsTo('PATCH', BASIC_INFORMATION)
    // Two quick presses may send the answers once: the count must grow by exactly one.
    await button(messages.submit).dblclick()
    await seeTitle(messages.sorryZeltoNotReady)
    assert.equal((await callsTo('PATCH', BASIC_INFORMATION)).length, failures + 1)
    await page.getByText(wordsOf(messages.dqType1Diabetes)).waitFor()
    await look('Enrollment: disqualified')

    // The second press of the double one must neither leave the form that opens nor change the
    // answers in it, which are checked next.
    await button(messages.editApplication).dblclick()
    await seeTitle(messages.tellUsAboutYourself)
    assert.ok(await choice(messages.type1Diabetes).isChecked())
    assert.equal(await employer.locator('option:checked').textContent(), 'Example Works')
    await choice(messages.type2Diabetes).click()
    await press(messages.submit)
    await seeCards()
  },
)

journey('each standing has its page, and who is not qualified may go on', async hands => {
  const { page, look, logIn } = hands
  const { button, press, seeTitle, choice, employer, seeCards } = stepsOn(hands)
  // Diagnosis and access are the same for both accounts. Only the employer differs, and it alone
  // leads to the waitlist for one and to the page before the launch for the other.
  const covered = { diabetesDiagnosis: 'type2', accessOption: 'covered' }
  await apply(hands, 'foods', { ...covered, coveringEmployer: 'Example Foods' })
  await apply(hands, 'mills', { ...covered, coveringEmployer: 'Example Mills' })
  await apply(hands, 'works')

  await logIn('foods')
  await seeTitle(messages.addedToWaitlist)
  await look('Enrollment: waitlisted')
  // After a reload the app asks for a log-in again, so the next account can follow without a
  // log-out.
  await page.reload()
  await logIn('mills')
  await seeTitle(messages.prelaunchAlmostReady)
  await look('Enrollment: before the launch')

  await page.reload()
  await logIn('works')
  // Example Works covers type 2 in the other journeys, where the cards follow. With prediabetes,
  // the same employer leads to the page for those who aren't covered.
  await choice(messages.prediabetes).click()
  await choice(messages.iAmCovered).click()
  await employer.selectOption('Example Works')
  await press(messages.submit)
  await seeTitle(messages.youAreNotCovered)
  await look('Enrollment: not qualified')
  await button(messages.continue).dblclick()
  await seeCards()
})

journey(
  'who corrects an answer on another device goes on, or no further, when they come back',
  async hands => {
    const { page, logIn } = hands
    const { seeTitle, seeCards } = stepsOn(hands)
    const covered = { accessOption: 'covered', coveringEmployer: 'Example Works' }
    const correct = await apply(hands, 'robin', { ...covered, diabetesDiagnosis: 'type1' })
    await logIn('robin')
    await seeTitle(messages.sorryZeltoNotReady)
    await correct({ ...covered, diabetesDiagnosis: 'type2' })
    // The app doesn't learn of the correction by itself. Coming back to it is what makes it ask
    // for the standing again.
    await leaveAndReturn(page)
    await seeCards()
    // Now the other way round: an applicant who has already reached the cards is taken back from
    // them.
    await correct({ ...covered, diabetesDiagnosis: 'type1' })
    await leaveAndReturn(page)
    await seeTitle(messages.sorryZeltoNotReady)
  },
)

journey('where the app has no enrollment, it sends applicants to the web', async hands => {
  const { page, look, logIn, logOut, spoil, button, callsTo } = hands
  const flag = { value: 'control', reason: { kind: 'RULE_MATCH' } }
  // Here `spoil` replaces the body of the answer instead of failing the call. It must come before
  // the log-in, when the app may ask for its flags.
  await spoil({ path: '/flags', body: { 'streamlined-enrollment-optional-ic': flag } })
  await logIn('applicant')
  await page.getByText(wordsOf(messages.completeApplication)).waitFor()
  await look('Enrollment on the web')
  // Showing the way to the web must not start anything in the app on the applicant's behalf.
  assert.equal((await callsTo('POST', '/api/v1/activate-care-team')).length, 0)
  await logOut()
  await button('Log in').waitFor()
})

journey('each step that could not be loaded is there after "Try Again"', async hands => {
  const { page, look, logIn, spoil, button } = hands
  const { seeTitle } = stepsOn(hands)
  await apply(hands, 'robin')
  let loads = 0
  // The first load of the loading screen fails, and so does that of the screen after it.
  await page.route(/\/all-enrollment-statuses$/, route => (++loads % 2 ? route.abort() : route.continue()))
  await spoil({ path: '/api/v1/forms/basic-info', status: 500, times: 1 })
  await logIn('robin')
  // Load 1 fails on the loading screen. After a press, load 2 succeeds and load 3 fails on the
  // next screen. After another, load 4 succeeds, but the form itself fails with its 500. The last
  // press must fetch just the form, since a load 5 would be odd and fail again.
  for (const expectedLoads of [1, 3, 4]) {
    await button('Try Again').waitFor()
    assert.equal(loads, expectedLoads)
    if (expectedLoads === 4) await look('Basic information, not loaded')
    await button('Try Again').click()
  }
  await seeTitle(messages.tellUsAboutYourself)
})
