/** In this order, because Edge also calls itself Chrome. Safari calls its version "Version". */
const BROWSERS = [/Edg\/[\d.]+/, /Firefox\/[\d.]+/, /Chrome\/[\d.]+/, /Version\/[\d.]+/]

/** Finds the name and the version of the browser in its user agent, such as "Firefox/140.0". Empty if it is unknown. */
export const getBrowserVersion = (userAgent: string) =>
  BROWSERS.map(browser => browser.exec(userAgent)?.[0]).find(Boolean) ?? ''
