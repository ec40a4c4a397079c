import { Box } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { CaptionText } from '../text/Text'

/** The text of a tag, on one line. */
export const TagContent = ({ color, text }: { color: ColorToken; text: string }) => (
  <Box maxWidth={125}>
    <CaptionText color={color} text={text} numberOfLines={1} />
  </Box>
)
