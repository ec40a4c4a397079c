import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import { applicantOn } from './hands/applicantOn'
import { chatOn } from './hands/chatOn'
import { handsOnMeter } from './hands/handsOnMeter'
import { journey, wordsOf } from './journey'

journey(
  'who only closes the app leaves nothing to the next person, and finds their own things again',
  async ({ page, logIn, logOut }) => {
    const { input, openTab } = chatOn(page)
    const { press, pair, finishFirstSync } = handsOnMeter(page)
    const banner = page.getByRole('button', { name: wordsOf(messages.chatUrgencyLabel) })

    // An applicant has no chat for this link, so it still waits. It isn't for a later patient.
    await page.goto(new URL('/chat?body=I%20feel%20dizzy', page.url()).href)
    await logIn('applicant')
    await applicantOn(page).seeCards()
    await logOut()
    await page.reload()

    await logIn('diabetes')
    await pair()
    await finishFirstSync()
    await page.reload()

    await logIn('reversal')
    await press('Search Zelto')
    await page.keyboard.type('Pizza')
    await page.keyboard.press('Enter')
    await page.waitForFunction(() => localStorage.getItem('assistantLastSearches'))
    await page.goBack()
    await openTab(messages.coaching)
    await input.waitFor()
    assert.equal(await input.inputValue(), '')
    await banner.click()
    await page.reload()

    await logIn('diabetes')
    await page.getByRole('button', { name: wordsOf(messages.syncMeter) }).waitFor()
    assert.equal(await page.evaluate(() => localStorage.getItem('assistantLastSearches')), null)
    await openTab(messages.coaching)
    // The banner says what to do in an emergency, and only the other person has read it.
    await banner.waitFor()
  },
)
