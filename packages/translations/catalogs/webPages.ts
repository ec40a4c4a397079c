import { catalog } from '../catalog'

/** The frames around web pages that the app shows. */
export const webPages = catalog({
  webPage: ['Web page', 'Página web'],
  resourceCenterMenu: ['Menu of the Resource Center', 'Menú del Centro de recursos'],
  webPageNotLoaded: ["We couldn't load this page :(", ''],
  goToWebPage: ['Go to this page on the Zelto website >', ''],
  pdfPermissionNeeded: ['Permissions Needed', ''],
  pdfPermissionReason: ['The Zelto app requires access to file storage to download PDF files.', ''],
  pdfNotLoaded: ["Sorry, we're unable to download that PDF at this time.", ''],
})
