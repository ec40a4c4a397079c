import { CONTENT_PATH } from '../constants'
import { navigateToContentPageModal } from './modals'
import { navigateTo } from './router'

/** Opens the link of a habit or an action. Links to content pages open as a modal, and all others through the router. */
export const navigateToLink = (link: string): void => {
  if (link.startsWith(CONTENT_PATH))
    void navigateToContentPageModal({ contentId: link.slice(CONTENT_PATH.length) })
  else navigateTo({ id: link })
}
