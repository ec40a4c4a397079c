/*
 * Wraps a danger callout in a view with an id of its own and scrolls to that view.
 */
import { Callout } from '@zelto/components/notices/Callout'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useEffect, useId } from 'react'
import { View } from 'react-native'

interface Props {
  title?: MessageDescriptor
  error: MessageDescriptor
}

/** What has gone wrong. It comes into view by itself. */
export const ErrorNotice = ({ title, error }: Props) => {
  // The id stays the same while the notice is mounted, so a new error in a mounted notice doesn't
  // scroll again.
  const id = useId()
  useEffect(() => scrollIntoView(id), [id])
  return (
    <View nativeID={id}>
      <Callout intent="danger" title={title} description={error} />
    </View>
  )
}
