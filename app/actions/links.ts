import { incomingLinks } from '@zelto/platform/incomingLinks'
import { onShellEvent, updateProps } from '@zelto/platform/navigation'
import { hostFromUrl, parseTokenFromPath } from '@zelto/utils/urls'
import { headers } from '../api/headers'
import { addLogoutCleanup } from '../api/logoutCleanups'
import {
  navigateToAccountConfirmation,
  navigateToForgotPassword,
  navigateToLeadCapture,
  navigateToResetPassword,
  navigateToTopLoggedOutStack,
} from '../navigation/loggedOutStack'
import { NavigationRouter } from '../navigation/router'
import { LOGIN_SCREEN_ID, TODAY_SCREEN_ID } from '../navigation/screenIds'
import { websitePathOf } from '../navigation/websitePath'

/** Links for people who can't log in, or have no account yet. */
const accountLinks: [link: RegExp, open: (url: string) => Promise<string>][] = [
  [/user\/reset/, url => navigateToResetPassword({ token: parseTokenFromPath(url) })],
  [/account\/confirm/, url => navigateToAccountConfirmation({ token: parseTokenFromPath(url) })],
  [/user\/forgot|forgot-password/, () => navigateToForgotPassword()],
  [/apply\/get-started/, () => navigateToLeadCapture()],
]

/** Links in marketing e-mails lead to a service that counts the clicks, which redirects to the real address. */
const isClickLink = (url: string) => hostFromUrl(url)?.startsWith('ablink')

const followClickLink = async (url: string) => {
  // Without the access token, since the service isn't ours.
  const response = await fetch(url, { headers: headers(), credentials: 'include' })
  if (!response.url) return undefined
  const target = new URL(response.url)
  const path = websitePathOf(target)
  return path === undefined ? target.href : (target.searchParams.get('next') ?? path)
}

/** The link that waits has been there in a session that has ended by itself. So it is only for the same person. */
let isOfLastPerson = false

const holdForToday = (link: string | undefined) => {
  isOfLastPerson = false
  updateProps(TODAY_SCREEN_ID, { forwardedUri: link })
}

// A link is for whoever logs in next. Applicants have no Today for patients, so it may still wait when they go.
addLogoutCleanup(async ({ reason }) => {
  if (reason === 'end') isOfLastPerson = true
  else if (reason === 'logout' || isOfLastPerson) holdForToday(undefined)
})

/** Opens what a link from outside the app leads to. */
export const handleOpenURL = async ({ url, isLoggedIn }: { url: string; isLoggedIn: boolean }) => {
  const openAccountScreen = accountLinks.find(([link]) => link.test(url))?.[1]
  if (openAccountScreen) {
    if (isLoggedIn) return
    await navigateToTopLoggedOutStack()
    await openAccountScreen(url)
    // Back at Login, nobody needs the link any more.
    const stop = onShellEvent(
      'appeared',
      () => {
        stop()
        incomingLinks.forgetInitialLink()
      },
      LOGIN_SCREEN_ID,
    )
  } else if (!isLoggedIn || NavigationRouter.isLoading) {
    // Today gets this property once a patient has logged in, and its DeepLinkController opens the link.
    holdForToday(url)
  } else {
    const id = isClickLink(url) ? await followClickLink(url) : url
    if (id !== undefined) NavigationRouter.navigateTo({ id }, { isFromOutside: true })
  }
}
