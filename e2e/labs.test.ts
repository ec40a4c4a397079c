/*
 * Takes an applicant from a lab task through the lab finder to the support screen and back. The
 * task is assigned before the login, since the journey sets out from the first start button. Texts
 * are matched in either language, as the journey also runs in Spanish when pictures are taken.
 */
import { LABS_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { messages } from '@zelto/translations/enrollment'
import { applicantOn } from './hands/applicantOn'
import { behindApplicant } from './hands/behindApplicant'
import { journey, type Text, wordsOf } from './journey'

journey('an applicant finds a lab, and help if none is near', async ({ page, look, logIn, language }) => {
  await (await behindApplicant(page)).assign(LABS_ACTION)
  const { startButtons, press, seeTitle } = applicantOn(page)
  const link = (text: Text) => page.getByRole('link', { name: wordsOf(text) })
  const seeInNewTab = async (open: () => Promise<void>, title: RegExp) => {
    // The wait for the tab begins before the press, or a tab that opens at once would be missed.
    const [tab] = await Promise.all([page.waitForEvent('popup'), open()])
    await tab.getByRole('heading', { name: title, level: 1 }).waitFor()
    await tab.close()
  }

  await logIn('applicant')
  await startButtons.first().click()
  await seeTitle(messages.getYourLabsHeader)
  await page.getByText(wordsOf(messages.firstNameLabOrder, { firstName: 'Taylor' })).waitFor()
  await look('Lab finder')
  await seeInNewTab(() => press(messages.findALabCorp), /^(Labs near you|Laboratorios cerca de usted)$/)

  await link(messages.noLabcorp).click()
  await seeTitle(messages.contactSupportHeader)
  await look('Lab finder: no lab is near')
  // The Spanish text asks for a mail.
  if (language === 'en') await seeInNewTab(() => link(messages.supportTeam).click(), /^Submit a request$/)
  await press(messages.close)
  await seeTitle(messages.getYourLabsHeader)
})
