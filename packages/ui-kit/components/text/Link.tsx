import { type ComponentProps } from 'react'
import { tID } from '../../core/tID'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText } from './Text'

/** A text to press, which leads somewhere. */
export const Link = ({ text, testID, ...rest }: ComponentProps<typeof BodyText>) => (
  <BodyText
    {...rest}
    text={text}
    weight="bold"
    color="blueBase"
    textDecorationLine="underline"
    accessibilityRole="link"
    accessibilityLabel={useZeltoIntl().formatMessageAccessibility(text)}
    testID={tID(testID)}
  />
)
