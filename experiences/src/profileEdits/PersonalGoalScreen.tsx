/*
 * Edits the personal goal as a paragraph, in a field of three lines that `TextEditor` manages.
 */
import { messages } from '@zelto/translations/messages'
import { type EditorProps } from './InputScreen'
import { TextEditor } from './TextEditor'

export const PersonalGoalScreen = (props: EditorProps) => (
  <TextEditor
    {...props}
    multiline
    numberOfLines={3}
    title={messages.patientProfileGoal}
    placeholderMessage={messages.patientProfileGoalPlaceholder}
  />
)
