import { type TextStyle, View } from 'react-native'
import { TessorBody } from '../text/tessorText'
import { Label } from '../text/textFamily'

interface Props {
  label: string
  description: string
  descriptionId: string
  isButton?: boolean
  /** For the label. */
  style: TextStyle
  /** For a label that isn't inside of something to press. */
  onPress?: () => void
}

/** The label of an option and its description. */
export const ChoiceTexts = ({ label, description, descriptionId, isButton, style, onPress }: Props) => (
  <View style={{ flex: 1 }}>
    {/* The large label of a tile grows less, so that "breastfeeding" fits a narrow phone. */}
    <Label style={style} onPress={onPress} {...(isButton && { maxFontSizeMultiplier: 1.7 })}>
      {label}
    </Label>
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
