import { platformName } from '@zelto/platform/name'
import { Palette } from '@zelto/theme/palette'
import { type ReactNode } from 'react'
import { RefreshControl, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ fill: { flex: 1 } })

interface Props {
  /** Turn it off while the page is scrolled down, because the same gesture then scrolls up. */
  isEnabled: boolean
  onReload: () => void
  scrollViewProps?: ScrollViewProps
  children: ReactNode
}

/** Reloads a web page when people pull it down. Browsers have no such gesture. */
export const PullToReload = ({ isEnabled, onReload, scrollViewProps, children }: Props) =>
  platformName === 'web' ? (
    <View style={styles.fill}>{children}</View>
  ) : (
    <ScrollView
      {...scrollViewProps}
      contentContainerStyle={styles.fill}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl
          enabled={isEnabled}
          refreshing={false}
          tintColor={Palette.carbonLight}
          onRefresh={onReload}
        />
      }
    >
      {children}
    </ScrollView>
  )
