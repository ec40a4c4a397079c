import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { useWindowDimensions } from 'react-native'

/**
 * Whether the window is too narrow to show a whole table. With larger letters a table needs more room, so they count as well.
 */
export const useIsNarrow = () => {
  const window = useWindowDimensions()
  const width = window.width / window.fontScale
  return isWindowSm(width) || isWindowMd(width)
}
