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
  /** The id of the screen that the row opens. */
  id: string
  /** The page that opens in the help centre. Only used if `id` is that of the help centre. */
  state?: { forwardedUrl: string }
  /** The screen that contains the row, for analytics. */
  componentId?: string
}

/** A row with a title that opens another screen, such as a page of the help centre. */
export const ResourceRow = ({ title, id, state, componentId = 'Resource Row' }: Props) => {
  const open = () => {
    logEventPressedRecommendedResourceLink(getCommonProperties(componentId, id))
    navigateTo({ id, passProps: id === ZENDESK_SCREEN_ID ? { ...state } : undefined })
  }
  return (
    <PressTarget pressedOpacity={0.5} onPress={open} style={styles.row}>
      <AppText message={title} style={styles.title} />
      {/* Without a `View` around it, the icon would shrink beside a long text in browsers. */}
      <View>
        <FontIcon name="chevron-right" size={14} color={Colors.oxygenBlue700} />
      </View>
    </PressTarget>
  )
}
