/** The documents that are downloaded during a session are kept under this name. */
export const FILE_TRANSFER_SESSION_ID = 'ZELTO'

/** The path of a content page, followed by its id. */
export const CONTENT_PATH = '/discover/content/'

/** The ends of the version numbers of test builds. */
export const ANDROID_APP_SUFFIXES = /-(debug|stage)/

/** Milliseconds from giving up a connection to the meter until the meter's status is idle again. */
export const ABANDON_METER_TIMEOUT = 1000

/** Milliseconds for which the button that syncs the meter shows each phase of a sync, or longer. */
export const SYNCBUTTON_STATUS_DELAY = 2000
