import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** Has the pictures that belong to the app, but aren't in it. */
export const IMAGE_HOST = mockServicesUrl ?? 'https://images.zelto.example'
