import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { useWindowDimensions } from 'react-native'

/** Whether the window is too narrow to show a whole table. Larger letters make a table wider, and so the window narrower. */
export const useIsNarrow = () => {
  const window = useWindowDimensions()
  const width = window.width / window.fontScale
  return isWindowSm(width) || isWindowMd(width)
}
