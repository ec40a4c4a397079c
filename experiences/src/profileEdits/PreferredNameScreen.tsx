/*
 * Edits the preferred name as a single line, with the state and button of `TextEditor`.
 */
import { messages } from '@zelto/translations/messages'
import { type EditorProps } from './InputScreen'
import { TextEditor } from './TextEditor'

export const PreferredNameScreen = (props: EditorProps) => (
  <TextEditor
    {...props}
    title={messages.patientProfilePreferredName}
    placeholderMessage={messages.patientProfileNamePlaceholder}
  />
)
