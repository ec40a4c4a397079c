import { useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { HEIGHT_OF_BANNER } from '../banners/CoachBanner'

/** The banner is hidden once the list is scrolled further than this. */
const BANNER_OFFSET = 10
const MIN_SCROLL_RANGE = 3 * HEIGHT_OF_BANNER

/**
 * Hides the coach's banner below a list while the list is scrolled down. Hiding it makes the list higher. A list that can
 * scroll only a little would then fit as a whole, jump back to its top and show the banner again, so it keeps the banner.
 */
export const useBannerVisibility = () => {
  const [isBannerVisible, setIsBannerVisible] = useState(true)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const isAtTop = contentOffset.y <= BANNER_OFFSET
    const scrollRange = contentSize.height - layoutMeasurement.height
    if (isAtTop) setIsBannerVisible(true)
    else if (scrollRange >= MIN_SCROLL_RANGE) setIsBannerVisible(false)
  }
  return { isBannerVisible, onScroll }
}
