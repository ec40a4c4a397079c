import { isNumberedList, renderNumberedList } from '@zelto/components/content/renderNumberedList'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { type ComponentType } from 'react'
import { type TextProps } from 'react-native'

interface Props {
  text: string
  Text?: ComponentType<TextProps>
}

/** A text that the programme wrote. "1)" and so on begin the rows of a list. */
export const ProgrammeText = ({ text, Text = BodySpaced }: Props) =>
  isNumberedList(text) ? renderNumberedList(text, Text) : <Text>{text}</Text>
