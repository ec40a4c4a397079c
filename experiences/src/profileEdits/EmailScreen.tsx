/*
 * Shows the email address without a way to edit it here.
 */
import { messages } from '@zelto/translations/messages'
import { ReadOnlyField, type ReadOnlyProps } from './ReadOnlyField'

export const EmailScreen = (props: ReadOnlyProps) => (
  <ReadOnlyField {...props} tip={messages.patientProfileEmailContactSupport} />
)
