import { type ImageSourcePropType } from 'react-native'

/** What an image is loaded from. Phones send the request headers of a source themselves. */
export const useLoadableSource = (source: ImageSourcePropType | undefined) => source
