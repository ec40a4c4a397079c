import type { NativeConfiguration } from '@zelto/platform/configuration'
import { isPortal } from './isPortal'

// The gallery itself stands in for the services outside the programme: what they would serve is in `public/sites`. The
// portals' pages have the local back end for that.
const page = globalThis as { nativeConfiguration?: Partial<NativeConfiguration> }
if (!isPortal) page.nativeConfiguration = { OUTSIDE_URL: location.origin, ...page.nativeConfiguration }
