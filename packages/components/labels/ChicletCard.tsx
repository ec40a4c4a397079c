/*
 * Wraps a `TessorBody` in a border, with padding derived from the font size so that the frame
 * grows with the text.
 */
import { type ComponentProps } from 'react'
import { useTheme } from '../styled'
import { getBodyFontSize, TessorBody } from '../text/tessorText'

/** A short text in a frame. */
export const ChicletCard = ({ style, ...rest }: ComponentProps<typeof TessorBody>) => {
  const theme = useTheme()
  // Must be the same size as the `size` prop below, which stands after `rest` so that callers
  // can't change it. With a font size of 12 and a border of 1, the vertical padding is 5.
  const fontSize = getBodyFontSize('xsmall', theme)
  const borderWidth = theme.chicletCardBorderWidth
  return (
    <TessorBody
      {...rest}
      size="xsmall"
      style={[
        {
          alignSelf: 'flex-start',
          textAlign: 'center',
          backgroundColor: theme.chicletCardBackgroundColor,
          borderStyle: theme.chicletCardBorderStyle as 'solid',
          borderWidth,
          borderColor: theme.chicletCardBorderColor,
          borderRadius: theme.chicletCardBorderRadius,
          // Twice as high as its text.
          paddingVertical: fontSize / 2 - borderWidth,
          paddingHorizontal: fontSize,
        },
        style,
      ]}
    />
  )
}
