// Addresses that only the pages of the web portals need. A build for another programme changes them here.

/** Begins the names of the code systems in insurance records, which are compared as a whole. */
export const FHIR_DEFINITIONS_ORIGIN = 'https://fhir.zelto.example'

/** Where staff keep the deployments. It begins the name of an identifier, too. */
export const CRM_ORIGIN = 'https://zelto.crm.example'

/** Leads a phone to its store. */
export const APP_DOWNLOAD_URL = 'https://get.zelto.example/app'

/** The same, for the QR picture. The shorter it is, the larger are its squares. */
export const QR_DOWNLOAD_URL = 'https://get.zelto.example/qr/start'

export const APP_STORE_URL = 'https://apps.example.com/ios/zelto'
export const GOOGLE_PLAY_URL = 'https://apps.example.com/android/zelto'

// Pictures that the website of the enrollment portal has.
export const DOWNLOAD_ILLUSTRATION_URL = '/images/download-illustration.png'
export const DOWNLOAD_HERO_URL = '/images/download-hero.png'

/** Names the kinds of places in the network of the laboratories. */
export const LAB_FACILITY_TYPES = `${FHIR_DEFINITIONS_ORIGIN}/lab-network/facility-types`

/** The page of the staff's wiki that explains the traits of patients. */
export const TRAITS_WIKI_PAGE_ID = 'patient-traits'
