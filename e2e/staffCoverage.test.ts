import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { messages } from '@zelto/translations/enrollment'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import type { Locator, Page } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import type { Fault } from '../backend/server/calls'
import { makePdf } from '../backend/webPages/makePdf'
import { comeBackToToday, loseAnswer } from './hands/applicantOn'
import { moveBackendClock, stopBackendClock } from './hands/backendClock'
import { behindApplicant } from './hands/behindApplicant'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { journey, wordsOf } from './journey'

const EDITOR = { portal: '/staff/coverage', size: { width: 1280, height: 800 } }

/** A moment more than an insurer takes, and then the editor asks again. */
const ANSWER_MS = 3200
const INTERVAL_MS = 6000
const TIMEOUT_MS = 2 * 60_000

const LIST = '/api/v1/normalized-coverages'

/** The editor in the hands of staff. */
const staffOn = (page: Page) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const waiting = page.getByText('Retrieving a new eligibility response...')
  return {
    button,
    press: (name: string) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name }),
    save: () => button('Update and Check Eligibility').click(),
    waiting,
    seeError: (text: string) => page.getByRole('alert').filter({ hasText: text }).waitFor(),
    /** Lets the insurer answer. The page's clock has to be a made-up one. */
    seeAnswer: async () => {
      await waiting.waitFor()
      await moveBackendClock(page, ANSWER_MS)
      await page.clock.runFor(INTERVAL_MS)
      await waiting.waitFor({ state: 'detached' })
    },
  }
}

journey('staff correct a member id, and the insurance of an applicant counts', async hands => {
  const { page, logIn, openPortal } = hands
  stopBackendClock()
  const { askPortal } = await behindApplicant(page)
  await askPortal('PATCH', '/api/v1/applicant_tasks/rovivi_history', { is_complete: true })
  await askPortal('POST', LIST, { member_id: 'JHP3', insurance_carrier: 'Juniper Health Plan' })
  await moveBackendClock(page, ANSWER_MS)
  await logIn('applicant')
  await page.getByText(wordsOf(messages.eligibilityResponseIneligible)).waitFor()

  const portal = await openPortal(EDITOR.portal, EDITOR)
  await portal.page.clock.install()
  const { press, field, save, waiting, seeAnswer } = staffOn(portal.page)
  await press('staff')
  await press('Taylor Hill')
  await portal.page.getByText('Ineligible').first().waitFor()
  await field('Insurance Member Id').fill('JHP2')
  await field('Subscriber First Name').fill('Tayla')
  await save()
  await waiting.waitFor()
  await portal.page.getByRole('heading', { name: 'Tayla Hill' }).waitFor()
  // The answer to this comes only now, and is none to the next.
  await moveBackendClock(portal.page, ANSWER_MS)
  // As it was copied.
  await field('Insurance Member Id').fill(' JHP1 ')
  // At once it would count as the second press of a double one.
  await portal.page.waitForTimeout(DOUBLE_PRESS_MS)
  await save()
  await portal.page.getByText('DOB_MISMATCH').first().waitFor()
  assert.ok(await waiting.isVisible())
  await seeAnswer()
  await portal.page.getByText('Eligible', { exact: true }).first().waitFor()
  assert.equal(await field('Insurance Member Id').inputValue(), 'JHP1')

  await comeBackToToday(page)
  await page.getByText(wordsOf(messages.eligibilityReponseEligible)).waitFor()

  // While staff are in another tab, the login ends, and the applicant enters another insurance. Its insurer never answers.
  const [stored] = await askPortal('GET', LIST)
  await askPortal('PATCH', LIST, { ...stored, member_id: 'JHP4' })
  await portal.page.context().clearCookies()
  await leaveAndReturn(portal.page)
  await press('staff')
  await portal.page.getByText('Eligibility check member id: JHP1').waitFor()
})

