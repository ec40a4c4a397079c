import { catalog } from '../catalog'

/** The frames around web pages that the app shows. */
export const webPages = catalog({
  webPageNotLoaded: ["We couldn't load this page :(", ''],
  goToWebPage: ['Go to this page on the Zelto website >', ''],
})
