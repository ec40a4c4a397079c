/*
 * Shows a text element with the size and weight that the bot names, translated by two tables into
 * values of the app.
 */
import { AppText } from '@zelto/theme/AppText'
import { FontSize } from '@zelto/theme/fonts'
import { lookupTable } from '@zelto/theme/lookupTable'
import { type StructuredChatElement } from '@zelto/wire/structuredChat'
import { type StyleProp, type TextStyle } from 'react-native'

const SIZES = lookupTable<Partial<Record<string, number>>>({
  small: FontSize[3],
  default: FontSize[4],
  medium: FontSize[6],
  large: FontSize[7],
  extraLarge: FontSize[9],
})

/**
 * An unknown weight gives undefined here, and then no fontWeight is set at all.
 */
const WEIGHTS = lookupTable<Partial<Record<string, TextStyle['fontWeight']>>>({
  default: 'normal',
  lighter: '200',
  bolder: '600',
})

interface Props {
  element: StructuredChatElement
  style?: StyleProp<TextStyle>
}

/** A text within a card of the bot. An unknown size or weight counts as the default one. */
export const TextBlock = ({ element, style }: Props) => {
  const { text, size = '', weight = '', horizontalAlignment } = element
  // The line height below follows from this: a font size of 20 would give 26.
  const fontSize = SIZES[size] ?? FontSize[4]
  // The style from outside stands last, so it wins over the size and weight set here.
  return (
    <AppText
      color="calciumBlue700"
      alignment={horizontalAlignment}
      style={[
        { fontSize, lineHeight: 1.3 * fontSize },
        WEIGHTS[weight] !== undefined && { fontWeight: WEIGHTS[weight] },
        style,
      ]}
    >
      {text}
    </AppText>
  )
}
