import { useWindowDimensions } from 'react-native'

/** Small phones are 568 to 667 high. Phones that lie on their side are lower than that. */
const LOW_WINDOW = 700

/** The limit for pages that only announce something: they have enough room on all phones but the smallest. */
export const LOW_FOR_ANNOUNCEMENT = 600

/** The limit for the chat, where the messages would have no room left: phones on their side, and browsers at 400 %. */
export const LOW_FOR_CHAT = 400

/** Whether the window is so low that spaces have to shrink, or a page's main button or instructions would be out of view. */
export const useIsLowWindow = (limit = LOW_WINDOW) => useWindowDimensions().height < limit
