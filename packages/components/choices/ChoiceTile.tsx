import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { type ReactNode, useId } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { plainText } from '../text/plainText'
import { useMessageText } from '../text/useMessageText'
import { type ChoiceLook } from './choiceLook'
import { ChoiceTexts } from './ChoiceTexts'

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center' },
})

/** What a checkbox and a radio have in common. */
export interface ChoiceProps extends Pick<PressTargetProps, 'ref' | 'tabIndex' | 'accessibilityLabel'> {
  labelMessage?: ZeltoIntlMessage
  /** A second text under the label. */
  descriptionMessage?: ZeltoIntlMessage
  /** Draws the whole option as a tile with a border. */
  isButton?: boolean
  isChecked?: boolean
  onPress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

interface Props extends Omit<ChoiceProps, 'testID' | 'style'> {
  role: 'checkbox' | 'radio'
  /** What a screen reader says of an option without a label. */
  unnamed: string
  look: ChoiceLook
  /** Stands in the box or circle of the chosen option. */
  mark: ReactNode
  /** Stands between the box and the texts. */
  icon?: ReactNode
  /** The text that says what is wrong, while something is. */
  errorId?: string
  ids?: { target?: string; tile?: string; tileId?: string; box?: string }
  tileStyle?: StyleProp<ViewStyle>
}

/** An option to press: a box or a circle beside its texts. */
export const ChoiceTile = ({
  role,
  unnamed,
  isChecked = false,
  look,
  mark,
  icon,
  errorId,
  ids = {},
  tileStyle,
  labelMessage,
  descriptionMessage,
  isButton,
  ...target
}: Props) => {
  const descriptionId = useId()
  const label = useMessageText(labelMessage)
  const description = useMessageText(descriptionMessage)
  const tile = {
    nativeID: ids.tileId,
    testID: ids.tile,
    style: [styles.tile, (isButton || !description) && styles.centred, look.tile, tileStyle],
  }
  const box = (
    <View testID={ids.box} style={[styles.box, look.box]}>
      {isChecked && mark}
    </View>
  )
  const texts = { label, description, descriptionId, isButton, style: look.label }
  const pressed = {
    accessibilityRole: role,
    accessibilityLabel: plainText(label) || unnamed,
    accessibilityHint: plainText(description) || undefined,
    'aria-describedby': describedBy(!!description && descriptionId, errorId),
    'aria-checked': isChecked,
    testID: ids.target,
    ...target,
  }
  // Screen readers find no link inside of what is itself pressed, so a label with links stands beside it.
  if (typeof label !== 'string')
    return (
      <View {...tile}>
        <PressTarget {...pressed} hitSlop={12}>
          {box}
        </PressTarget>
        {icon}
        <ChoiceTexts {...texts} onPress={target.onPress} />
      </View>
    )
  return (
    <PressTarget {...pressed} style={{ maxWidth: '100%' }}>
      <View {...tile}>
        {box}
        {icon}
        <ChoiceTexts {...texts} />
      </View>
    </PressTarget>
  )
}
