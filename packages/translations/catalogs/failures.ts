import { catalog } from '../catalog'

// What can go wrong anywhere. Shown in English in both languages.
export const failures = catalog({
  oopsError: ['Oops, there was an error.', ''],
  contactIfProblemPersists: ['Please contact us if this problem persists.', ''],

  badRequestTitle: ['Bad Request', ''],
  serverErrorTitle: ["Something's wrong here...", ''],
  requestNotHandled: [
    "We couldn't handle your request. If this problem persists, please contact support or try upgrading your app to the latest version.",
    '',
  ],

  linkNotOpenedTitle: ['Oops', ''],
  linkNotOpened: [
    'There was a problem opening that link. The Zelto app team has been alerted. You can try opening it in your web browser.',
    '',
  ],
  openInWebBrowser: ['Open in web browser', ''],
  webpageNotOpenedTitle: ['Could not open webpage', ''],
  webpageNotOpened: [
    'We could not open that webpage. Please try going directly to our website at {website}',
    '',
  ],
})
