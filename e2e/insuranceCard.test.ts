/*
 * Journeys through the scanner for insurance cards, at a desktop and on a phone. `scannerOn` works
 * the page by keyboard, and `readStored` compares the result with what applicant and staff can
 * read from the portal. One journey goes from the desktop over a texted link to the phone, one
 * falls back to typing after refused scans, and one breaks the line and clicks twice. They end
 * with one member id and two photos.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { Page } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import type { Mail } from '../backend/server/mails'
import { holdRequest } from './hands/holdRequest'
import { keyboardOn } from './hands/keyboardOn'
import { type Hands, journey, type Text, wordsOf } from './journey'

const SCANNER = '/enrollment/insurance-card'
const DESKTOP = { width: 1280, height: 800 }
const PHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)'
const API = '/api/v1'

/**
 * In the order in which they are photographed. The names begin in English or Spanish, and what
 * follows the colon is left open.
 */
const SIDES = [/^(Front|Frente):/, /^(Back|Reverso):/]

/** The scanner in the hands of an applicant who uses no pointer. */
const scannerOn = (page: Page) => {
  // `reach` takes a control and the key to press on it, so a control that the keyboard can't get
  // to fails the journey.
  const { reach, type } = keyboardOn(page)
  const control = (text: Text, role: 'button' | 'link' | 'textbox' | 'combobox' = 'button') =>
    page.getByRole(role, { name: wordsOf(text) })
  const press = (text: Text, role?: 'link') => reach(control(text, role), 'Enter')
  return {
    control,
    press,
    logIn: () => reach(page.getByRole('button', { name: 'applicant' }), 'Enter'),
    // Selects what the field holds before typing, so the new text replaces the old one instead of
    // being added to it.
    enter: async (field: Text, text: string, role: 'textbox' | 'combobox' = 'textbox') => {
      await reach(control(field, role), 'ControlOrMeta+a')
      await type(text)
    },
    // The text may be on the page more than once, also hidden. Without `first`, several visible
    // matches would be an error.
    see: (text: Text) => page.getByText(wordsOf(text)).filter({ visible: true }).first().waitFor(),
    seeError: () => page.getByRole('alert').getByText(wordsOf(messages.apiError)).waitFor(),
    photographCard: async () => {
      for (const side of SIDES) {
        await reach(page.getByRole('button', { name: side }), 'Enter')
        const name = wordsOf('Take Photo')
        // The button has to be enabled first, as a key pressed on a disabled one does nothing.
        await page.getByRole('dialog').getByRole('button', { name, disabled: false }).waitFor()
        await press('Take Photo')
        // For screen readers.
        await page.getByRole('status').getByText(wordsOf('Your photo')).waitFor()
        await press('Accept Photo')
        // The dialog of one side must be gone before the next side is opened, or the search for a
        // dialog could find the old one.
        await page.getByRole('dialog').waitFor({ state: 'detached' })
      }
    },
  }
}

/** What the portal and its staff have of the applicant by now. */
const readStored = async ({ page, callsTo, callPortal }: Hands) => {
  // The applicant's own login is borrowed from the first recorded call for the user, so somebody
  // must have logged in on this page before.
  const [call] = await callsTo('GET', `${API}/users/self`)
  const read = async (path: string) =>
    (await callPortal(String(call!.headers.authorization), 'GET', API + path)).json()
  const { zelto_id } = await read('/users/self')
  const coverages = await read('/coverages')
  const { origin } = new URL(page.url())
  // `page.request` shares its cookies with the browser, so the staff login also holds for the
  // request after it. The photos are read by staff, the coverages by the applicant.
  await page.request.post(`${origin}/staff/login`, {
    data: { email: 'staff@example.com', password: SAMPLE_PASSWORD },
  })
  const photos: { id: { value: string } }[] = await (
    await page.request.get(`${origin}/coverage_document_references/${zelto_id}`)
  ).json()
  return {
    memberIds: coverages.map((coverage: any) => coverage.subscriber_id.value),
    photos: photos.length,
  }
}

journey(
  'an applicant at a desktop gets a link, and photographs the card with the phone',
  async hands => {
    const { page, look, read, openPortal } = hands
    const desktop = scannerOn(page)
    await desktop.logIn()
    await desktop.control(messages.readyButton).waitFor()
    await look('insurance card')
    await desktop.press(messages.readyButton)
    await desktop.enter(messages.insuranceInput, '555-010-0199')
    await look('link to the insurance card')
    await desktop.press(messages.insuranceSMSButton)
    await desktop.see(messages.insuranceSmsSentSubHeader)

    // The last message to this number, in case there are several.
    const message = (await read<Mail[]>('mails')).findLast(({ to }) => to === '555-010-0199')!
    // The path of the link is opened in a portal of its own that calls itself an iPhone. It needs
    // its own login, as the same applicant.
    const phone = await openPortal(new URL(message.link).pathname, { userAgent: PHONE })
    const scanner = scannerOn(phone.page)
    await scanner.logIn()
    await scanner.press(messages.readyButton)
    await phone.look('scan of the insurance card')
    await scanner.photographCard()
    await scanner.control(messages.insuranceNextConfirmButton).waitFor()
    await phone.look('scanned insurance card')
    await scanner.enter(messages.insuranceMemberInput, 'JHP300862')
    await scanner.press(messages.insuranceNextConfirmButton)
    await phone.look('primary insurance')
    await scanner.press(messages.backButton)
    // Going back from the next page must not empty the field.
    assert.equal(await scanner.control(messages.insuranceMemberInput, 'textbox').inputValue(), 'JHP300862')
    await scanner.press(messages.insuranceNextConfirmButton)
    await scanner.press(messages.submitButton)
    await scanner.see(messages.confirmationHeader)
    await phone.look('insurance submitted')
    // Read with the desktop's login, although the photos came from the phone: both belong to one
    // applicant. Two photos are the front and the back.
    assert.deepEqual(await readStored(hands), { memberIds: ['JHP300862'], photos: 2 })
  },
  { portal: SCANNER, size: DESKTOP },
)

