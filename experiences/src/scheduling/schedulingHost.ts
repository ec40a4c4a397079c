/** Of the scheduling service, which has a page for each kind of call. */
export const SCHEDULING_HOST = 'calendly.example'
