import { textPress } from '@zelto/platform/textPress'
import { type ComponentProps } from 'react'
import { tID } from '../../core/tID'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText } from './Text'

/** A text that is pressed to go somewhere. */
export const Link = ({ text, onPress, testID, ...rest }: ComponentProps<typeof BodyText>) => (
  <BodyText
    {...rest}
    {...(onPress && textPress(onPress))}
    text={text}
    weight="bold"
    color="blueBase"
    textDecorationLine="underline"
    accessibilityRole="link"
    accessibilityLabel={useZeltoIntl().formatMessageAccessibility(text)}
    testID={tID(testID)}
  />
)
