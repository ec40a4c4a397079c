/** The documents that are downloaded during a session are kept under this name. */
export const FILE_TRANSFER_SESSION_ID = 'ZELTO'

/** What test builds have at the end of their version. */
export const ANDROID_APP_SUFFIXES = /-(debug|stage)/

/** How long after connecting was given up the work with the meter counts as ended. */
export const ABANDON_METER_TIMEOUT = 1000
