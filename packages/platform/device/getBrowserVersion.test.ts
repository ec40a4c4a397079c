/*
 * Checks one sample user agent per known browser, and one that matches no pattern.
 */
import { getBrowserVersion } from './getBrowserVersion'

const WEBKIT = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko)'

test.each([
  ['Edg/140.0.3485.54', `${WEBKIT} Chrome/140.0.0.0 Safari/537.36 Edg/140.0.3485.54`],
  ['Chrome/140.0.0.0', `${WEBKIT} Chrome/140.0.0.0 Safari/537.36`],
  ['Version/18.6', `${WEBKIT} Version/18.6 Safari/605.1.15`],
  ['Firefox/142.0', 'Mozilla/5.0 (X11; Linux x86_64; rv:142.0) Gecko/20100101 Firefox/142.0'],
  ['', 'Lynx'],
])('finds %s', (version, userAgent) => expect(getBrowserVersion(userAgent)).toBe(version))
