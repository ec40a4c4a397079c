import { memo, useContext, useEffect, useMemo, useState } from 'react'
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native'
import { createScreenHeadings, ScreenHeadingsContext } from '../headings/screenHeadings'
import { SafeAreaInsetsContext, useSafeAreaInsets } from '../safeArea'
import { TOP_BAR_HEIGHT } from './constants'
import { ContentTop } from './ContentTop'
import { emit } from './events'
import type { ComponentItem } from './model'
import { NotLoadedPage } from './NotLoadedPage'
import { defaults, mergeAll } from './options'
import { Registered, useScreen } from './Registered'
import { asScreen, retryScreen } from './registry'
import { TabBarSpace } from './TabBarSpace'
import { TopBar } from './TopBar'
import { useKeyboardOverlap } from './useKeyboardOverlap'
import { makeScreenContext, ScreenContext } from './useShell'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})

/** Shown while the code of a screen is missing: nothing at first, then a spinner. */
const LoadingPage = () => {
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 400)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.center}>{isSlow ? <ActivityIndicator size="large" /> : null}</View>
}

/** A registered component with its top bar. Both appear at the same time. */
export const Page = memo(
  ({
    item,
    isVisible,
    index,
    isOverlay,
  }: {
    item: ComponentItem
    isVisible: boolean
    /** The index in its stack. A component outside of a stack has none, and no top bar. */
    index?: number
    /** An overlay renders nothing until its code is loaded, so that the app below stays visible. */
    isOverlay?: boolean
  }) => {
    const { key, id, name, passProps } = item
    const loadResult = useScreen(name)
    const screen = asScreen(loadResult)
    const isLoaded = screen !== undefined
    const defaultOptions = defaults.use()
    const options = useMemo(
      () => mergeAll(defaultOptions, screen?.options, item.options),
      [defaultOptions, screen, item.options],
    )

    // Effects of the screen itself run before this one, so listeners added there get the first event too.
    const isShown = isVisible && isLoaded
    const [screenContext] = useState(() => makeScreenContext(key, isShown ? name : undefined))
    const { visibleName } = screenContext
    useEffect(() => {
      if (!isShown) return
      visibleName.set(name)
      emit('appeared', { componentId: id, componentName: name })
      return () => {
        visibleName.set(undefined)
        emit('disappeared', { componentId: id, componentName: name })
      }
    }, [isShown, id, name, visibleName])

    const insets = useSafeAreaInsets()
    const tabBar = useContext(TabBarSpace)
    const hasTopBar = index !== undefined && options.topBar?.visible !== false
    const hasTabBar = tabBar.height > 0 && (options.bottomTabs?.visible ?? tabBar.isVisible)
    // The open keyboard lies over the tab bar, too.
    const marginBottom = Math.max(hasTabBar ? tabBar.height : 0, useKeyboardOverlap(isVisible))
    const isBottomCovered = marginBottom > 0
    const contentInsets = useMemo(
      () => ({ ...insets, ...(hasTopBar && { top: 0 }), ...(isBottomCovered && { bottom: 0 }) }),
      [insets, hasTopBar, isBottomCovered],
    )
    const [headings] = useState(() => createScreenHeadings(key))
    // The same element as before, so that a screen isn't drawn again when another one covers it.
    const content = useMemo(() => {
      const fallback =
        loadResult === 'failed' ? (
          <NotLoadedPage onTryAgain={() => void retryScreen(name)} />
        ) : (
          <LoadingPage />
        )
      return <Registered name={name} componentId={id} passProps={passProps} fallback={fallback} />
    }, [name, id, passProps, loadResult])
    if (isOverlay && !isLoaded) return null
    return (
      <ScreenContext.Provider value={screenContext}>
        <ScreenHeadingsContext.Provider value={headings}>
          <View
            style={[styles.fill, { backgroundColor: options.layout?.background }]}
            pointerEvents="box-none"
          >
            {hasTopBar && isLoaded ? (
              <TopBar componentId={id} options={options} canGoBack={index > 0} />
            ) : null}
            {!hasTopBar && Platform.OS === 'android' && options.layout?.background !== 'transparent' ? (
              <View
                style={[
                  styles.statusBar,
                  { height: insets.top, backgroundColor: options.statusBar?.background },
                ]}
              />
            ) : null}
            <SafeAreaInsetsContext.Provider value={contentInsets}>
              <ContentTop.Provider value={insets.top + (hasTopBar ? TOP_BAR_HEIGHT : 0)}>
                <View style={[styles.fill, { marginBottom }]} pointerEvents="box-none">
                  {content}
                </View>
              </ContentTop.Provider>
            </SafeAreaInsetsContext.Provider>
          </View>
        </ScreenHeadingsContext.Provider>
      </ScreenContext.Provider>
    )
  },
)
