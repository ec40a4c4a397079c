import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { useWindowDimensions } from 'react-native'

/** Whether a window is too narrow for tables. Large texts leave less room in it. */
export const useIsNarrow = () => {
  const window = useWindowDimensions()
  const width = window.width / window.fontScale
  return isWindowSm(width) || isWindowMd(width)
}
