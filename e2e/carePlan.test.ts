/*
 * Checks the care plan and the pages around it: its sections for different accounts, the way
 * between chat and care team, what stands there when it fails to load or is lost, and the lessons
 * and the thanks that open elsewhere. Answers are staged with `spoil`, in most cases before the
 * login, because the app asks for the plan from then on. `mend` brings the real answers back, and
 * the journeys then check that the page recovers.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { makePeople } from '../backend/samplePeople'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { openFromMenu } from './hands/openFromMenu'
import { journey, type Text, wordsOf } from './journey'

const CARE_PLAN = '/api/v2/care_plan'

const heading = (page: Page, name: Text) => page.getByRole('heading', { name: wordsOf(name) })

/**
 * Compares the headings in number and in order, so a section too many fails as well as a missing
 * one.
 */
const seeSections = async (page: Page, names: string[]) => {
  await heading(page, messages.carePlanTracking).waitFor()
  // Pages that lie behind this one may have headings of the same level, so hidden ones are left
  // out.
  const titles = await page.getByRole('heading', { level: 2 }).filter({ visible: true }).allTextContents()
  assert.equal(titles.length, names.length)
  for (const [index, name] of names.entries()) assert.match(titles[index]!, wordsOf(name))
}

const reversal = ['Care Team', 'Tracking', 'Macronutrients', 'Medications']
const otherPlans = ['My Plan', 'Tracking', 'Macronutrients']

// `as const` keeps the account names as exact words instead of any string. The third entry is a
// text that tells this plan from others: a target of 30, a name in the care team or the name of
// the plan.
for (const [account, sections, detail] of [
  ['reversal', reversal, wordsOf(messages.carbTarget, { target: '30' })],
  ['spanish', reversal, wordsOf('Elena Duarte')],
  ['diabetes', otherPlans, wordsOf(messages.planDiabetesManagement)],
  ['nonclinical', otherPlans, wordsOf(messages.planDiabetesManagementNonClinical)],
] as const)
  journey(`the care plan of ${account}`, async ({ page, logIn, look }) => {
    await logIn(account)
    // The details of a goal that was met.
    if (account === 'spanish') await page.getByRole('button', { name: wordsOf('Close') }).click()
    await openFromMenu(page, messages.carePlanTitle)
    await seeSections(page, sections)
    await page.getByText(detail).waitFor()
    await look(`Care plan, ${account}`)
  })

journey('from the chat to the care team and back to the coach', async ({ page, logIn, spoil, look }) => {
  // Above an empty chat stands who answers.
  await spoil({ path: '/api/v1/chat', method: 'GET', body: { messages: [], next: null, previous: null } })
  await logIn('reversal')
  await page
    .getByRole('tab')
    .filter({ hasText: wordsOf(messages.coaching) })
    .click()
  await page.getByRole('button', { name: wordsOf(messages.seeCareTeam) }).click()
  await heading(page, messages.carePlanCareTeam).waitFor()
  await page.getByText(wordsOf(messages.medicationInstructions)).scrollIntoViewIfNeeded()
  await look('Medications')
  await page.getByRole('button', { name: wordsOf(messages.carePlanChangeMedicationCalloutButton) }).click()
  await heading(page, messages.coaching).waitFor()
})

journey(
  'a care plan that was never loaded says nothing',
  async ({ page, logIn, button, spoil, mend, look }) => {
    await spoil({ path: CARE_PLAN, drop: true })
    // A new wait for each failed request, as `waitForEvent` settles with the first one it sees.
    const failure = () => page.waitForEvent('requestfailed', request => request.url().endsWith(CARE_PLAN))
    // The chat, which opens behind Today a little later, loads it, too.
    const failures = failure().then(failure)
    await logIn('reversal')
    await openFromMenu(page, messages.carePlanTitle)
    await page.getByText(wordsOf(messages.carePlanNotLoaded)).waitFor()
    // Having no medications is a statement about the patient, which can't be made while the plan
    // is unknown.
    assert.equal(await page.getByText(wordsOf(messages.noMedications)).count(), 0)
    await look('Care plan not loaded')
    const size = page.viewportSize()!
    await page.setViewportSize({ width: 568, height: 320 })
    // On a phone on its side, the last button can be scrolled into view.
    await button(messages.patientProfileContactSupport).click({ trial: true })
    await page.setViewportSize(size)
    // If the second request were still to come, it would succeed after `mend` and load the plan by
    // itself, and the button might be gone before the press.
    await failures
    await mend()
    await button(messages.tryAgain).click()
    await seeSections(page, reversal)
  },
)

