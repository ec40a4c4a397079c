import { nativeConfiguration } from '.'

/**
 * Where one local server plays all services outside the programme, such as the help centre. Only builds for the local
 * back end have it; all others call the services themselves.
 */
export const outsideUrl =
  nativeConfiguration.OUTSIDE_URL ??
  process.env.EXPO_PUBLIC_OUTSIDE_URL ??
  (nativeConfiguration.URL_ENVIRONMENT === 'LOCALHOST' ? 'http://127.0.0.1:3012' : undefined)

/** The address of a page that the app only opens. The local server has one page for each. */
export const outsidePage = (address: string) =>
  outsideUrl ? `${outsideUrl}/sites/${address.replace('https://', '')}` : address
