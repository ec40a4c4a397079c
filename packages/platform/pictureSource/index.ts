import { type ImageSourcePropType } from 'react-native'

/** Returns a source that an image can load. Phones can load any source, also one with request headers. */
export const useLoadableSource = (source: ImageSourcePropType | undefined) => source
