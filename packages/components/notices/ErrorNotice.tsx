import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type ComponentProps, useEffect, useId } from 'react'
import { View } from 'react-native'
import { Callout } from './Callout'

/** A `Callout` for an error. In a browser, the page scrolls to it when it appears: in a long form it may be out of sight. */
export const ErrorNotice = (props: Omit<ComponentProps<typeof Callout>, 'intent'>) => {
  const id = useId()
  useEffect(() => scrollIntoView(id), [id])
  return (
    <View nativeID={id}>
      <Callout intent="danger" {...props} />
    </View>
  )
}
