import { incomingLinks } from '@zelto/platform/incomingLinks'
import { onShellEvent } from '@zelto/platform/navigation'
import { hostFromUrl, parseTokenFromPath } from '@zelto/utils/urls'
import { headers } from '../api/headers'
import {
  navigateToAccountConfirmation,
  navigateToForgotPassword,
  navigateToLeadCapture,
  navigateToResetPassword,
  navigateToTopLoggedOutStack,
} from '../navigation/loggedOutStack'
import { NavigationRouter } from '../navigation/router'
import { LOGIN_SCREEN_ID } from '../navigation/screenIds'
import { websitePathOf } from '../navigation/websitePath'
import { setPendingLink } from './pendingLink'

/** Links to the screens for people who can't log in, or have no account yet. */
const accountLinks: [pattern: RegExp, openScreen: (url: string) => Promise<string>][] = [
  [/user\/reset/, url => navigateToResetPassword({ token: parseTokenFromPath(url) })],
  [/account\/confirm/, url => navigateToAccountConfirmation({ token: parseTokenFromPath(url) })],
  [/user\/forgot|forgot-password/, () => navigateToForgotPassword()],
  [/apply\/get-started/, () => navigateToLeadCapture()],
]

/** Links in marketing e-mails lead to a service that counts the clicks. It redirects to the real address. */
const isClickLink = (url: string) => hostFromUrl(url)?.startsWith('ablink')

/**
 * Returns what a click link leads to: the path of one of our own pages, or the address of any other website. If the service can't
 * be reached, that is the click link itself. The browser then opens it, and tells the person what is wrong.
 */
const resolveClickLink = async (url: string) => {
  // The request has no access token, because the service belongs to another company.
  const response = await fetch(url, { headers: headers(), credentials: 'include' }).catch(() => undefined)
  if (!response) return url
  // The response doesn't say where the service has redirected to, so the link does nothing.
  if (!response.url) return undefined
  const target = new URL(response.url)
  const path = websitePathOf(target)
  return path === undefined ? target.href : (target.searchParams.get('next') ?? path)
}

const openAccountLink = async (url: string, openScreen: (url: string) => Promise<string>) => {
  await navigateToTopLoggedOutStack()
  await openScreen(url)
  // In a browser, a reload of the page opens the link again. That must no longer happen once the person is back at Login.
  const unsubscribe = onShellEvent(
    'appeared',
    () => {
      unsubscribe()
      incomingLinks.forgetInitialLink()
    },
    LOGIN_SCREEN_ID,
  )
}

/** Opens a link from outside the app, such as one in an e-mail. */
export const handleOpenURL = async ({ url, isLoggedIn }: { url: string; isLoggedIn: boolean }) => {
  const openAccountScreen = accountLinks.find(([pattern]) => pattern.test(url))?.[1]
  if (openAccountScreen) {
    // Ignored during a session: the screens are in the same stack as Login, which is only there while nobody is logged in.
    if (!isLoggedIn) await openAccountLink(url, openAccountScreen)
    return
  }

  // All other links open after the login, once Today is there. So do click links, since it isn't known yet what they lead to.
  if (!isLoggedIn || NavigationRouter.isLoading) {
    setPendingLink(url)
    return
  }

  const target = isClickLink(url) ? await resolveClickLink(url) : url
  if (target !== undefined) NavigationRouter.navigateTo({ id: target }, { isFromOutside: true })
}
