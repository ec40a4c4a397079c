import { type PageDirection } from '../../../store/creators/chat'
import { type RootState } from '../../../store/rootReducer'

/** Leads to the messages before or after those that are loaded, if there are any. */
export const selectPageLink = ({ chat }: RootState, direction: PageDirection) =>
  direction === 'previous' ? chat.previousLink : chat.nextLink
