import { Card } from '@zelto/components/cards/Card'
import { styled, useTheme } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'
import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { isWindowSm } from '@zelto/utils/windowSize'
import { useWindowDimensions } from 'react-native'

/** Keeps the activity list away from the sides of the page. */
export const WrapperLarge = styled.View(({ theme }) => ({
  width: '100%',
  paddingHorizontal: theme.standardSpacingMedium,
}))

/** Shown in place of the entries if the patient hasn't logged anything yet. */
export const ActivityEmpty = () => {
  const theme = useTheme()
  const { width } = useWindowDimensions()
  return (
    <WrapperLarge>
      <Card
        style={{
          paddingVertical: theme.activityEmptyPaddingVertical,
          paddingHorizontal: theme.activitiesPadding,
        }}
      >
        <Body
          message={messages.activityEmpty}
          style={{ fontSize: isWindowSm(width) ? primitives.fontSize4 : primitives.fontSize5 }}
        />
      </Card>
    </WrapperLarge>
  )
}
