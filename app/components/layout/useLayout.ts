import { useCallback, useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle } from 'react-native'

/** The layout of a view, undefined until it has been measured, and the `onLayout` handler for that view. */
export const useLayout = () => {
  const [layout, setLayout] = useState<LayoutRectangle>()
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout), [])
  return [layout, onLayout] as const
}
