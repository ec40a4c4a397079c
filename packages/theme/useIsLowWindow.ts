import { useWindowDimensions } from 'react-native'

/** The smallest iPhones are 568 high. Phones that lie on their side are lower than that. */
const LOW_WINDOW = 600

/** Whether the window is so low that spaces have to shrink, or a page's main button or instructions would be out of view. */
export const useIsLowWindow = () => useWindowDimensions().height < LOW_WINDOW
