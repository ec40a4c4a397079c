import { memo, useContext, useEffect, useMemo, useState } from 'react'
import { ActivityIndicator, Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from '../safeArea'
import { MIN_TOUCH_TARGET } from './constants'
import { emit } from './events'
import type { ComponentItem } from './model'
import { defaults, mergeAll } from './options'
import { Registered, useScreen } from './Registered'
import { asScreen, retryScreen } from './registry'
import { goBack } from './shell'
import { TabBarSpace } from './TabBarSpace'
import { TopBar } from './TopBar'
import type { Options } from './types'
import { ScreenContext } from './useShell'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  button: { minHeight: MIN_TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: 16 },
})

/** Shown while the code of a screen is missing: nothing at first, then a spinner, and buttons if loading has failed. */
const LoadingPage = ({
  name,
  hasFailed,
  options,
}: {
  name: string
  hasFailed: boolean
  options: Options
}) => {
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 400)
    return () => clearTimeout(timer)
  }, [])
  const { words, topBar } = options
  if (!hasFailed)
    return <View style={styles.center}>{isSlow ? <ActivityIndicator size="large" /> : null}</View>

  const button = (text: string | undefined, onPress: () => void) => (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text style={{ color: topBar?.backButton?.color, fontSize: 16 }}>{text}</Text>
    </Pressable>
  )
  return (
    <View style={styles.center}>
      <Text role="alert" style={{ color: topBar?.title?.color, fontSize: 16, textAlign: 'center' }}>
        {words?.notLoaded}
      </Text>
      {button(words?.tryAgain, () => void retryScreen(name))}
      {button(words?.back, () => void goBack())}
    </View>
  )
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
    useEffect(() => {
      if (!isShown) return
      emit('appeared', { componentId: id, componentName: name })
      return () => emit('disappeared', { componentId: id, componentName: name })
    }, [isShown, id, name])

    const insets = useSafeAreaInsets()
    const tabBar = useContext(TabBarSpace)
    const hasTopBar = index !== undefined && options.topBar?.visible !== false
    const hasTabBar = tabBar.height > 0 && (options.bottomTabs?.visible ?? tabBar.isVisible)
    const contentInsets = useMemo(
      () => ({ ...insets, ...(hasTopBar && { top: 0 }), ...(hasTabBar && { bottom: 0 }) }),
      [insets, hasTopBar, hasTabBar],
    )
    const screenContext = useMemo(
      () => ({ key, visibleName: isShown ? name : undefined }),
      [key, isShown, name],
    )
    if (isOverlay && !isLoaded) return null
    return (
      <ScreenContext.Provider value={screenContext}>
        <View style={[styles.fill, { backgroundColor: options.layout?.background }]} pointerEvents="box-none">
          {hasTopBar && isLoaded ? <TopBar componentId={id} options={options} canGoBack={index > 0} /> : null}
          {!hasTopBar && Platform.OS === 'android' && options.layout?.background !== 'transparent' ? (
            <View
              style={[
                styles.statusBar,
                { height: insets.top, backgroundColor: options.statusBar?.background },
              ]}
            />
          ) : null}
          <SafeAreaInsetsContext.Provider value={contentInsets}>
            <View
              style={[styles.fill, hasTabBar && { marginBottom: tabBar.height }]}
              pointerEvents="box-none"
            >
              <Registered
                name={name}
                componentId={id}
                passProps={passProps}
                fallback={<LoadingPage name={name} hasFailed={loadResult === 'failed'} options={options} />}
              />
            </View>
          </SafeAreaInsetsContext.Provider>
        </View>
      </ScreenContext.Provider>
    )
  },
)
