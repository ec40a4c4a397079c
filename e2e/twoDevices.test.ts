/*
 * One journey in which a phone and a computer edit the same health profile. The browser plays the
 * phone, and direct calls to the portal under the same applicant play the computer. The two take
 * turns: the computer stores medicines while the phone has a half-typed one, then adds another
 * while the phone shows an older list. In the end the list at the portal must hold the medicines
 * of both, and enrollment must go on from what the computer completed.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import { messages as allMessages } from '@zelto/translations/messages'
import { applicantOn } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { formsOn } from './hands/formsOn'
import { journey, wordsOf } from './journey'

const HEALTH_PROFILE = '/api/v1/applicant_tasks/rovivi_history'

/**
 * In the field names of the portal, not those of the form, which calls the same field
 * `proprietaryName`.
 */
const medicine = (name: string) => ({ proprietary_name: name, dosage: '10', frequency: 'Twice a day' })

/** Answers to all that is asked before the medicines. */
const EARLIER = {
  rovivi_familiarity: 'somewhat',
  home_address_1: '12 Mill Road',
  home_city: 'San Francisco',
  home_state: 'CA',
  home_zip: '94105',
  ready_for_treatment: 'now',
  smoking_habits: 'never_used',
  have_food_allergies: false,
  have_med_allergies: false,
}

journey('medicines that were stored at the computer outlast those half typed on the phone', async hands => {
  const { page, logIn, look } = hands
  const { card, see, field, choose, leave, goOn } = formsOn(page)
  const applicant = applicantOn(page)
  const { press, startButtons } = applicant
  const { askPortal } = await behindApplicant(page)
  const storeElsewhere = (answers: object) => askPortal('PATCH', HEALTH_PROFILE, answers)
  const stored = async () => (await askPortal('GET', '/api/v1/all-enrollment-statuses')).tasks.rovivi_history
  // Goes from the card through nine pages to the medicines. Waiting for each heading keeps a press
  // from landing on the page before.
  const openMedicines = async () => {
    await card.click()
    for (const heading of [
      messages.letsGetToKnowYou,
      messages.whereAreYouLocated,
      messages.aboutYouHeader,
      messages.diabetesHistoryTitle,
      messages.commonConditions,
      messages.surgeries,
      messages.lifestyle,
      messages.familyRoviviTitle,
      messages.allergies,
    ]) {
      await see(heading)
      await goOn()
    }
    await see(messages.currentMedications)
  }
  // Reads the fields as they are at this moment, without waiting, so the rows have to be on show
  // before it is called.
  const names = () =>
    page
      .getByRole('textbox', { name: wordsOf(messages.fullMedName) })
      .evaluateAll(fields => fields.map(each => (each as HTMLInputElement).value))

  // Stored before the log-in, so that the pages before the medicines can be passed without typing.
  await storeElsewhere(EARLIER)
  await logIn('applicant')
  await startButtons.nth(1).waitFor()
  await openMedicines()
  await choose('haveMedications', 'true')
  await field('medications.0.proprietaryName').fill('Metf')
  await leave()
  const three = ['Insulin', 'Lisinopril', 'Atorvastatin'].map(medicine)
  await storeElsewhere({ have_medications: true, medications: three })

  await openMedicines()
  // The stored medicines come first and the phone's own row is kept after them, so "Metf" has
  // index 3 in the fields filled next.
  assert.deepEqual(await names(), ['Insulin', 'Lisinopril', 'Atorvastatin', 'Metf'])
  await field('medications.3.proprietaryName').fill('Metformin')
  await field('medications.3.dosage').fill('500 mg')
  await field('medications.3.frequency').fill('Twice a day')
  // A call replaces the whole list, so the three are sent again with the new one. The phone still
  // knows of three and its own.
  await storeElsewhere({ medications: [...three, medicine('Aspirin')] })
  // Nobody sends a list that they haven't seen.
  await goOn()
  const dosages = page.getByRole('textbox', { name: wordsOf(messages.strength) })
  // Index 4 is the fifth row, which exists once Aspirin has been merged in. The step forward has
  // to stop here, on the same page.
  await dosages.nth(4).waitFor()
  await page.getByText(wordsOf(allMessages.answersChangedElsewhere)).waitFor()
  await look('Health profile: medicines of two devices')
  const all = ['Insulin', 'Lisinopril', 'Atorvastatin', 'Aspirin', 'Metformin']
  assert.deepEqual(await names(), all)
  // The person has now seen all five, so the same press goes through.
  await goOn()
  await see(messages.providerContactInformation)
  await leave()

  // Today on the phone doesn't hear of it.
  await startButtons.nth(1).waitFor()
  // The computer finishes the profile while the phone still offers it. The first start button must
  // lead to the insurance all the same.
  await storeElsewhere({ is_complete: true })
  await startButtons.first().click()
  await applicant.field(messages.insuranceProviderInput).fill('Example Health')
  await applicant.field(messages.memberId).fill('A1')
  await page.getByRole('checkbox').check()
  await press(messages.submit)
  await page.getByRole('heading', { name: wordsOf(messages.goodNewsCovered) }).waitFor()
  await press(messages.continue)
  // The next step is there, too.
  await page.getByText(/^(Start your lab work|Comience sus análisis de laboratorio)$/).waitFor()
  // Read from the portal, not the screen: the phone's later steps must not have undone the
  // completion or the merged list.
  const { is_complete, aob_accepted, medications } = await stored()
  assert.deepEqual([is_complete, aob_accepted], [true, true])
  assert.deepEqual(
    medications.map((each: { proprietary_name: string }) => each.proprietary_name),
    all,
  )
})
