/** The name and the id of the screen on which the host shows the help centre, a website of Zendesk. */
export const ZENDESK_SCREEN_NAME = 'ZendeskScreen'
export const ZENDESK_SCREEN_ID = '/zendesk'
