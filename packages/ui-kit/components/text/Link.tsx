import { textPress } from '@zelto/platform/textPress'
import { type ComponentProps } from 'react'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText } from './Text'

/** An underlined text that leads somewhere when it is pressed. Its size and other properties are those of `BodyText`. */
export const Link = ({ text, onPress, ...rest }: ComponentProps<typeof BodyText>) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <BodyText
      {...rest}
      {...(onPress && textPress(onPress))}
      text={text}
      weight="bold"
      color="blueBase"
      textDecorationLine="underline"
      accessibilityRole="link"
      accessibilityLabel={formatMessageAccessibility(text)}
    />
  )
}
