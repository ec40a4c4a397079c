import { updateProps } from '@zelto/platform/navigation'
import { addLogoutCleanup } from '../api/logoutCleanups'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'

/** Whether the pending link is only for the person whose session has ended last, and not for whoever logs in next. */
let isOnlyForPreviousPerson = false

/**
 * Stores a link that can't be opened yet as a property of the Today screen. Once somebody is logged in, its `DeepLinkController`
 * opens the link. Undefined drops the pending link.
 */
export const setPendingLink = (link: string | undefined) => {
  isOnlyForPreviousPerson = false
  updateProps(TODAY_SCREEN_ID, { forwardedUri: link })
}

// A link that was pressed while nobody was logged in is for whoever logs in next. It can still be pending when their session
// ends, because applicants don't have the Today screen that would open it. What then happens to the link depends on the event:
//
// | event                                   | the pending link                                                         |
// | --------------------------------------- | ------------------------------------------------------------------------ |
// | the session has ended by itself         | stays, but only for the same person                                      |
// | the person has logged out               | is dropped                                                               |
// | somebody else than before has logged in | is dropped if it was only for the person before, and otherwise is theirs |
addLogoutCleanup(async ({ reason }) => {
  if (reason === 'end') isOnlyForPreviousPerson = true
  else if (reason === 'logout' || isOnlyForPreviousPerson) setPendingLink(undefined)
})
