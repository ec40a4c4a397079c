import { type AnalyticsClient, type ContentSearchClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useDeferredValue, useState } from 'react'
import { View } from 'react-native'
import { BookmarksPage } from './BookmarksPage'
import { CategoryPage } from './CategoryPage'
import { type ContentCollection, type OpenContent } from './ContentItem'
import { type ListPlace } from './ContentList'
import { SearchInput } from './contentSearch/SearchInput'
import { SearchPage } from './contentSearch/SearchPage'
import { useContentSearch } from './contentSearch/useContentSearch'
import { ExplorePage } from './ExplorePage'
import { NavControls } from './NavControls'

const CAROUSEL_LENGTH = 5

const EXPLORE = messages.explore
const BOOKMARKS = messages.bookmarksNavBarItem
const itemOf = ({ id, title }: ContentCollection): MessageDescriptor => ({ id, defaultMessage: title })
const firstItem = (activeTab: string | undefined) => (activeTab === 'bookmarks' ? BOOKMARKS : EXPLORE)

export interface DiscoverViewsProps {
  collections: ContentCollection[]
  isCompact: boolean
  handleOpenContent: OpenContent
  captureException: (error: unknown) => void
  algoliaClient?: ContentSearchClient
  analyticsClient?: AnalyticsClient
  showSearch: boolean
  /** The assistant takes the place of the search. */
  assistantEnabled: boolean
  bookmarksEnabled: boolean
  careProtocol?: string
  /** With its region, such as "es-US". */
  preferredLanguage?: string
  /** "bookmarks" opens the bookmarks. */
  activeTab?: string
}

/** The tabs of Discover, the search field, and what these two lead to. */
export const DiscoverViews = ({
  collections,
  isCompact,
  handleOpenContent,
  captureException,
  algoliaClient,
  analyticsClient,
  showSearch,
  assistantEnabled,
  bookmarksEnabled,
  careProtocol,
  preferredLanguage,
  activeTab,
}: DiscoverViewsProps) => {
  const search = useContentSearch({
    algoliaClient,
    careProtocol,
    language: preferredLanguage,
    captureException,
  })
  const [selected, setSelected] = useState(() => firstItem(activeTab))
  const [lastActiveTab, setLastActiveTab] = useState(activeTab)
  if (activeTab !== lastActiveTab) {
    setLastActiveTab(activeTab)
    setSelected(firstItem(activeTab))
  }
  const [places] = useState(() => new Map<string, ListPlace>())

  const navItems = [EXPLORE, ...(bookmarksEnabled ? [BOOKMARKS] : []), ...collections.map(itemOf)]
  const select = (id: string) => {
    setSelected(before => navItems.find(item => item.id === id) ?? before)
    search.onSearchCancelPress()
  }

  const isCollection = !search.isSearching && selected !== EXPLORE && selected !== BOOKMARKS
  const renderView = () => {
    const shared = { handleOpenContent, analyticsClient, isCompact }
    if (search.isSearching) return <SearchPage {...search} {...shared} />
    if (selected === BOOKMARKS) return bookmarksEnabled && <BookmarksPage {...shared} screenName="discover" />
    if (selected === EXPLORE) {
      const shortened = collections.map(each => ({
        ...each,
        contents: each.contents.slice(0, CAROUSEL_LENGTH),
      }))
      return (
        <ExplorePage
          {...shared}
          collections={shortened}
          handleSeeAllPressed={select}
          addTopPadding={isCompact}
        />
      )
    }
    const { contents = [], title = '' } = collections.find(({ id }) => id === selected.id) ?? {}
    return <CategoryPage {...shared} content={contents} category={title} places={places} />
  }
  // A key shows at once, however much there is to draw around the field.
  const view = useDeferredValue(renderView())
  const tabs = useDeferredValue(
    <NavControls navItems={navItems} selectedNavItem={selected} onChangeTab={select} isCompact={isCompact} />,
  )
  return (
    <>
      {tabs}
      {showSearch && !assistantEnabled && !isCollection && <SearchInput {...search} isCompact={isCompact} />}
      <View style={{ flex: 1 }}>{view}</View>
    </>
  )
}
