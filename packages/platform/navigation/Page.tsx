import { memo, useContext, useEffect, useMemo, useState } from 'react'
import { ActivityIndicator, Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from '../safeArea'
import { PRESS_TARGET } from './constants'
import { emit } from './events'
import type { ComponentItem } from './model'
import { defaults, mergeAll } from './options'
import { Registered, useScreen } from './Registered'
import { asScreen, retryScreen } from './registry'
import { goBack } from './shell'
import { TabBarSpace } from './TabBarSpace'
import { TopBar } from './TopBar'
import type { Options } from './types'
import { Place } from './useShell'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  button: { minHeight: PRESS_TARGET, justifyContent: 'center', paddingHorizontal: 16 },
})

/** Quick loads show nothing at all; slow ones show that they go on, and failed ones a way on. */
const NotThereYet = ({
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

/** One registered component with its bar; both are drawn in the same moment. */
export const Page = memo(
  ({
    item,
    isInSight,
    place,
    isOverlay,
  }: {
    item: ComponentItem
    isInSight: boolean
    /** The place in its stack. A component without a stack has no top bar. */
    place?: number
    /** Draws nothing until its code is there, since the app goes on below. */
    isOverlay?: boolean
  }) => {
    const { key, id, name, passProps } = item
    const arrived = useScreen(name)
    const screen = asScreen(arrived)
    const isThere = screen !== undefined
    const shared = defaults.use()
    const options = useMemo(
      () => mergeAll(shared, screen?.options, item.options),
      [shared, screen, item.options],
    )

    // A screen's own effects run first: whoever listens there hears of the first time too.
    const isSeen = isInSight && isThere
    useEffect(() => {
      if (!isSeen) return
      emit('appeared', { componentId: id, componentName: name })
      return () => emit('disappeared', { componentId: id, componentName: name })
    }, [isSeen, id, name])

    const insets = useSafeAreaInsets()
    const tabBar = useContext(TabBarSpace)
    const hasTopBar = place !== undefined && options.topBar?.visible !== false
    const hasTabBar = tabBar.height > 0 && (options.bottomTabs?.visible ?? tabBar.isVisible)
    const left = useMemo(
      () => ({ ...insets, ...(hasTopBar && { top: 0 }), ...(hasTabBar && { bottom: 0 }) }),
      [insets, hasTopBar, hasTabBar],
    )
    const standing = useMemo(() => ({ key, nameInView: isSeen ? name : undefined }), [key, isSeen, name])
    if (isOverlay && !isThere) return null
    return (
      <Place.Provider value={standing}>
        <View style={[styles.fill, { backgroundColor: options.layout?.background }]} pointerEvents="box-none">
          {hasTopBar && isThere ? <TopBar componentId={id} options={options} canGoBack={place > 0} /> : null}
          {!hasTopBar && Platform.OS === 'android' && options.layout?.background !== 'transparent' ? (
            <View
              style={[
                styles.statusBar,
                { height: insets.top, backgroundColor: options.statusBar?.background },
              ]}
            />
          ) : null}
          <SafeAreaInsetsContext.Provider value={left}>
            <View
              style={[styles.fill, hasTabBar && { marginBottom: tabBar.height }]}
              pointerEvents="box-none"
            >
              <Registered
                name={name}
                componentId={id}
                passProps={passProps}
                otherwise={<NotThereYet name={name} hasFailed={arrived === 'failed'} options={options} />}
              />
            </View>
          </SafeAreaInsetsContext.Provider>
        </View>
      </Place.Provider>
    )
  },
)
