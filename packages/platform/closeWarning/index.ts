/**
 * Does nothing on phones, where the app keeps what was typed. In browsers, it warns people before they close the page.
 */
export const warnBeforeClose = (_isNeeded?: () => boolean) => () => {}
