/*
 * Tests `createScreenHeadings` without rendering: plain objects with a place on the page serve as
 * views, and mocks record whether each heading was last told that it's the first.
 */
import { createScreenHeadings, screenNames } from './screenHeadings'

const page = ['Title', 'Section', 'Another section']

const headingAt = (place: number) => {
  const view = {
    place,
    textContent: page[place],
    // In the DOM, 4 means that the other view follows and 2 that it precedes.
    compareDocumentPosition: (other: { place: number }) => (other.place > place ? 4 : 2),
  }
  return { view: { current: view }, onFirstChange: jest.fn<void, [boolean]>() }
}

test('the first heading names the screen, also if it comes later than others or leaves', () => {
  const screen = createScreenHeadings('screen')
  const [title, section, another] = [headingAt(0), headingAt(1), headingAt(2)] as const
  // A heading that was never told anything counts as level 2, like `title` before it's added.
  const levels = () =>
    [title, section, another].map(({ onFirstChange }) => (onFirstChange.mock.lastCall?.[0] ? 1 : 2))
  const name = () => screenNames.get().screen

  screen.add(another)
  screen.add(section)
  expect([name(), levels()]).toEqual(['Section', [2, 1, 2]])
  const removeTitle = screen.add(title)
  expect([name(), levels()]).toEqual(['Title', [1, 2, 2]])

  title.view.current.textContent = 'New\ntitle'
  screen.updateName()
  expect(name()).toBe('New title')
  removeTitle()
  expect([name(), levels()]).toEqual(['Section', [2, 1, 2]])
})
