import { type TextProps } from 'react-native'
import { platformName } from '../name'

type Press = NonNullable<TextProps['onPress']>

/** What makes a text a link. */
export const textPress = (onPress: Press): TextProps => {
  const link: TextProps = { accessibilityRole: 'link', onPress }
  if (platformName !== 'web') return link
  // Browsers let the keyboard press only links with an address.
  const onKeyDown = (event: Parameters<Press>[0] & { key: string }) => {
    if (event.key !== 'Enter') return
    event.stopPropagation()
    onPress(event)
  }
  return { ...link, onKeyDown } as TextProps
}
