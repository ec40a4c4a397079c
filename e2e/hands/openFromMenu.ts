import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { type Text, wordsOf } from '../journey'
import { untilQuiet } from '../readWhenQuiet'

/** Opens a row of the side menu, which Today has. */
export const openFromMenu = async (page: Page, row: Text) => {
  const press = (name: Text) => page.getByRole('button', { name: wordsOf(name) }).click()
  await press(messages.more)
  // Until the flags are there, "Request Supplies" leads to a web form.
  await untilQuiet(page)
  await press(row)
}
