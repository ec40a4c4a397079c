import { isNumberedList, renderNumberedList } from '@zelto/components/content/renderNumberedList'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { type ComponentType } from 'react'
import { type TextProps } from 'react-native'

interface Props {
  text: string
  Text?: ComponentType<TextProps>
}

/** A text from the programme. Lines that begin with "1)", "2)" and so on are rendered as a list. */
export const ProgrammeText = ({ text, Text = BodySpaced }: Props) =>
  isNumberedList(text) ? renderNumberedList(text, Text) : <Text>{text}</Text>
