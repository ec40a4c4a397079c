/*
 * Draws the label of an input with a default colour and font, which callers can replace: the
 * colour by a prop, the font by `style`, which comes last.
 */
import { AppText } from '@zelto/theme/AppText'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { type ComponentProps } from 'react'

/** Shows its children only when there is no message. */
const InputLabel = ({ message, style, children, ...rest }: ComponentProps<typeof AppText>) => (
  <AppText
    color="calciumBlue900"
    {...rest}
    message={message}
    style={[{ flex: 1, fontSize: Sizes.INPUT_LABEL_FONTSIZE, ...FontWeight.medium }, style]}
  >
    {message ? undefined : children}
  </AppText>
)

export default InputLabel
