/*
 * Visits the second and the last tab as an applicant, for whom both are still locked, and compares
 * the pictures there with what a screen reader would be told.
 */
import assert from 'node:assert/strict'
import { communityPosts } from '@zelto/translations/catalogs/enrollment/communityPosts'
import { messages } from '@zelto/translations/enrollment'
import { journey, type Text, wordsOf } from './journey'

journey(
  'an applicant sees what History and the community will be, and hears it too',
  async ({ page, logIn, look, textOf }) => {
    await logIn('applicant')
    const pictures = page.getByRole('img')
    const see = (text: Text) => page.getByRole('heading', { name: wordsOf(text) }).waitFor()

    await page.getByRole('tab').nth(1).click()
    await see(messages.completeEnrollment)
    await see(messages.historyPrimer)
    await look('Locked History')
    assert.equal(await pictures.count(), 0)

    await page.getByRole('tab').last().click()
    await see(messages.completeEnrollment)
    await see(messages.communityPrimer)
    await look('Locked community')
    const heard = await pictures.evaluateAll(all => all.map(({ ariaLabel }) => ariaLabel))
    // The labels are compared in the order of the catalogue and in the one language on show, so a
    // missing, extra or swapped post fails.
    assert.deepEqual(heard, Object.values(communityPosts.messages).map(textOf))
  },
)
