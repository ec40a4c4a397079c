import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { createScreenHeadings, ScreenHeadingsContext } from '../../headings/screenHeadings'
import { goBack } from '../goBack'
import { useItemOptions } from '../itemOptions'
import type { ComponentItem } from '../model/items'
import { Registered, useRegistered } from '../Registered'
import { ScreenContext } from '../ScreenContext'
import { TopBar } from '../topBar/TopBar'
import type { Props } from '../types'
import { PageBody } from './PageBody'
import { ScreenPlaceholder } from './ScreenPlaceholder'
import { StatusBarBackground } from './StatusBarBackground'
import { usePageContext } from './usePageContext'

const styles = StyleSheet.create({ fill: { flex: 1 } })

interface PageProps {
  item: ComponentItem
  isVisible: boolean
  /** Set for the screens on a stack: they have a top bar, unless their options hide it. */
  topBar?: 'withBackButton' | 'withoutBackButton'
}

/** Renders a registered component as a page: with its background, its top bar, and room for the tab bar and the keyboard. */
export const Page = memo(({ item, isVisible, topBar }: PageProps) => {
  const { key, id, name, passProps } = item
  const isLoaded = useRegistered(name) !== undefined
  const options = useItemOptions(item)
  const context = usePageContext(item, isVisible && isLoaded)
  const [headings] = useState(() => createScreenHeadings(key))

  const hasTopBar = topBar !== undefined && options.topBar?.visible !== false
  const background = options.layout?.background
  return (
    <ScreenContext.Provider value={context}>
      <ScreenHeadingsContext.Provider value={headings}>
        <View
          style={[styles.fill, { backgroundColor: background }]}
          pointerEvents="box-none"
          // Only a native view hears of this gesture of VoiceOver. Without an answer, the system closes the screen itself, even one that
          // has blocked the back button.
          collapsable={false}
          onAccessibilityEscape={goBack}
        >
          {hasTopBar && isLoaded && (
            <TopBar componentId={id} options={options} canGoBack={topBar === 'withBackButton'} />
          )}
          {!hasTopBar && background !== 'transparent' && (
            <StatusBarBackground color={options.statusBar?.background} />
          )}
          <PageBody
            isVisible={isVisible}
            hasTopBar={hasTopBar}
            hasTabBar={options.bottomTabs?.visible !== false}
          >
            <PageScreen id={id} name={name} passProps={passProps} />
          </PageBody>
        </View>
      </ScreenHeadingsContext.Provider>
    </ScreenContext.Provider>
  )
})

/** Memoized, so that the screen doesn't render again when another one covers it, or when only its options change. */
const PageScreen = memo(({ id, name, passProps }: { id: string; name: string; passProps: Props }) => (
  <Registered
    name={name}
    componentId={id}
    passProps={passProps}
    fallback={<ScreenPlaceholder name={name} />}
  />
))
