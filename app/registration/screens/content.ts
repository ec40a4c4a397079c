/*
 * Maps the content page, a modal, to its name under the logged-in wrapper.
 */
import * as names from '../../navigation/screenIds'
import ContentPageModal from '../../screens/content/ContentPageModal'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

export const contentScreens = {
  [names.CONTENT_PAGE_NAME]: within(FullWidthLoggedInScreen, ContentPageModal),
}
