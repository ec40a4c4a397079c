import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** The server with the app's larger pictures, which aren't part of its bundle. */
export const IMAGE_HOST = mockServicesUrl ?? 'https://images.zelto.example'
