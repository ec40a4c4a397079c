import { type ReactNode, useState } from 'react'
import { View } from 'react-native'

interface Props<Value> {
  start: Value
  children: (value: Value, setValue: (value: Value) => void) => ReactNode
}

/** Keeps the value of a sample, as a screen would. */
export const Kept = <Value,>({ start, children }: Props<Value>) => {
  const [value, setValue] = useState(start)
  return <View style={{ width: '100%' }}>{children(value, setValue)}</View>
}
