/** The storage key for the time at which the person last dismissed the banner. The app's own banner uses it, too. */
export const URGENCY_BANNER_KEY = 'chat-urgency-banner-dismissed-date'
