import { CONTENT_PATH } from '../constants'
import { navigateToContentPageModal } from './modals'
import { navigateTo } from './router'

/** Opens what a habit or an action links to: a content page by its id, anything else as the router finds it. */
export const navigateToLink = (link: string): void => {
  if (link.startsWith(CONTENT_PATH))
    void navigateToContentPageModal({ contentId: link.slice(CONTENT_PATH.length) })
  else navigateTo({ id: link })
}
