import { isNumberedList, renderNumberedList } from '@zelto/components/content/NumberedList'
import { AppText } from '@zelto/theme/AppText'

/** A text that the programme wrote. "1)" and so on begin the rows of a list. */
export const ProgrammeText = ({ text }: { text: string }) =>
  isNumberedList(text) ? renderNumberedList(text) : <AppText>{text}</AppText>
