import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type TextStyle, View } from 'react-native'
import { TessorBody } from '../text/tessorText'
import { Label } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

export interface ChoiceTextProps {
  labelMessage?: ZeltoIntlMessage
  /** A second text under the label. */
  descriptionMessage?: ZeltoIntlMessage
  /** Draws the whole option as a tile with a border. */
  isButton?: boolean
}

/** The label of an option and its description. */
export const ChoiceTexts = ({
  labelMessage,
  descriptionMessage,
  isButton,
  descriptionId,
  style,
}: ChoiceTextProps & { descriptionId: string; style: TextStyle }) => {
  const description = useMessageText(descriptionMessage)
  return (
    <View style={{ flex: 1 }}>
      <Label style={style}>{useMessageText(labelMessage)}</Label>
      {description !== '' && (
        <TessorBody
          nativeID={descriptionId}
          color="subdued"
          size={isButton ? 'small' : 'xsmall'}
          weight={isButton ? 'regular' : 'light'}
          lineHeightMultiplier={1.5}
          style={{ marginTop: 5, maxWidth: isButton ? undefined : 200 }}
        >
          {description}
        </TessorBody>
      )}
    </View>
  )
}
