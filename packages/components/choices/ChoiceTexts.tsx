import { MAX_HEADING_SCALE } from '@zelto/platform/headings/HeadingText'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { breakAtSlash } from '../text/breakAtSlash'
import { TessorBody } from '../text/tessorText'
import { Label } from '../text/textFamily'

interface Props {
  label: string
  /** A smaller text below the label, unless it is empty. */
  description: string
  /** The id that the description gets, so that the option can refer to it. */
  descriptionId: string
  /** Set for an option that is drawn as a tile with a border, where the texts are larger. */
  isTile: boolean
  labelStyle: TextStyle
  /** Only needed if the texts aren't inside a pressable element. */
  onLabelPress?: () => void
}

/** The label and the description of a checkbox or a radio. */
export const ChoiceTexts = ({
  label,
  description,
  descriptionId,
  isTile,
  labelStyle,
  onLabelPress,
}: Props) => (
  <View style={{ flex: 1 }}>
    <Label
      // Labels of tiles are as large as headings. Like those, they grow less with the phone's font size, so that words fit.
      maxFontSizeMultiplier={isTile ? MAX_HEADING_SCALE : undefined}
      onPress={onLabelPress}
      style={labelStyle}
    >
      {breakAtSlash(label)}
    </Label>
    {description !== '' && (
      <TessorBody
        nativeID={descriptionId}
        color="subdued"
        size={isTile ? 'small' : 'xsmall'}
        weight={isTile ? 'regular' : 'light'}
        lineHeightMultiplier={1.5}
        style={[styles.description, !isTile && styles.narrow]}
      >
        {breakAtSlash(description)}
      </TessorBody>
    )}
  </View>
)

const styles = StyleSheet.create({
  description: { marginTop: 5 },
  // The small texts of plain options would be hard to read in long lines.
  narrow: { maxWidth: 200 },
})
