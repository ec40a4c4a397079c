/*
 * Opens entries of the side menu one after another and checks the page behind each, mostly by a
 * text in the visible frame. Each Back has to uncover the screen that the next step starts from,
 * so the order of the steps matters.
 */
import { messages } from '@zelto/translations/messages'
import { openFromMenu } from './hands/openFromMenu'
import { journey, type Text, wordsOf } from './journey'

journey('the side menu leads to pages, forms and help', async ({ page, logIn, look, webPage }) => {
  const press = (text: Text) => page.getByRole('button', { name: wordsOf(text), exact: true }).click()
  const see = (text: string) => webPage.getByText(text).first().waitFor()
  await logIn('nonclinical')
  await press(messages.more)
  await page.getByRole('button', { name: wordsOf(messages.profileTitle) }).waitFor()
  await look('Side menu')
  await press(messages.zelto_research)
  await see('www.zelto.example/research')
  await press('Back')

  await openFromMenu(page, messages.requestSupplies)
  await see('nonclinical@example.com')
  await look('Outside form')
  await press('Back')

  await openFromMenu(page, messages.feedback)
  await webPage.getByRole('textbox').first().waitFor()
  // Below the form lies the help centre.
  await press('Back')
  await see('How can we help?')
  await press('Back')

  // A double press opens one screen.
  await press(messages.more)
  await page.getByRole('button', { name: wordsOf(messages.zeltoStore) }).dblclick()
  await see('store.zelto.example')
  // One Back has to be enough: a second store screen would still lie on top when the menu is
  // opened next.
  await press('Back')
  await openFromMenu(page, messages.privacyPolicyLink)
  await see('www.zelto.example/privacy')
})
