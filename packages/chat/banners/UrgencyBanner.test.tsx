/*
 * Checks that the date in storage decides whether the banner shows, first with a date that a press
 * writes, then with dates that the test itself writes.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { storage } from '@zelto/platform/storage'
import { IntlProvider } from 'react-intl'
import { UrgencyBanner } from './UrgencyBanner'

const KEY = 'chat-urgency-banner-dismissed-date'

const isShown = async () => {
  render(
    <IntlProvider locale="en">
      <UrgencyBanner />
    </IntlProvider>,
  )
  // The banner renders nothing while the stored date is being read, so the read has to settle
  // before the query; otherwise a banner that is due would count as hidden.
  await act(async () => {})
  return !!screen.queryByText(/call 911/)
}

test('a dismissed banner stays away for two days', async () => {
  expect(await isShown()).toBe(true)
  fireEvent.press(screen.getByText(/call 911/))
  await waitFor(() => expect(screen.queryByText(/call 911/)).toBeNull())
  expect(Date.now() - Date.parse((await storage.getItem(KEY))!)).toBeLessThan(60_000)
  expect(await isShown()).toBe(false)
})

test.each([
  ['a little less than two days ago, also when the clocks change', -1.95, false],
  ['more than two days ago', -2.05, true],
  ['later than now, since the clock was set back', 0.01, true],
])('dismissed %s', async (_, days, expected) => {
  // -1.95 days is 46.8 hours ago and -2.05 days is 49.2, so both are 1.2 hours from the limit of
  // 48, more than a clock change of one hour.
  await storage.setItem(KEY, `${new Date(Date.now() + days * 24 * 60 * 60 * 1000)}`)
  expect(await isShown()).toBe(expected)
})
