import { useWindowDimensions } from 'react-native'

/** For `numberOfLines`: so many lines at the normal font size, and more with a larger one, so that the same words fit. */
export const useLineLimit = (lines: number) => Math.ceil(lines * useWindowDimensions().fontScale)
