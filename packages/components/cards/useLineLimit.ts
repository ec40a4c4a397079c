import { useWindowDimensions } from 'react-native'

/** The most lines that a text may take. Larger texts get more, so that the same words fit. */
export const useLineLimit = (lines: number) => Math.ceil(lines * useWindowDimensions().fontScale)
