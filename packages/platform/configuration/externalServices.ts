import { nativeConfiguration } from '.'

/**
 * The local server that stands in for all external services, such as the help centre. Only builds for the local back
 * end have it. All others call the services themselves, and get undefined.
 */
export const mockServicesUrl =
  nativeConfiguration.OUTSIDE_URL ??
  process.env.EXPO_PUBLIC_OUTSIDE_URL ??
  (nativeConfiguration.URL_ENVIRONMENT === 'LOCALHOST' ? 'http://127.0.0.1:3012' : undefined)

/** The address of an external web page, or of its copy on the local server. */
export const externalPage = (address: string) =>
  mockServicesUrl ? `${mockServicesUrl}/sites/${address.replace('https://', '')}` : address
