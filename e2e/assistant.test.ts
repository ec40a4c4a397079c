/*
 * Searches with the assistant as a patient does, follows results to a recipe, a comment and a chat
 * message, and checks how the last search is kept in `localStorage` and goes with the logout. A
 * second journey has one search fail and repeats it from the keyboard. Both wait for what the page
 * shows before they go on, as the results come from GraphQL requests.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { journey, wordsOf } from './journey'

journey(
  'the assistant finds recipes, comments and old messages, and remembers what was searched until the logout',
  async ({ page, logIn, logOut, look, webPage }) => {
    const field = page.getByRole('textbox', { name: wordsOf('Search Zelto') })
    const open = () => page.getByRole('button', { name: wordsOf('Search Zelto') }).click()
    const tab = (name: RegExp) => page.getByRole('tab', { name })
    const result = (text: RegExp) => page.getByRole('button').filter({ hasText: text })
    // Typed as "Pizza", the search is offered again in lower case; `exact` keeps longer names out.
    const recent = page.getByRole('button', { name: 'pizza', exact: true })

    await logIn('reversal')
    await open()
    await page.getByText(wordsOf('Popular searches')).waitFor()
    await look('The assistant')
    // The field has the focus.
    await page.keyboard.type('Pizza')
    await page.keyboard.press('Enter')
    await tab(/^Recipes \(1\)/).click()
    await result(/cauliflower|coliflor/).click()
    const source = page.getByRole('button', { name: /home-cooking\.example/ })
    await source.waitFor()
    await page.goBack()
    // The results lie behind the recipe, so the journey goes on only when the recipe is gone.
    await source.waitFor({ state: 'detached' })

    await tab(/^All/).click()
    await look('Results of the assistant')
    await result(/My pizza crust|Mi base de pizza/).click()
    await webPage.getByText(/My pizza crust|Mi base de pizza/).waitFor()
    await page.goBack()

    // The search is kept once its results have been on show for three seconds.
    await page.waitForFunction(() => localStorage.getItem('assistantLastSearches'))
    await tab(/^Messages/).click()
    await result(/birthday|cumpleaños/).click()
    await page
      .getByTestId('chat-bubble')
      .getByText(/and pizza at each of them|y pizza en todos/)
      .waitFor()

    // A reload empties the page's memory, so the search can come back from `localStorage` only.
    await page.reload()
    await logIn('reversal')
    await open()
    await recent.click()
    assert.equal(await field.inputValue(), 'pizza')
    await tab(/^Recipes \(1\)/).waitFor()
    await page.goBack()
    await logOut()
    await logIn('reversal')
    await open()
    await page.getByText(wordsOf(messages.popularSearches)).waitFor()
    assert.equal(await page.evaluate(() => localStorage.getItem('assistantLastSearches')), null)
  },
)

journey('the search key repeats a search that has failed', async ({ page, logIn, spoil, look }) => {
  await logIn('reversal')
  await page.getByRole('button', { name: wordsOf('Search Zelto') }).click()
  // Only the first search fails; the next one gets real results.
  await spoil({ path: '/graphql', operation: 'AssistantSearchResults', status: 500, times: 1 })
  await page.keyboard.type('pizza')
  await page.keyboard.press('Enter')
  await page.getByRole('heading', { name: wordsOf('Something went wrong') }).waitFor()
  await look('A search of the assistant that failed')
  // Nothing is clicked before this, so the focus must still be in the field with its text.
  await page.keyboard.press('Enter')
  await page.getByRole('tab', { name: /^Community \(2\)/ }).waitFor()
})
