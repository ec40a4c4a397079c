import { type TextProps } from 'react-native'
import { platformName } from '../name'

type Press = NonNullable<TextProps['onPress']>

/** Returns the props that turn a text into a link. */
export const textPress = (onPress: Press): TextProps => {
  const link: TextProps = { accessibilityRole: 'link', onPress }
  if (platformName === 'ios') return link
  // For people who use the phone by a switch: that only presses what has an action. Links within a text have one without this.
  if (platformName === 'android')
    return {
      ...link,
      accessibilityActions: [{ name: 'activate' }],
      onAccessibilityAction: event => onPress(event as never),
    }
  // In a browser, Enter only works on links with an `href`, which these don't have.
  const onKeyDown = (event: Parameters<Press>[0] & { key: string }) => {
    if (event.key !== 'Enter') return
    event.stopPropagation()
    // Otherwise the key would also press what has the focus next, such as a button of a dialog.
    event.preventDefault()
    onPress(event)
  }
  return { ...link, onKeyDown } as TextProps
}
