import { ErrorText } from '@zelto/components/text/textFamily'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useEffect, useId } from 'react'

/**
 * Tells why a request has failed. Screen readers announce the text, and the page scrolls to it, since it may be far below.
 */
export const RequestError = ({ error }: { error: MessageDescriptor }) => {
  const id = useId()
  useEffect(() => scrollIntoView(id), [id])
  return <ErrorText accessibilityRole="alert" nativeID={id} message={error} />
}
