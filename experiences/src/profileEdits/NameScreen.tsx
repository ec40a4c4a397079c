/*
 * Shows the name without a way to edit it here.
 */
import { messages } from '@zelto/translations/messages'
import { ReadOnlyField, type ReadOnlyProps } from './ReadOnlyField'

export const NameScreen = (props: ReadOnlyProps) => (
  <ReadOnlyField {...props} tip={messages.patientProfileNameContactSupport} />
)
