import { outsideUrl } from '@zelto/platform/configuration/outsideUrl'

/** Has the pictures that belong to the app, but aren't in it. */
export const IMAGE_HOST = outsideUrl ?? 'https://images.zelto.example'
