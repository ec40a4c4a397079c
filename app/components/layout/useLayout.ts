import { useCallback, useState } from 'react'
import { type LayoutChangeEvent, type LayoutRectangle } from 'react-native'

/** Where a view stands, once it has told the handler, which is the same for as long as the component lives. */
export const useLayout = () => {
  const [layout, setLayout] = useState<LayoutRectangle>()
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout), [])
  return [layout, onLayout] as const
}
