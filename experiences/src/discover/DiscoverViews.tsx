import { type AnalyticsClient, type ContentSearchClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useDeferredValue, useState } from 'react'
import { View } from 'react-native'
import { BookmarksPage } from './BookmarksPage'
import { CategoryPage } from './CategoryPage'
import { type ContentCollection, type OpenContent } from './ContentItem'
import { type ScrollPosition } from './ContentList'
import { SearchInput } from './contentSearch/SearchInput'
import { SearchPage } from './contentSearch/SearchPage'
import { useContentSearch } from './contentSearch/useContentSearch'
import { ExplorePage } from './ExplorePage'
import { NavControls } from './NavControls'

/** How many items of a collection the Explore tab shows. */
const CAROUSEL_LENGTH = 5

const EXPLORE_TAB = messages.explore
const BOOKMARKS_TAB = messages.bookmarksNavBarItem
const collectionTab = ({ id, title }: ContentCollection): MessageDescriptor => ({ id, defaultMessage: title })

export interface DiscoverViewsProps {
  collections: ContentCollection[]
  isCompact: boolean
  handleOpenContent: OpenContent
  captureException: (error: unknown) => void
  algoliaClient?: ContentSearchClient
  analyticsClient?: AnalyticsClient
  showSearch: boolean
  /** Whether the person has the assistant, which replaces the search field. */
  assistantEnabled: boolean
  bookmarksEnabled: boolean
  /** The name of the person's care plan. The search finds only content for it. */
  careProtocol?: string
  /** With its region, such as "es-US". */
  preferredLanguage?: string
  /** The tab that is selected at first: "bookmarks", or Explore for any other text. */
  activeTab?: string
}

/**
 * Discover once its collections have loaded: the tabs, the search field, and the page of the selected tab or of the search.
 */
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
  const [selectedTab, setSelectedTab] = useState(activeTab === 'bookmarks' ? BOOKMARKS_TAB : EXPLORE_TAB)
  const isExploreSelected = selectedTab.id === EXPLORE_TAB.id
  const areBookmarksSelected = selectedTab.id === BOOKMARKS_TAB.id
  const [scrollPositions] = useState(() => new Map<string, ScrollPosition>())

  const tabs = [EXPLORE_TAB, ...(bookmarksEnabled ? [BOOKMARKS_TAB] : []), ...collections.map(collectionTab)]
  const selectTab = (id: string) => {
    setSelectedTab(current => tabs.find(tab => tab.id === id) ?? current)
    search.onSearchCancelPress()
  }

  const renderPage = () => {
    const shared = { handleOpenContent, analyticsClient, isCompact }
    if (search.isSearching) return <SearchPage {...search} {...shared} />
    if (areBookmarksSelected) {
      // A link can open the bookmarks before the app has loaded its feature flags. They appear as soon as `bookmarksEnabled`
      // is true.
      return bookmarksEnabled ? <BookmarksPage {...shared} screenName="discover" /> : null
    }
    if (isExploreSelected) {
      const shortCollections = collections.map(collection => ({
        ...collection,
        contents: collection.contents.slice(0, CAROUSEL_LENGTH),
      }))
      return (
        <ExplorePage
          {...shared}
          collections={shortCollections}
          handleSeeAllPressed={selectTab}
          addTopPadding={isCompact}
        />
      )
    }
    const { contents = [], title = '' } = collections.find(({ id }) => id === selectedTab.id) ?? {}
    return <CategoryPage {...shared} content={contents} category={title} scrollPositions={scrollPositions} />
  }

  // The page and the tabs are slow to draw. `useDeferredValue` lets React first show what the person has typed into the
  // search field.
  const page = useDeferredValue(renderPage())
  const navControls = useDeferredValue(
    <NavControls
      navItems={tabs}
      selectedNavItem={selectedTab}
      onChangeTab={selectTab}
      isCompact={isCompact}
    />,
  )

  const isCollectionOpen = !search.isSearching && !isExploreSelected && !areBookmarksSelected
  const hasSearchField = showSearch && !assistantEnabled && !isCollectionOpen
  return (
    <>
      {navControls}
      {hasSearchField && <SearchInput {...search} isCompact={isCompact} />}
      <View style={{ flex: 1 }}>{page}</View>
    </>
  )
}
