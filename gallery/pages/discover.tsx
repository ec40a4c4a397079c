/*
 * Shows the Discover tab and its search page in their loaded, empty and failed states. Discover
 * passes one function on as a complete client, so a sample picks success or failure by what that
 * function returns. Search needs no client, since its state comes in as props.
 */
import { SearchPage } from '@zelto/experiences/discover/contentSearch/SearchPage'
import { DiscoverTab } from '@zelto/experiences/discover/DiscoverTab'
import { noop } from '@zelto/utils/noop'
import { type CollectionsAnswer, type ContentRecord } from '@zelto/wire/collections'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({
  screen: { width: '100%', height: 640 },
  page: { width: '100%', height: 320 },
})

const time = { amount: 5, unit: { label: 'minute', abbreviation: 'min' } }
/**
 * The entries carry different optional fields: the article has no picture, the recipe no time.
 */
const items: ContentRecord[] = [
  {
    _id: 'plate',
    _type: 'article',
    title: 'How to plan your plate',
    preview_text: 'Half of it is green.',
    timeToComplete: time,
  },
  { _id: 'salad', _type: 'recipe', title: 'Salmon salad with eggs', image_source_url: pictures.good.uri },
  { _id: 'walk', _type: 'podcast', title: 'A walk with Zelto', timeToComplete: time },
]
/**
 * slice(1) leaves out the article, so the second collection holds the salad and the walk.
 */
const collections: CollectionsAnswer = {
  collections: [
    { _id: 'meals', name: 'Meals for every day', description: 'For the whole family.', content_items: items },
    { _id: 'calm', name: 'Calm and strength', content_items: items.slice(1) },
  ],
}

/**
 * get also serves as post and patch, so a rejecting function makes all three fail alike.
 */
const Discover = ({ get }: { get: () => Promise<unknown> }) => (
  <View style={styles.screen}>
    <DiscoverTab
      isCompact
      showSearch
      assistantEnabled={false}
      bookmarksEnabled={false}
      handleOpenContent={noop}
      captureException={noop}
      client={{ get, post: get, patch: get }}
    />
  </View>
)

/**
 * The defaults describe a finished search without results. Props of a sample are spread last and
 * replace them.
 */
const Search = (state: Partial<ComponentProps<typeof SearchPage>>) => (
  <View style={styles.page}>
    <SearchPage
      isLoadingSearchResults={false}
      hasFailed={false}
      search="pizza"
      searchResults={[]}
      onSearchChange={noop}
      handleOpenContent={noop}
      {...state}
    />
  </View>
)

export const discover: Page = {
  title: 'Discover',
  samples: {
    // Whatever path is asked for, the answer is the same collections object.
    DiscoverTab: () => <Discover get={async () => collections} />,
    'DiscoverTab: after an error': () => <Discover get={() => Promise.reject(new Error('sample'))} />,
    'SearchPage: while it loads, without results, after an error': () => (
      <>
        <Search isLoadingSearchResults />
        <Search />
        <Search hasFailed />
      </>
    ),
  },
}
