import { styled } from '@zelto/components/styled'
import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useVersion } from '../versions'

const styles = StyleSheet.create({ fixed: { width: 625, maxWidth: '100%' } })

/** As wide as the page. */
export const WideView = styled.View({ width: '100%' })

const Panel = styled.View(({ theme }) => ({
  padding: theme.cardPaddingDefault,
  borderRadius: platformName === 'web' ? theme.roundedContainerBorderRadius : 0,
  backgroundColor: theme.defaultBackground,
}))

interface Props {
  /** Stands before the screen. */
  notice: ReactNode
  children: ReactNode
}

/** What stands around the screens. */
export const Frame = ({ notice, children }: Props) =>
  useVersion().isPanel ? (
    <WideView>
      {notice}
      <Panel>{children}</Panel>
    </WideView>
  ) : (
    <View style={isPhoneBrowser ? { width: '100%' } : styles.fixed}>
      {notice}
      {children}
    </View>
  )
