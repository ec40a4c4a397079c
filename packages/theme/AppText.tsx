import { createTextElement } from '@zelto/platform/headings/HeadingText'
import { textPress } from '@zelto/platform/textPress'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useEnglishMark } from '@zelto/utils/useEnglishMark'
import { FormattedMessage } from 'react-intl'
import { StyleSheet, type TextProps, type TextStyle } from 'react-native'
import { type ColorName, Colors } from './colors'
import { FontSize, type FontSizeStep, FontWeight } from './fonts'
import { Theme } from './theme'

const styles = StyleSheet.create({
  base: {
    ...FontWeight.medium,
    fontSize: FontSize[6],
    color: Colors.carbonGray900,
    backgroundColor: Colors.transparent,
  },
  bold: FontWeight.semibold,
})

/** What each `type` changes in the base style. */
const typeStyles = StyleSheet.create({
  /** The base style, as without a `type`. */
  baseTextStyle: {},
  h1: { ...FontWeight.semibold, fontSize: FontSize[9], color: Colors.calciumBlue900 },
  h2: { ...FontWeight.semibold, fontSize: FontSize[7], color: Colors.calciumBlue900 },
  h3: { ...FontWeight.semibold, fontSize: FontSize[6], color: Colors.calciumBlue900 },
  link: { color: Theme.linkColor },
  explanatory: { fontSize: FontSize[4], color: Colors.carbonGray700 },
})

const headingTypes = ['h1', 'h2', 'h3']

interface Props extends TextProps {
  type?: keyof typeof typeStyles
  bold?: boolean
  color?: ColorName
  alignment?: TextStyle['textAlign']
  size?: FontSizeStep
  /** Shown in the person's language, in front of the children. */
  message?: MessageDescriptor
}

/**
 * A text in the app's own theme. The properties for single styles, such as `color`, override those of the `type`, and `style`
 * overrides them all.
 */
export const AppText = ({
  type,
  bold,
  color,
  alignment,
  size,
  style,
  message,
  onPress,
  children,
  ...rest
}: Props) =>
  createTextElement({
    accessibilityRole: type && headingTypes.includes(type) ? 'header' : undefined,
    minimumFontScale: 0.9,
    maxFontSizeMultiplier: 1.4,
    ...(onPress && textPress(onPress)),
    ...useEnglishMark(message, children),
    ...rest,
    style: [
      styles.base,
      type && typeStyles[type],
      size !== undefined && { fontSize: FontSize[size] },
      bold && styles.bold,
      alignment && { textAlign: alignment },
      color && { color: Colors[color] },
      style,
    ],
    children: message ? (
      <>
        <FormattedMessage {...message} />
        {children}
      </>
    ) : (
      children
    ),
  })
