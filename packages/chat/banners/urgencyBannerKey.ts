/** Where the device keeps when a person has last dismissed the banner. */
export const URGENCY_BANNER_KEY = 'chat-urgency-banner-dismissed-date'
