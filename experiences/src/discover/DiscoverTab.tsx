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
  /** For hosts that give it no more room than a phone has. Otherwise the width of the window decides. */
  isCompact?: boolean
  client: RestClient
  showContentRecommendations?: boolean
  /** Without it content opens on the website. */
  handleOpenContent?: DiscoverViewsProps['handleOpenContent']
  onLoadStart?: () => void
  onLoadEnd?: () => void
}

/** What the programme has to read, watch and cook: by collection, by search, and what somebody has bookmarked. */
export const InnerDiscoverTab = ({
  client,
  isCompact: isNarrow = false,
  showContentRecommendations = false,
  handleOpenContent = openOnWebsite,
  onLoadStart = noop,
  onLoadEnd = noop,
  ...views
}: Props) => {
  const { width } = useWindowDimensions()
  const isCompact = isNarrow || (!isWindowLg(width) && !isWindowXL(width))
  const start = useEffectEvent(onLoadStart)
  useEffect(() => start(), [])
  const { collections, isLoading, hasFailed, haveAllEnded } = useCollections(
    client,
    showContentRecommendations,
    views.captureException,
  )
  const end = useEffectEvent(onLoadEnd)
  useEffect(() => {
    if (haveAllEnded) end()
  }, [haveAllEnded])

  if (isLoading || hasFailed)
    return (
      <View style={styles.center}>
        {isLoading ? (
          <Spinner size={isCompact ? 'small' : 'large'} />
        ) : (
          <Body message={messages.discoverNotLoaded} style={{ textAlign: 'center' }} />
        )}
      </View>
    )
  // A link may ask for another tab while the screen is open.
  return <DiscoverViews key={views.activeTab} {...views} {...{ collections, isCompact, handleOpenContent }} />
}

export const DiscoverTab = withZelto(InnerDiscoverTab)
