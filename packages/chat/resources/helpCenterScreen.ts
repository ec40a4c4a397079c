/** The host's screen that shows the help centre. */
export const ZENDESK_SCREEN_NAME = 'ZendeskScreen'
export const ZENDESK_SCREEN_ID = '/zendesk'
