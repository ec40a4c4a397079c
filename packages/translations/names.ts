// Addresses, numbers and partners that texts name. A build for another programme changes them here.

export const SUPPORT_EMAIL = 'support@zelto.example'
/** Sends the confirmations of orders. */
export const ORDERS_EMAIL = 'orders@zelto.example'
/** Without its scheme: people type it. */
export const PATIENT_WEBSITE_HOST = 'my.zelto.example'
export const LIVE_CALL_PHONE = '1-800-555-0100'

export const GOVERNMENT_PAYER = 'Pellar Benefits Program'
/** Under this name the payer lists the treatment; people ask their doctor for it. */
export const PAYER_LISTING = 'Remote Diabetes Care'
export const PAYER_FACILITY_LOCATOR = 'www.pellar.example/locations'

/** The employer whose pharmacy benefit provides glucose meters. */
export const METER_EMPLOYER = 'Example Stores'
export const PHARMACY_CHAIN = 'Example Drugs'
/** The chain and its benefit manager. */
export const PHARMACY_BENEFIT = 'Example Drugs/Example Rx'
export const METER_REGISTRATION_PHONE = '1-800-555-0101'
export const METER_BENEFIT_ADDRESS = 'www.meter-benefit.example'