const SCRIPT = `<script>localStorage.setItem('stolen', 'yes')</script>`
const FILES = [
  { name: 'card.png', mimeType: 'image/png', buffer: readFileSync('backend/insurance/card.png') },
  { name: 'card.pdf', mimeType: 'application/pdf', buffer: Buffer.from(makePdf('Juniper Health Plan')) },
  {
    name: 'card.svg',
    mimeType: 'image/svg+xml',
    buffer: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg">${SCRIPT}</svg>`),
  },
  { name: 'card.html', mimeType: 'text/html', buffer: Buffer.from(`<h1>Juniper</h1>${SCRIPT}`) },
]

journey(
  'staff add, open and remove cards, and see only those of the patient',
  async ({ page, look }) => {
    const { press, button, field, seeError } = staffOn(page)
    const files = page.getByRole('link', { name: 'Click here to open in new tab' })
    const savedFiles = page.getByRole('link', { name: 'Click here to save the file' })
    const pictures = page.getByRole('img', { name: 'Insurance card' })
    const removals = button('Remove image')
    const seeCards = async (count: number) => {
      await removals.nth(count - 1).waitFor()
      assert.equal(await removals.count(), count)
    }
    const choose = async (file: (typeof FILES)[number]) => {
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Select file')])
      await chooser.setFiles(file)
    }
    /** Opens a card in a new tab, which can't reach this page. */
    const openCard = async (card: Locator) => {
      const [tab] = await Promise.all([page.context().waitForEvent('page'), card.click()])
      return tab
    }
    // In place of one card a login comes. The other one is kept at another address.
    const places = ['/staff/lookup', '?stored']
    await page.route(
      '**/get_document_reference_binary/*',
      route => route.fulfill({ status: 302, headers: { Location: places.shift()! } }),
      { times: places.length },
    )
    await press('staff')
    await seeError('Error fetching insurance card images.')
    await seeCards(1)
    await look('Coverage with a card that was not loaded')
    await press('Try Again')
    await seeCards(2)
    await press('Jamie Field')
    await field('Insurance Member Id').waitFor()
    assert.equal(await removals.count(), 0)
    await look('Coverage of somebody without insurance')
    await choose(FILES[0]!)
    await seeError('Please add coverage information before creating/deleting images')
    await press('Jordan Lake')
    await seeCards(2)
    await look('Coverage with cards')

    await choose({ ...FILES[0]!, buffer: Buffer.alloc(0) })
    await seeError('This file is empty or larger than 25 MB.')
    for (const file of FILES) {
      await choose(file)
      await seeCards(3 + FILES.indexOf(file))
    }
    for (const file of await savedFiles.all())
      await Promise.all([page.waitForEvent('download'), file.click()])
    assert.equal(await page.evaluate(() => localStorage.getItem('stolen')), null)
    for (const card of [files.first(), pictures.first()]) {
      const opened = await openCard(card)
      assert.equal(await opened.evaluate('opener'), null)
      await opened.close()
    }
    await removals.first().dblclick()
    await seeCards(5)
    // The newest comes first.
    assert.equal(await savedFiles.count(), 1)

    // Staff log in anew in another tab. The token of the last login no longer counts.
    await page.request.post('/staff/login', {
      data: { email: 'staff@example.com', password: SAMPLE_PASSWORD },
    })
    await Promise.all([page.waitForResponse('**/staff/login'), leaveAndReturn(page)])
    await choose(FILES[0]!)
    await seeCards(6)
  },
  EDITOR,
)

