import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { MessageDescriptor } from '@zelto/translations/message'
import { messages as appMessages } from '@zelto/translations/messages'
import { checkOff } from './hands/applicantOn'
import { formsOn, shown } from './hands/formsOn'
import { PHONE, signUpOn } from './hands/signUpOn'
import { journey, wordsOf } from './journey'

journey(
  'somebody applies, is approved, and logs the first reading, all in one go',
  async hands => {
    const { page, webPage, readCode, look, textOf, seeToday } = hands
    const { makeAccount, enterCode, seeNextStep, seeTitle, seeCards, press, field } = signUpOn(hands)
    const { see, fillAddress, choose, goOn } = formsOn(page)
    const pick = (text: MessageDescriptor) => page.getByRole('radio', { name: wordsOf(text) }).click()
    /** Presses a button of the card with this title. */
    const pressOnCard = (title: RegExp, label: string, inSpanish: string) =>
      page
        .getByText(title)
        .locator(`xpath=following::button[.="${label}" or .="${inSpanish}"]`)
        .first()
        .click()
    const startCard = (title: RegExp) => pressOnCard(title, 'Start', 'Comenzar')

    await makeAccount()
    await enterCode(await readCode(PHONE))
    await seeNextStep()
    await pick(messages.type2Diabetes)
    await pick(messages.iAmCovered)
    await page.getByRole('combobox').selectOption({ label: 'Example Works' })
    await press('Submit')
    await seeCards()

    await startCard(/^(Complete your health profile|Complete su perfil de salud)$/)
    const options = (answers: Record<string, string>) => async () => {
      for (const [key, value] of Object.entries(answers)) await choose(key, value)
    }
    const pages: [heading: MessageDescriptor, answer: () => Promise<unknown>][] = [
      [messages.letsGetToKnowYou, options({ roviviFamiliarity: 'somewhat' })],
      [messages.whereAreYouLocated, () => fillAddress('home')],
      [messages.aboutYouHeader, options({ readyForTreatment: 'now' })],
      [
        messages.diabetesHistoryTitle,
        options({ diabetesDiagnosisMethod: 'none', highBloodSugarHospitalization: 'no' }),
      ],
      [messages.commonConditions, options({ otherMedicalConditions: 'no_rovivi_conditions' })],
      [messages.surgeries, options({ haveSurgeries: 'false' })],
      [messages.lifestyle, options({ dailyAlcoholHabits: 'none', smokingHabits: 'never_used' })],
      [messages.familyRoviviTitle, async () => {}],
      [messages.allergies, options({ haveFoodAllergies: 'false', haveMedAllergies: 'false' })],
      [messages.currentMedications, options({ haveMedications: 'false' })],
      [messages.providerContactInformation, options({ hasPcp: 'false' })],
      [messages.shippingAddress, () => fillAddress('shipping')],
      [messages.addressVerification, () => page.getByRole('radio').filter(shown).first().waitFor()],
      [messages.additionalInformation, async () => {}],
    ]
    for (const [heading, answer] of pages) {
      await see(heading)
      await answer()
      await goOn()
    }
    await see(messages.thanksForSubmittingYourInfoNoName)

    await startCard(/^(Add your insurance information|Agregue la información de su seguro)$/)
    await field(messages.insuranceProviderInput).fill('Example Health')
    await field(messages.memberId).fill('A1')
    await page.getByRole('checkbox').click()
    await press(messages.submit)
    await page.getByRole('heading', { name: wordsOf(messages.goodNewsCovered) }).waitFor()
    await press(messages.continue)

    await startCard(/^(Meet with a Zelto provider|Reúnase con un proveedor de atención médica de Zelto)$/)
    const isCheckedOff = page.waitForRequest(request => !!request.postData()?.includes('markAction'))
    await webPage.getByRole('button').first().click()
    await isCheckedOff
    await press(messages.back)
    const labCard = /^(Start your lab work|Comience sus análisis de laboratorio)$/
    await startCard(labCard)
    await seeTitle(messages.getYourLabsHeader)
    await page.getByRole('tab').first().click()
    await checkOff(page, () => pressOnCard(labCard, 'Done', 'Ya lo hice'))
    await look('Today, approved')
    await startCard(/^(Start your treatment|Comience su tratamiento)$/)

    await seeToday()
    await look('The first day')
    await page.getByRole('button', { name: textOf(appMessages.glucose) }).click()
    await page.locator('input:focus').fill('142')
    await page.getByText(wordsOf('Fasting')).click()
    const isSaved = page.waitForResponse(/\/api\/v2\/glucose$/)
    await press('Save')
    assert.equal((await isSaved).status(), 200)
  },
  { pace: { visit: 0, labs: 0, approval: 0 } },
)
