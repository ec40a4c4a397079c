import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { type Text, wordsOf } from '../journey'
import { moveBackendClock, restartBackendClock, stopBackendClock } from './backendClock'
import { leaveAndReturn } from './leaveAndReturn'

const PHOTO = 'backend/server/pictures/lunch.jpg'

/** The chat in the hands of a person. */
export const chatOn = (page: Page) => {
  const input = page.getByTestId('message-input')
  const press = (name: Text) => page.getByRole('button', { name: wordsOf(name) }).click()
  const choosePhoto = async (press: () => Promise<void>) => {
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press()])
    await chooser.setFiles(PHOTO)
  }
  const openTab = (name: Text) =>
    // The dot for unread messages belongs to the tab's name, but not to its text.
    page
      .getByRole('tab')
      .filter({ hasText: wordsOf(name) })
      .click()
  return {
    input,
    press,
    choosePhoto,
    bubbles: page.getByTestId('chat-bubble'),
    bubble: (text: string) => page.getByTestId('chat-bubble').getByText(text, { exact: true }),
    openTab,
    write: async (text: string) => {
      await input.fill(text)
      await page.getByTestId('send-button').click()
    },
    /** Leaves the chat's tab until a dot tells that the second line of the answer has come, and reads it. */
    readSecondLine: async (chatTab: Text) => {
      await openTab(messages.today)
      // The back end gets to the time when that line is written.
      stopBackendClock()
      await moveBackendClock(page, 25_000)
      await leaveAndReturn(page)
      const dot = page.getByRole('tablist').last().getByLabel(wordsOf(messages.unreadMessages))
      await dot.waitFor()
      await openTab(chatTab)
      await dot.waitFor({ state: 'detached' })
      restartBackendClock()
    },
    sendPhoto: () =>
      choosePhoto(async () => {
        await page.getByTestId('camera-button').click()
        await press(messages.imagePickerChoosePhoto)
      }),
  }
}