journey(
  'over a bad line there is one coverage in the end, and nothing typed is lost',
  async ({ page, look, spoil, mend }) => {
    await page.clock.install()
    stopBackendClock()
    const { press, button, field, save, waiting, seeError, seeAnswer } = staffOn(page)
    const { askPortal } = await behindApplicant(page)
    const memberId = field('Insurance Member Id')
    const error = 'Sorry, an unexpected error occurred.'
    const spoilCall = (operation: string, fault: Omit<Fault, 'path'>) =>
      spoil({ path: '/graphql', operation, times: 1, ...fault })
    /** Has the back end do what it is asked to, but nobody hears of it. */
    const loseAnswerTo = async (operation: string) =>
      page.route('**/graphql', async route =>
        route.request().postData()?.includes(operation) ? loseAnswer(route) : route.fallback(),
      )

    // Nobody can create a coverage before it is known whether there is one.
    await press('staff')
    await memberId.waitFor()
    await spoilCall('GetCoverages', { status: 500 })
    await press('Taylor Hill')
    await seeError(error)
    assert.equal(await memberId.count(), 0)
    await look('Coverage that was not loaded')
    await button('Try Again').dblclick()

    // The coverage is created, but the answer is lost, and the stored coverages can't be loaded.
    await memberId.fill('JHP1')
    await loseAnswerTo('mutation CreateCoverage')
    await spoilCall('GetCoverages', {})
    await spoilCall('GetCoverages', { status: 500 })
    await save()
    await seeError(error)
    await look('Coverage that was not saved')
    assert.equal(await memberId.inputValue(), 'JHP1')
    await page.unroute('**/graphql')

    // This time the editor finds out that only the answer was lost.
    await loseAnswerTo('mutation UpdateCoverage')
    await memberId.fill('JHP2')
    await button('Update and Check Eligibility').dblclick()
    await seeAnswer()
    assert.equal(await page.getByRole('alert').count(), 0)
    await page.unroute('**/graphql')

    // This insurer never answers, and what was saved can't be read back at once.
    await spoilCall('GetCoverages', { status: 500 })
    await memberId.fill('JHP4')
    await save()
    await waiting.waitFor()
    await page.clock.runFor(TIMEOUT_MS)
    await seeError('Timeout getting new eligibility response. Please try again.')
    assert.equal(await memberId.inputValue(), 'JHP4')
    // At the return to the tab, the line is still missing. Then staff see that the last answer is about another insurance.
    await spoilCall('GetCoverages', { status: 500 })
    await leaveAndReturn(page)
    await press('Try Again')
    await page.getByText('Eligibility check member id: JHP2').waitFor()
    assert.equal(await button('Try Again').count(), 0)

    // A refusal shows at once.
    await spoilCall('UpdatePatient', { status: 500 })
    await spoilCall('UpdateCoverage', { status: 500 })
    await memberId.fill('JHP5')
    await save()
    await seeError(error)
    await waiting.waitFor({ state: 'detached' })
    assert.equal(await memberId.inputValue(), 'JHP5')

    // Neither the end of the login nor a save that is late takes away what is typed.
    await page.context().clearCookies()
    await save()
    await button('staff').waitFor()
    // Until then, the patient's record is nobody's to read.
    assert.equal(await memberId.isVisible(), false)
    await press('staff')
    await button('staff').waitFor({ state: 'detached' })
    await spoilCall('UpdateCoverage', { delayMs: 1000 })
    await save()
    await field('Group Id').fill('G-5')
    await field('Group Id').press('Enter')
    await seeAnswer()
    assert.deepEqual([await memberId.inputValue(), await field('Group Id').inputValue()], ['JHP5', 'G-5'])

    await mend()
    const coverages = await askPortal('GET', LIST)
    assert.deepEqual(
      coverages.map((each: { member_id: string; group_id: string }) => [each.member_id, each.group_id]),
      [['JHP5', '']],
    )
  },
  EDITOR,
)

journey(
  'a tab says whose insurance it shows, and isn’t closed over half a correction without a question',
  async ({ page }) => {
    const { press, field } = staffOn(page)
    const asked: string[] = []
    page.on('dialog', dialog => {
      asked.push(dialog.type())
      void dialog.accept()
    })
    await press('staff')
    await press('Casey Brook')
    await page.waitForFunction(() => document.title.startsWith('Casey Brook'))
    await field('Group Id').fill('G-5')
    await page.reload()
    assert.deepEqual(asked, ['beforeunload'])
    await field('Group Id').press('End')
    await page.reload()
    assert.deepEqual(asked, ['beforeunload'])
  },
  EDITOR,
)
