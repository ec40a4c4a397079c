/*
 * Shows a string or children in italics inside a view. The theme sets the look of the text,
 * `style` reaches only the box and `textStyle` only the text.
 */
import { type ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { styled } from '../styled'
import { Base } from './textFamily'

const BlockBase = styled(Base)(({ theme }) => ({
  color: theme.blocktextBaseTextFontColor,
  fontSize: theme.blocktextBaseTextFontSize,
  fontStyle: 'italic',
  lineHeight: `${theme.blocktextBaseTextLineHeight}px`,
}))

interface Props {
  /** Shown when there are no children. */
  text?: string
  /**
   * Both sizes stand before `style` in the array, so a size given there wins.
   */
  width?: number
  height?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  children?: ReactNode
}

/** Italic text in a box of a fixed size. */
export const BlockText = ({ text, width, height, style, textStyle, children }: Props) => (
  <View style={[{ width, height }, style]}>
    <BlockBase style={textStyle}>{children ?? text}</BlockBase>
  </View>
)
