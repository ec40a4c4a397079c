/*
 * Renders the support topics for two plans and presses everything that can be pressed. A mock
 * function takes the place of the host's navigation, and its recorded calls tell where each press
 * would have led.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { NavigationContext } from '../NavigationContext'
import { CommonSupportTopics } from './CommonSupportTopics'

// Two of the four topics are marked `reversalOnly`, so without a plan just the other two remain.
test.each([
  ['reversal', ['Lab Orders & Status', 'Insurance', 'App & Web Support', 'Supplies & Shipping']],
  [undefined, ['Insurance', 'App & Web Support']],
])('on the plan %s each topic leads to its page of the help centre', (plan, titles) => {
  const navigate = jest.fn()
  render(
    <IntlProvider locale="en">
      <NavigationContext.Provider value={navigate}>
        <CommonSupportTopics planDefinitionName={plan} />
      </NavigationContext.Provider>
    </IntlProvider>,
  )
  const topics = screen.getAllByRole('button')
  expect(topics).toHaveLength(titles.length)
  for (const title of titles) fireEvent.press(screen.getByText(title, { exact: false }))
  const pages = navigate.mock.calls.map(([, properties]) => properties.forwardedUrl)
  // A set drops duplicates, so the sizes agree only if no two topics share an address.
  expect(new Set(pages).size).toBe(titles.length)
  fireEvent.press(screen.getByText('Visit the Support Center'))
  // The link to the whole help centre passes the screen's id alone, without a `forwardedUrl`.
  expect(navigate.mock.lastCall).toEqual(['/zendesk'])
})