journey(
  'after three refused scans the data is typed, and the photos go along',
  async hands => {
    const { page, look, spoil } = hands
    const scanner = scannerOn(page)
    await scanner.logIn()
    await scanner.press(messages.readyButton)
    // Without `times`, so every scan in this journey is refused.
    await spoil({ path: `${API}/insurance_card`, status: 422 })
    // Two refusals offer another try. The third stands after the loop because it leads to another
    // page, where the data can be typed.
    for (const _ of ['first', 'second']) {
      await scanner.photographCard()
      await scanner.seeError()
      await scanner.press(messages.insuranceRetakeButton)
    }
    await scanner.photographCard()
    await scanner.see('Having Trouble?')
    await look('trouble with the insurance card')
    await scanner.press(messages.scannerTroubleContinueButton)
    await scanner.enter(messages.insuranceProviderInput, 'Any insurer', 'combobox')
    await scanner.enter(messages.insuranceMemberInput, 'A1')
    await look('typed insurance card')
    await scanner.press(messages.insuranceNextButton)
    await scanner.see(messages.nonEmailConfirmationHeader)
    await look('insurance submitted, in the health history')
    // Six photos were taken in three tries, but one pair is stored.
    assert.deepEqual(await readStored(hands), { memberIds: ['A1'], photos: 2 })
  },
  { portal: `${SCANNER}?isInRoviviHistory=true`, userAgent: PHONE },
)

journey(
  'on a bad line nothing typed is lost, and nothing is sent twice',
  async hands => {
    const { page, spoil, mend, callsTo, openPortal } = hands
    const linkPath = `${API}/insurance_collection_sms`
    const cardPath = `${API}/insurance_card`
    const submissionPath = `${API}/insurance_info`

    const desktop = scannerOn(page)
    await desktop.logIn()
    // A double click stands for an impatient applicant: the second click must neither skip a page
    // nor send anything again.
    await desktop.control(messages.readyButton).dblclick()
    await desktop.enter(messages.insuranceInput, '555-010-0199')
    await spoil({ path: linkPath, drop: true })
    await desktop.press(messages.insuranceSMSButton)
    await desktop.seeError()
    await mend()
    // Counted rather than assumed, so it doesn't matter how often the page tried on the dropped
    // line. The double click below may then add exactly one.
    const failedLinks = (await callsTo('POST', linkPath)).length
    await desktop.control(messages.insuranceSMSButton).dblclick()
    await desktop.see(messages.insuranceSmsSentSubHeader)
    assert.equal((await callsTo('POST', linkPath)).length, failedLinks + 1)

    await desktop.control(messages.noInsuranceCard, 'link').dblclick()
    await desktop.enter(messages.insuranceProviderInput, 'Any insurer', 'combobox')
    await desktop.enter(messages.insuranceMemberInput, 'A1')
    await spoil({ path: submissionPath, status: 401, times: 1 })
    await desktop.press(messages.insuranceNextButton)
    await desktop.seeError()
    // The 401 asks for a new login. Nothing is typed again before the next submit, so insurer and
    // member id must have been kept.
    await desktop.logIn()
    // Half a second of delay keeps the first request open while the second click arrives.
    await spoil({ path: submissionPath, delayMs: 500, times: 1 })
    await desktop.control(messages.insuranceNextButton).dblclick()
    await desktop.see(messages.confirmationHeader)
    // The one refused with 401 and the one that succeeded.
    assert.equal((await callsTo('POST', submissionPath)).length, 2)

    // Whoever doesn't wait for a late scan types in peace.
    const { page: phonePage } = await openPortal(SCANNER, { userAgent: PHONE })
    const phone = scannerOn(phonePage)
    await phone.logIn()
    await phone.press(messages.readyButton)
    // Not awaited yet: the request is sent by the photos below, and waiting for it here would
    // never end.
    const scan = holdRequest(phonePage, cardPath)
    await phone.photographCard()
    await phone.press(messages.noInsuranceCard, 'link')
    await phone.enter(messages.insuranceMemberInput, 'B2')
    // Listening starts before the held request is let go, so its answer can't slip by. The member
    // id is typed before the answer and the insurer after it, which puts the late scan in the
    // middle of the typing.
    const answer = phonePage.waitForResponse(`**${cardPath}`)
    await (await scan).continue()
    await answer
    await phone.enter(messages.insuranceProviderInput, 'Any insurer', 'combobox')
    await phone.press(messages.insuranceNextButton)
    await phone.see(messages.confirmationHeader)
    // B2 has taken the place of the A1 sent from the desktop, and the late scan has not
    // overwritten it. Its photos are kept all the same.
    assert.deepEqual(await readStored(hands), { memberIds: ['B2'], photos: 2 })
  },
  { portal: SCANNER, size: DESKTOP },
)
