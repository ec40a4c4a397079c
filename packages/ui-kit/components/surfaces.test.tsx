/*
 * Renders components of the kit and checks what a person can read, press or hear of them, not how
 * they are built. Everything goes through `show`, which adds the `IntlProvider` around the
 * element. The queries use the global `screen`, which stands for the latest render only. Helpers
 * that render several values in a row therefore read their result first and then unmount.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ReactElement } from 'react'
import { IntlProvider } from 'react-intl'
import { Accordion } from './accordion/Accordion'
import { Avatar } from './display/Avatar'
import { Badge } from './display/Badge'
import { ProgressBar } from './display/ProgressBar'
import { Modal } from './surface/Modal'
import { BodyText } from './text/Text'

const show = (element: ReactElement) => render(<IntlProvider locale="en">{element}</IntlProvider>)

// The two spaces after "María" would yield an empty second word if the name were split at each
// space. The initials come from the first two words, so "Carmen" and "Ruiz" add nothing.
test.each([
  [{ fullName: 'María  del Carmen Ruiz' }, 'MD'],
  [{ fullName: ' ana' }, 'A'],
])('only words give initials: %j', (user, initials) => {
  show(<Avatar user={user} />)
  expect(screen.getByText(initials)).toBeTruthy()
})

test.each([{}, { fullName: null, photoUrl: null }, { fullName: '  ' }, undefined])(
  'a user without a name has no initials: %j',
  user => {
    show(<Avatar user={user} />)
    expect(screen.queryByText(/./)).toBeNull()
  },
)

test('a badge shortens large counts, and shows no count that is not above 0', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const labelOf = (value: number) => {
    const { unmount } = show(<Badge variant="large" value={value} />)
    const label = screen.queryByText(/./)?.props.children
    unmount()
    return label
  }
  // Thousands are cut, not rounded: 1999 gives 1K and 9999 gives 9K. From 10000 on the label stays
  // at 9K+.
  expect([1, 999, 1000, 1999, 9999, 10000].map(labelOf)).toEqual(['1', '999', '1K', '1K', '9K', '9K+'])
  expect(warn).not.toHaveBeenCalled()
  expect([0, -2, NaN].map(labelOf)).toEqual([undefined, undefined, undefined])
  // Three values without a label cause two warnings, so one of them is accepted silently.
  expect(warn).toHaveBeenCalledTimes(2)
})

/**
 * The first item has no initial state and the other two ask to be open, so an exclusive accordion
 * has to choose between them: the earlier one wins.
 */
const ITEMS = ['one', 'two', 'three'].map((title, index) => ({
  title,
  initialState: index ? ('open' as const) : undefined,
  children: <BodyText>{`panel ${title}`}</BodyText>,
}))
const openPanels = () => screen.queryAllByText(/^panel/).map(panel => panel.props.children)

test('in an exclusive accordion at most one item is open', () => {
  show(<Accordion items={ITEMS} variant="exclusive" />)
  expect(openPanels()).toEqual(['panel two'])
  fireEvent.press(screen.getByText('one'))
  expect(openPanels()).toEqual(['panel one'])
  fireEvent.press(screen.getByText('one'))
  expect(openPanels()).toEqual([])
})

test('in any other accordion each item opens and closes alone', () => {
  show(<Accordion items={ITEMS} />)
  fireEvent.press(screen.getByText('one'))
  expect(openPanels()).toEqual(['panel one', 'panel two', 'panel three'])
  fireEvent.press(screen.getByText('two'))
  expect(openPanels()).toEqual(['panel one', 'panel three'])
})

test('a modal can be closed only if somebody listens', () => {
  const onClose = jest.fn()
  show(<Modal isOpen onClose={onClose} />)
  fireEvent.press(screen.getByLabelText('Close modal'))
  expect(onClose).toHaveBeenCalledTimes(1)
  // The first modal is still mounted here, but `screen` has moved on to this render, so its close
  // button isn't found.
  show(<Modal isOpen />)
  expect(screen.queryByLabelText('Close modal')).toBeNull()
})

test('a progress bar stays between empty and full', () => {
  const shown = (percent?: number) => {
    const { unmount } = show(<ProgressBar percent={percent} />)
    const { 'aria-valuenow': now } = screen.getByRole('progressbar').props
    unmount()
    return now
  }
  expect([undefined, -5, 40, 140].map(shown)).toEqual([0, 0, 40, 100])
})
