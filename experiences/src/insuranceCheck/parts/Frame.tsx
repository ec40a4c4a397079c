import { styled } from '@zelto/components/styled'
import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsOldVersion } from '../useIsOldVersion'

/** As wide as the page. */
export const WideView = styled.View({ width: '100%' })

const WhitePanel = styled.View(({ theme }) => ({
  padding: theme.cardPaddingDefault,
  borderRadius: platformName === 'web' ? theme.roundedContainerBorderRadius : 0,
  backgroundColor: theme.defaultBackground,
}))

interface Props {
  /** An error, which stands above the screen. */
  notice?: ReactNode
  /** The screen on show. */
  children: ReactNode
}

/** The part of a website's page in which the check stands. Only the new version puts it on a white panel. */
export const Frame = ({ notice, children }: Props) => {
  // Tablets count as phones here: they use their whole width.
  const oldWidth = isPhoneBrowser ? '100%' : 625
  if (useIsOldVersion())
    return (
      <View style={{ width: oldWidth, maxWidth: '100%' }}>
        {notice}
        {children}
      </View>
    )
  return (
    <WideView>
      {notice}
      <WhitePanel>{children}</WhitePanel>
    </WideView>
  )
}
