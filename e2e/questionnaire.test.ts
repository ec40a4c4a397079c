/*
 * Answers the questionnaire on Today and checks what becomes of its card: it goes after a success,
 * stays after a refusal, and keeps the answers when the session ends in between. `begin` finds the
 * card's button in either language, and `answerAll` works through the questions once they are
 * open.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, wordsOf } from './journey'

const TITLE = /^(How have you been doing\?|¿Cómo se ha sentido\?)$/
const RESPONSE = '/api/v1/screeners/daily-reflection/response'

const begin = (page: Page) => page.getByRole('button', { name: /^(Begin|Comenzar)$/ })

/** Answers the six questions, each once it is there. */
const answerAll = async (page: Page) => {
  // The groups without a name are parts of the shell.
  const questions = page.getByRole('group', { name: /./ })
  for (let index = 0; index < 6; index++) {
    await questions.nth(index).getByRole('button').nth(1).click()
    // A new question appears after each answer up to the sixth: after the first (index 0) there
    // are 2, after the fifth 6, and after the last `Math.min(7, 6)` keeps it at 6.
    assert.equal(await questions.count(), Math.min(index + 2, 6))
  }
}

journey('six questions come one by one, and then their card is gone', async ({ page, logIn, look }) => {
  await logIn('reversal')
  await begin(page).click()
  await page.getByRole('heading', { name: TITLE }).waitFor()
  await look('Questionnaire')
  // The questionnaire can't be left before its end.
  await page.goBack()
  await answerAll(page)
  await page.getByText(wordsOf('Thanks')).waitFor()
  await look('Questionnaire, answered')
  await page.getByText(wordsOf('Thanks')).waitFor({ state: 'detached' })
  await begin(page).waitFor({ state: 'hidden' })
})

journey('answers that are refused leave the card on Today', async ({ page, logIn, spoil }) => {
  await spoil({ path: RESPONSE, status: 503 })
  await logIn('reversal')
  await begin(page).click()
  await answerAll(page)
  await page.getByText(wordsOf(messages.screenerNotSent)).waitFor()
  await begin(page).waitFor()
})

journey(
  'answers that come after the end of the session are there again after the next login',
  async ({ page, logIn, button, spoil, mend }) => {
    await logIn('reversal')
    await begin(page).click()
    await page.getByRole('heading', { name: TITLE }).waitFor()
    // Refusing the answers alone might be mended by a fresh token. With the refresh refused as
    // well, the app has to ask for a login.
    for (const path of [RESPONSE, '/api/v1/refresh_token']) await spoil({ path, status: 401 })
    await answerAll(page)
    await button('Log in').waitFor()
    await mend()
    await logIn('reversal')
    await begin(page).click()
    const questions = page.getByRole('group', { name: /./ })
    // The sixth question is there without the first five being answered again, so their answers
    // were kept. Answering it once more sends them all.
    await questions.nth(5).getByRole('button').nth(1).click()
    await page.getByText(wordsOf('Thanks')).waitFor()
  },
)
