/*
 * Shows either the button or its confirmation, as `isSubmitted` tells. It has no state of its own:
 * a press only calls `onSubmit`, and the button stays until the parent passes `isSubmitted` as
 * true.
 */
import { Button } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { Label } from '@zelto/components/text/textFamily'
import { CheckmarkIcon } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'

interface Props {
  isSubmitted: boolean
  onSubmit: () => void
}

/** A button by which people report that a result didn't help. A confirmation replaces it once they have done so. */
export const ZeltoAssistantCardFeedback = ({ isSubmitted, onSubmit }: Props) => {
  const {
    listCardTypeInfoFontSize: fontSize,
    listCardTypeInfoLineHeight: lineHeight,
    buttonSecondaryBackgroundColor: color,
  } = useTheme()
  // Once submitted, there is no button left to press, so a mounted card can't report the same
  // result again.
  if (!isSubmitted)
    return (
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.notHelpful}
        labelStyle={{ fontSize }}
        onPress={onSubmit}
      />
    )
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
      <CheckmarkIcon width={14} height={14} color={color} />
      <Label message={messages.submitted} style={{ fontSize, lineHeight, color }} />
    </View>
  )
}
