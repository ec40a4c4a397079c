import { type ReactNode, useContext, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from '../../safeArea'
import { TOP_BAR_HEIGHT } from '../constants'
import { TabBarHeight } from '../tabs/TabBarHeight'
import { ContentTop } from './ContentTop'
import { useKeyboardOverlap } from './useKeyboardOverlap'

const styles = StyleSheet.create({ fill: { flex: 1 } })

interface Props {
  isVisible: boolean
  hasTopBar: boolean
  hasTabBar: boolean
  children: ReactNode
}

/**
 * The part of a page that is left for its screen: below the top bar, and above the tab bar or the keyboard. The screen gets a
 * safe-area inset only for a side that none of them fills.
 */
export const PageBody = ({ isVisible, hasTopBar, hasTabBar, children }: Props) => {
  const tabBarHeight = useContext(TabBarHeight)
  const keyboardHeight = useKeyboardOverlap(isVisible)
  // The keyboard also lies over the tab bar, so the two don't add up.
  const marginBottom = Math.max(hasTabBar ? tabBarHeight : 0, keyboardHeight)

  const insets = useSafeAreaInsets()
  const top = hasTopBar ? 0 : insets.top
  const bottom = marginBottom > 0 ? 0 : insets.bottom
  const remainingInsets = useMemo(() => ({ ...insets, top, bottom }), [insets, top, bottom])
  return (
    <SafeAreaInsetsContext.Provider value={remainingInsets}>
      <ContentTop.Provider value={insets.top + (hasTopBar ? TOP_BAR_HEIGHT : 0)}>
        <View style={[styles.fill, { marginBottom }]} pointerEvents="box-none">
          {children}
        </View>
      </ContentTop.Provider>
    </SafeAreaInsetsContext.Provider>
  )
}
