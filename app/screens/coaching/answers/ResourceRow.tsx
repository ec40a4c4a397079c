import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { logEventPressedRecommendedResourceLink } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { ZENDESK_SCREEN_ID } from '../../../navigation/screenIds'

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space[4],
    minHeight: Sizes.BTN_HEIGHT,
    paddingVertical: Space[3],
  },
  title: { flexShrink: 1 },
})

interface Props {
  title: MessageDescriptor
  /** The screen that it opens. */
  id: string
  /** The page that the help centre opens with. */
  state?: { forwardedUrl: string }
  /** The screen that the row stands on, for analytics. */
  componentId?: string
}

export const ResourceRow = ({ title, id, state, componentId = 'Resource Row' }: Props) => {
  const open = () => {
    logEventPressedRecommendedResourceLink(getCommonProperties(componentId, id))
    navigateTo({ id, passProps: id === ZENDESK_SCREEN_ID ? { ...state } : undefined })
  }
  return (
    <PressTarget pressedOpacity={0.5} onPress={open} style={styles.row}>
      <AppText message={title} style={styles.title} />
      {/* In a browser the drawing alone would shrink beside a long text. */}
      <View>
        <FontIcon name="chevron-right" size={14} color={Colors.oxygenBlue700} />
      </View>
    </PressTarget>
  )
}