journey(
  'who loses the care plan sees it until there is a new one',
  async ({ page, logIn, spoil, mend, look, seeToday }) => {
    const profile = makePeople()[0]!.profile!
    const asked = { path: '/graphql', operation: 'FetchPatientUser' }
    // The profile that the login loads is as it was.
    await spoil({ ...asked, times: 1 })
    // This takes over when the first rule is used up: the same profile, but with `null` as its
    // plan.
    await spoil({ ...asked, body: { data: { patientUser: { ...profile, currentPlanDefinition: null } } } })
    await logIn('reversal')
    const noPlan = page.getByText(wordsOf(messages.noPlan))
    await noPlan.waitFor()
    await look('Care plan lost')
    // Going back must not lead around the notice to pages that need a plan.
    await page.goBack()
    await noPlan.waitFor()

    await mend()
    // Nothing is pressed here: coming back to the app is enough to have it ask again and find the
    // plan.
    await leaveAndReturn(page)
    await noPlan.waitFor({ state: 'detached' })
    await seeToday()
  },
)

journey('who has no care plan reads so after the login, and can ask again', async hands => {
  const { page, logIn, spoil, mend, look, button, seeToday } = hands
  // Only the plan is taken out of the profile. Here even the login gets it so, unlike in the
  // journey before.
  const profile = { ...makePeople()[0]!.profile!, currentPlanDefinition: null }
  await spoil({ path: '/graphql', operation: 'FetchPatientUser', body: { data: { patientUser: profile } } })
  await logIn('reversal')
  await page.getByText(wordsOf(messages.noPlan)).waitFor()
  await look('No care plan')
  await mend()
  await button(messages.tryAgain).click()
  await seeToday()
})

journey('skills open their lessons, also after an error', async ({ page, logIn, webPage, spoil, look }) => {
  // One failure is enough for the notice, and the press on "Try again" then gets the real list.
  await spoil({ path: '/api/v1/actions/templates', status: 500, times: 1 })
  await logIn('diabetes')
  await openFromMenu(page, messages.skills)
  const tryAgain = page.getByRole('button', { name: wordsOf(messages.tryAgain) })
  await tryAgain.waitFor()
  await look('Skills not loaded')
  await tryAgain.click()
  // One has a whole address, the other a path.
  for (const title of [/Handle cravings|Maneje los antojos/, /Plan your week|Planee su semana/]) {
    const tile = page.getByRole('button', { name: title })
    await tile.waitFor()
    // The pattern itself tells which round this is, so pictures are taken of the first skill only.
    if (title.test('Handle cravings')) await look('Skills')
    await tile.click()
    await webPage.getByRole('heading', { name: title }).waitFor()
    if (title.test('Handle cravings')) await look('Lesson')
    await page.getByRole('button', { name: wordsOf('Close') }).click()
  }
})

journey('thanks to the employer go to an outside form', async ({ page, logIn, button, look }) => {
  await logIn('reversal')
  await openFromMenu(page, messages.hrLoveTitle)
  await heading(page, messages.hrLoveTitle).waitFor()
  await look('Benefits team')
  // The wait and the click start together, so the popup can't open before somebody waits for it.
  const [form] = await Promise.all([page.waitForEvent('popup'), button(messages.giveThanks).click()])
  // The address has to end with the employer, which fills in that field of the form beforehand.
  assert.match(form.url(), /thank-you\/viewform\?entry\.\d+=harbor-works$/)
})
