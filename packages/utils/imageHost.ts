import { outsideUrl } from '@zelto/platform/configuration/outsideUrl'

/** The server with the app's larger pictures, which aren't part of its bundle. */
export const IMAGE_HOST = outsideUrl ?? 'https://images.zelto.example'
