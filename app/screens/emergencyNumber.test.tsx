/*
 * Renders places where people type or search, and looks for the sentence with the emergency
 * number, word for word. A table of places covers what is on the screen, and two more tests cover
 * when the disclaimer of a note appears and what a screen reader is told while a search changes.
 * The steps of the last test build on each other, so they must run in the order given.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoAssistantContentFallbackActions } from '@zelto/experiences/assistant/ZeltoAssistantContentFallbackActions'
import { SearchPage } from '@zelto/experiences/discover/contentSearch/SearchPage'
import { CreatePersonalNote } from '@zelto/experiences/notes/CreatePersonalNote'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type ReactElement } from 'react'
import { AccessibilityInfo } from 'react-native'
import { renderScreen } from '../testing/renderScreen'
import { TestSession } from '../testing/TestSession'
import { ContactSupport } from './help/ContactSupport'
import AddDailyLog from './readings/dailyLog/AddDailyLog'

const tracking = {
  analyticsClient: { logClickEvent: noop, logViewEvent: noop },
  activeTab: 'TODAY_TAB',
  queryText: 'My sugar is 45',
  tabNavFilter: 'all',
}
/**
 * The results are empty in each state, so 'done' means a search that found nothing. It returns an
 * element and does not render it, so that a test can pass it to a first render or to a rerender.
 */
const searchPage = (search: string, state: 'loading' | 'done' | 'failed' = 'done') => (
  <SearchPage
    search={search}
    searchResults={[]}
    isLoadingSearchResults={state === 'loading'}
    hasFailed={state === 'failed'}
    onSearchChange={noop}
    handleOpenContent={noop}
  />
)
const type = (text: string) => fireEvent.changeText(screen.getByTestId('personal-note-input'), text)

// People may write to all of these in an emergency, in the belief that somebody reads it.
test.each<[place: string, () => ReactElement, begin?: () => void]>([
  [
    'the daily log',
    () => <AddDailyLog componentId="/daily_log" />,
    () => fireEvent.press(screen.getByText('Fainting / Passing Out')),
  ],
  [
    'a personal note',
    () => <CreatePersonalNote saveNote={async () => true} navigateToModal={noop} />,
    () => type('Chest pain'),
  ],
  [
    'a search without results',
    () => <ZeltoAssistantContentFallbackActions tracking={tracking} mainText={messages.noSearchResults} />,
  ],
  ['a search in Discover without results', () => searchPage('My sugar is 45')],
  ['a request to support', () => <ContactSupport />],
])('%s names the emergency number', (_place, renderPlace, begin = noop) => {
  // The place must be rendered before begin runs, because begin presses or types into what is on
  // the screen. Rows without a begin must show the number at once.
  renderScreen(renderPlace())
  begin()
  expect(screen.getByText('For urgent medical issues, call 911')).toBeTruthy()
})

test('a personal note says that the care team will not see it, once something is typed', () => {
  renderScreen(<CreatePersonalNote saveNote={async () => true} navigateToModal={noop} />)
  // A function, so that each call searches the current screen. A stored result would still be that
  // from before the typing.
  const disclaimer = () => screen.queryByText(/^Your Zelto Care Team will not see your entries/)
  expect(disclaimer()).toBeNull()
  type('Chest pain')
  expect(disclaimer()).toBeTruthy()
})

test('a screen reader says the emergency number after each search in Discover without results, and not with each key', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  render(searchPage(''), { wrapper: TestSession })
  // Counts only what the given pages cause: it forgets earlier announcements, renders the pages in
  // turn over the same mounted tree, and returns the texts in the order spoken.
  const heardAfter = (...pages: ReactElement[]) => {
    announce.mockClear()
    for (const page of pages) screen.rerender(page)
    return announce.mock.calls.map(([text]) => text)
  }
  const number = 'For urgent medical issues, call 911'
  // Plays one search as two renders, first loading and then settled. Without an end, undefined
  // makes searchPage fall back to 'done'.
  const search = (text: string, end?: 'failed') =>
    heardAfter(searchPage(text, 'loading'), searchPage(text, end))
  expect(search('pizzza')).toEqual(['No Results', number])
  // One more letter on the same search: the number was just said and is not repeated.
  expect(search('pizzzas')).toEqual(['No Results'])
  expect(search('my sugar is 45', 'failed')).toEqual([number])
  expect(search('')).toEqual([])
  // The same text as in the failed search, but with an emptied field in between, so the number is
  // due again.
  expect(search('my sugar is 45')).toEqual(['No Results', number])
})
