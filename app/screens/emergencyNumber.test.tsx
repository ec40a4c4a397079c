import { fireEvent, screen } from '@testing-library/react-native'
import { ZeltoAssistantContentFallbackActions } from '@zelto/experiences/assistant/ZeltoAssistantContentFallbackActions'
import { SearchPage } from '@zelto/experiences/discover/contentSearch/SearchPage'
import { CreatePersonalNote } from '@zelto/experiences/notes/CreatePersonalNote'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type ReactElement } from 'react'
import { renderScreen } from '../testing/renderScreen'
import { ContactSupport } from './help/ContactSupport'
import AddDailyLog from './readings/dailyLog/AddDailyLog'

const tracking = {
  analyticsClient: { logClickEvent: noop, logViewEvent: noop },
  activeTab: 'TODAY_TAB',
  queryText: 'My sugar is 45',
  tabNavFilter: 'all',
}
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
  [
    'a search in Discover without results',
    () => (
      <SearchPage
        search="My sugar is 45"
        searchResults={[]}
        isLoadingSearchResults={false}
        hasFailed={false}
        onSearchChange={noop}
        handleOpenContent={noop}
      />
    ),
  ],
  ['a request to support', () => <ContactSupport />],
])('%s names the emergency number', (_place, renderPlace, begin = noop) => {
  renderScreen(renderPlace())
  begin()
  expect(screen.getByText('For urgent medical issues, call 911')).toBeTruthy()
})

test('a personal note says that the care team will not see it, once something is typed', () => {
  renderScreen(<CreatePersonalNote saveNote={async () => true} navigateToModal={noop} />)
  const disclaimer = () => screen.queryByText(/^Your Zelto Care Team will not see your entries/)
  expect(disclaimer()).toBeNull()
  type('Chest pain')
  expect(disclaimer()).toBeTruthy()
})
