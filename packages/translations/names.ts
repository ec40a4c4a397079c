// Names, addresses and phone numbers that occur in texts. A build for another programme changes them here.

export const SUPPORT_EMAIL = 'support@zelto.example'
/** The sender of order confirmations. */
export const ORDERS_EMAIL = 'orders@zelto.example'
/** Without "https://", as people type it. */
export const PATIENT_WEBSITE_HOST = 'my.zelto.example'
export const LIVE_CALL_PHONE = '1-800-555-0100'

export const GOVERNMENT_PAYER = 'Pellar Benefits Program'
/** The payer's name for the treatment. Applicants ask their doctor for a referral under this name. */
export const PAYER_LISTING = 'Remote Diabetes Care'
export const PAYER_FACILITY_LOCATOR = 'www.pellar.example/locations'

/** The employer whose pharmacy benefit provides glucose meters. */
export const METER_EMPLOYER = 'Example Stores'
export const PHARMACY_CHAIN = 'Example Drugs'
/** The pharmacy chain together with its benefit manager. */
export const PHARMACY_BENEFIT = 'Example Drugs/Example Rx'
export const METER_REGISTRATION_PHONE = '1-800-555-0101'
export const METER_BENEFIT_ADDRESS = 'www.meter-benefit.example'
