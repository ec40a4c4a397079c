import { useWindowDimensions } from 'react-native'

/** The least width of a window with icons, for letters of normal size. With less, long words beside them would break. */
const LEAST_WIDTH_FOR_ICONS = 190

/** Whether there is room for an icon beside a text. There is none on a narrow phone with the largest letters. */
export const useHasRoomForIcons = () => {
  const { width, fontScale } = useWindowDimensions()
  return width / fontScale >= LEAST_WIDTH_FOR_ICONS
}
