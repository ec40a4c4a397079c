import { MAX_HEADING_SCALE } from '@zelto/platform/headings/HeadingText'
import { type TextStyle, View } from 'react-native'
import { breakAtSlash } from '../text/breakAtSlash'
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
    {/* The label of a tile is as large as a heading. */}
    <Label style={style} onPress={onPress} {...(isButton && { maxFontSizeMultiplier: MAX_HEADING_SCALE })}>
      {breakAtSlash(label)}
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
        {breakAtSlash(description)}
      </TessorBody>
    )}
  </View>
)
