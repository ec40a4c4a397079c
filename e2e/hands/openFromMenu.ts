import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { type Text, wordsOf } from '../journey'

/** Opens a row of the side menu, which Today has. */
export const openFromMenu = async (page: Page, row: Text) => {
  for (const name of [messages.more, row]) await page.getByRole('button', { name: wordsOf(name) }).click()
}
