/*
 * Draws one row of the side menu and runs the item's action when it is pressed. The item brings
 * its own text and `open` function, so the row knows nothing of where it leads. A press first
 * reports the event and then opens the target.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import { logEventPressedMoreMenuItem } from '../../analytics/elementEvents'
import { getCommonProperties } from '../../analytics/events'
import { type MoreMenuItem } from './menuSections'
import MenuTableRow from './MenuTableRow'

const styles = StyleSheet.create({
  row: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  pressed: { backgroundColor: Theme.inputUnderlayColor },
  label: { ...FontWeight.medium, lineHeight: 24 },
})

interface Props {
  /** The id of the menu's screen. */
  componentId: string
  item: MoreMenuItem
}

/** An item of the side menu. */
export const MoreMenuRow = ({ componentId, item: { message, open } }: Props) => (
  <PressTarget
    onPress={() => {
      // Logs the default text of the message, not the translated one shown in the row, so the
      // event doesn't depend on the display language.
      logEventPressedMoreMenuItem(message.defaultMessage, getCommonProperties(componentId))
      // `open` may return a promise. Nothing waits for its result here.
      void open()
    }}
  >
    {({ pressed }) => (
      <MenuTableRow
        accessory={<FontIcon name="chevron-right" color={Colors.calciumBlue300} size={Space[6]} />}
        style={[styles.row, pressed && styles.pressed]}
      >
        <AppText message={message} style={styles.label} />
      </MenuTableRow>
    )}
  </PressTarget>
)
