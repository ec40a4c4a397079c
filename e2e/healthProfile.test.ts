import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { MessageDescriptor } from '@zelto/translations/message'
import { loseAnswer } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { formsOn, shown } from './hands/formsOn'
import { journey, wordsOf } from './journey'

const SAVE = '/api/v1/applicant_tasks/rovivi_history'

journey(
  'a health profile loses no answer to a bad line, a reload, a logout or another person, and skips no page',
  async ({ page, logIn, logOut, seeToday, look, spoil, mend }) => {
    const { card, see, field, fillAddress, choose, goBack, leave, goOn, isButtonWhole, failure } =
      formsOn(page)
    const asked: string[] = []
    page.on('dialog', dialog => {
      asked.push(dialog.type())
      void dialog.accept()
    })

    await logIn('applicant')
    await card.click()
    await see(messages.letsGetToKnowYou)
    await look('About You')
    await choose('roviviFamiliarity', 'somewhat')
    await spoil({ path: SAVE, drop: true })
    await goOn()
    await see(messages.whereAreYouLocated)
    await failure.waitFor()
    await mend()
    await field('homeAddress1').fill('12 Mill Road')
    await field('homeCity').fill('San Francisco')
    await look('About You: address')
    await goOn()
    await see(messages.aboutYouHeader)
    await failure.waitFor({ state: 'detached' })
    await choose('readyForTreatment', 'questions')
    await page.reload()
    assert.deepEqual(asked, ['beforeunload'])

    // What was saved is there, what was only typed isn't: a browser has no safe place for it.
    await logIn('applicant')
    await card.click()
    await goOn()
    await see(messages.whereAreYouLocated)
    assert.equal(await field('homeAddress1').inputValue(), '12 Mill Road')
    await goOn()
    await see(messages.aboutYouHeader)
    await choose('readyForTreatment', 'now')
    await look('About You: reasons')
    await spoil({ path: SAVE, status: 500 })
    await goOn()
    await failure.waitFor()
    // The error appears above the button, and moves it down.
    while (!(await isButtonWhole())) await page.waitForTimeout(20)
    // A mail to support closes nothing.
    await page.getByRole('button', { name: wordsOf(messages.contactSupport) }).click()
    await mend()
    await goOn()

    await see(messages.diabetesHistoryTitle)
    await look('Health profile: diabetes')
    await field('diabetesDiagnosisAge').fill('48')
    await goBack()
    await see(messages.aboutYouHeader)
    await goBack()
    await see(messages.whereAreYouLocated)
    await leave()
    await logOut()
    await logIn('reversal')
    await seeToday()
    await logOut()
    await logIn('applicant')
    await card.click()
    for (const heading of [messages.letsGetToKnowYou, messages.whereAreYouLocated, messages.aboutYouHeader]) {
      await see(heading)
      await goOn()
    }
    await see(messages.diabetesHistoryTitle)
    assert.equal(await field('diabetesDiagnosisAge').inputValue(), '48')
    await spoil({ path: SAVE, delayMs: 1000, times: 1 })
    await goOn()

    const refuse = () => spoil({ path: SAVE, status: 500, times: 1 })
    const no =
      (...keys: string[]) =>
      async () => {
        for (const key of keys) await choose(key, 'false')
      }
    const pages: [heading: MessageDescriptor, answer: () => Promise<unknown>][] = [
      [messages.commonConditions, refuse],
      [messages.surgeries, no('haveSurgeries')],
      [messages.lifestyle, () => choose('smokingHabits', 'never_used')],
      [messages.familyRoviviTitle, refuse],
      [messages.allergies, no('haveFoodAllergies', 'haveMedAllergies')],
      [messages.currentMedications, no('haveMedications')],
      [messages.providerContactInformation, no('hasPcp')],
      [messages.shippingAddress, () => fillAddress('shipping')],
      [messages.addressVerification, () => page.getByRole('radio').filter(shown).first().waitFor()],
    ]
    for (const [heading, answer] of pages) {
      await see(heading)
      await look(`Health profile: ${heading.defaultMessage}`)
      await answer()
      await goOn()
    }
    await see(messages.additionalInformation)
    await look('Health profile: more')
    await field('additionalInformationForProvider').fill('I work at night.')
    // The portal has it all, but nobody learns of it.
    await page.route(`**${SAVE}`, loseAnswer)
    await goOn()
    await failure.waitFor()
    await page.unroute(`**${SAVE}`)
    await goOn()
    await see(messages.thanksForSubmittingYourInfoNoName)
    await look('Health profile: thanks')

    const { askPortal } = await behindApplicant(page)
    const { tasks } = await askPortal('GET', '/api/v1/all-enrollment-statuses')
    const answers = {
      rovivi_familiarity: 'somewhat',
      home_address_1: '12 Mill Road',
      home_state: 'CA',
      ready_for_treatment: 'now',
      diabetes_diagnosis_age: '48',
      common_medical_conditions_opt: ['high_blood_pressure', 'osa'],
      have_surgeries: false,
      smoking_habits: 'never_used',
      have_food_allergies: false,
      have_medications: false,
      has_pcp: false,
      shipping_city: 'San Francisco',
      shipping_address: 'original',
      additional_information_for_provider: 'I work at night.',
      is_complete: true,
    }
    assert.deepEqual({ ...tasks.rovivi_history, ...answers }, tasks.rovivi_history)
    await page
      .getByText(/^(Complete your health profile|Complete su perfil de salud)$/)
      .waitFor({ state: 'detached' })
    await look('Today, after the health profile')
    // Nothing is left that a closed page would lose.
    await page.reload()
    assert.deepEqual(asked, ['beforeunload'])
  },
)
