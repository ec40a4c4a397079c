import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type ComponentProps, useEffect, useId } from 'react'
import { View } from 'react-native'
import { Callout } from './Callout'

/** What has gone wrong. It comes into view by itself: whoever has sent a long form may be far above it. */
export const ErrorNotice = (props: Omit<ComponentProps<typeof Callout>, 'intent'>) => {
  const id = useId()
  useEffect(() => scrollIntoView(id), [id])
  return (
    <View nativeID={id}>
      <Callout intent="danger" {...props} />
    </View>
  )
}
