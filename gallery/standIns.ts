import type { NativeConfiguration } from '@zelto/platform/configuration'

// The gallery itself stands in for the services outside the programme: what they would serve is in `public/sites`.
const page = globalThis as { nativeConfiguration?: Partial<NativeConfiguration> }
page.nativeConfiguration = { OUTSIDE_URL: location.origin, ...page.nativeConfiguration }
