import { Card } from '@zelto/components/cards/Card'
import { styled } from '@zelto/components/styled'
import { platformName } from '@zelto/platform/name'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsV1 } from '../useIsV1'
import { panelPadding } from './panelPadding'

/** A view that is as wide as the page. */
export const WideView = styled.View({ width: '100%' })

const WhitePanel = styled(Card)(({ theme }) => ({
  padding: panelPadding(theme),
  ...(platformName !== 'web' && { borderRadius: 0 }),
}))

interface Props {
  /** An error message, shown above the screen. */
  notice?: ReactNode
  children: ReactNode
}

/** Contains the check within a website's page. V1 is a narrow column, V2 a white panel. */
export const Frame = ({ notice, children }: Props) => {
  if (useIsV1())
    return (
      <View style={{ width: isPhoneBrowser ? '100%' : 625, maxWidth: '100%' }}>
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
