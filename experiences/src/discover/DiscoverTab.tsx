import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { Body } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { isWindowLg, isWindowXL } from '@zelto/utils/windowSize'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { DiscoverViews, type DiscoverViewsProps } from './DiscoverViews'
import { openOnWebsite } from './openOnWebsite'
import { useCollections } from './useCollections'

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
})

interface Props extends Omit<DiscoverViewsProps, 'collections' | 'isCompact' | 'handleOpenContent'> {
  /** Whether to use the layout for phones even in a wide window. Narrow windows always have it. */
  isCompact?: boolean
  client: RestClient
  showContentRecommendations?: boolean
  /** By default, content opens on the programme's website. */
  handleOpenContent?: DiscoverViewsProps['handleOpenContent']
  onLoadStart?: () => void
  /** Called when all loads have ended, with or without success. */
  onLoadEnd?: () => void
}

/**
 * Articles, videos, recipes and more of the programme. People browse them by collection, search them, and find their
 * bookmarks.
 */
export const InnerDiscoverTab = ({
  client,
  isCompact: isAlwaysCompact = false,
  showContentRecommendations = false,
  handleOpenContent = openOnWebsite,
  onLoadStart = noop,
  onLoadEnd = noop,
  ...views
}: Props) => {
  const { width } = useWindowDimensions()
  const isCompact = isAlwaysCompact || (!isWindowLg(width) && !isWindowXL(width))

  const startLoad = useEffectEvent(onLoadStart)
  useEffect(() => startLoad(), [])
  const { collections, isLoading, hasFailed, haveAllLoadsEnded } = useCollections(
    client,
    showContentRecommendations,
    views.captureException,
  )
  const endLoad = useEffectEvent(onLoadEnd)
  useEffect(() => {
    if (haveAllLoadsEnded) endLoad()
  }, [haveAllLoadsEnded])

  if (isLoading || hasFailed)
    return (
      <View style={styles.center}>
        {isLoading ? (
          <Spinner size={isCompact ? 'small' : 'large'} />
        ) : (
          // Needs no button: `useCollections` loads again when the person returns to this screen.
          <Body message={messages.discoverNotLoaded} style={{ textAlign: 'center' }} />
        )}
      </View>
    )
  // A link may ask for another `activeTab` while the screen is open. The new key then makes `DiscoverViews` start again with
  // that tab.
  return <DiscoverViews key={views.activeTab} {...views} {...{ collections, isCompact, handleOpenContent }} />
}

export const DiscoverTab = withZelto(InnerDiscoverTab)
