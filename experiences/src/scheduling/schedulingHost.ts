/** The host of the outside scheduling service, on whose pages applicants book their calls. */
export const SCHEDULING_HOST = 'calendly.example'
