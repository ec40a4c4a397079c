import { ErrorText } from '@zelto/components/text/textFamily'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useEffect, useId } from 'react'

/** Why a request has failed. It is announced, and comes into view by itself: on a phone it may stand far below. */
export const RequestError = ({ error }: { error: MessageDescriptor }) => {
  const id = useId()
  useEffect(() => scrollIntoView(id), [id])
  return <ErrorText accessibilityRole="alert" nativeID={id} message={error} />
}
