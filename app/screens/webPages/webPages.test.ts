/*
 * Checks the rules for the addresses of web pages by calling the functions directly, without
 * rendering a web view. Tables of addresses show what happens to a link on a page, and how a path
 * or an app link becomes an address of the website. Further tests cover when the session's token
 * is sent and how query parameters are set.
 */
import { communityAddress } from '../community/communityAddress'
import { decideLoad, type PageView } from './decideLoad'
import { resolvePage } from './resolvePage'
import { addMobileAppQueryParam, addRandomizerQueryParam, getWebViewSource } from './webViewSource'

const SITE = 'https://my.example.com'

/**
 * `elsewhere` lists path prefixes that the router claims. The community view passes '/', which
 * claims every path of the site, so its 'load' cases also prove that loading in place wins over
 * the router.
 */
const view = (keeps: PageView['mayLoadInPlace'], elsewhere: string[] = []): PageView => ({
  websiteURL: SITE,
  mayLoadInPlace: keeps,
  isHandledByRouter: address => elsewhere.some(path => address.startsWith(SITE + path)),
})
const views = {
  community: view(({ pathname }) => pathname.startsWith('/community'), ['/']),
  resources: view(({ pathname }) => pathname === '/resources/a', ['/care-plan', '/food-guide']),
  /** While its page is loading, as after a redirect. */
  loading: view(() => true),
}

// The lookalike addresses fail for different reasons: one has another scheme, one only begins with
// the site's text, and in the one with `@` the site's name is user information while the host is
// other.example.
test.each<[keyof typeof views, string, string]>([
  ['community', `${SITE}/community/#/post/1`, 'load'],
  ['community', `${SITE}/community-news`, 'load'],
  ['community', `${SITE}/resources/a`, 'router'],
  ['community', `${SITE.replace('https', 'http')}/community/`, 'router'],
  ['community', `${SITE}.other.example/community/`, 'router'],
  ['community', 'https://my.example.com@other.example/community/', 'router'],
  ['resources', `${SITE}/resources/a#part`, 'load'],
  ['resources', `${SITE}/resources/b?x=1`, 'new page'],
  ['resources', `${SITE}/care-plan`, 'router'],
  ['resources', `${SITE}/resources/files/a.pdf`, 'pdf'],
  ['resources', `${SITE}/resources/b?as=pdf`, 'pdf'],
  ['resources', 'https://other.example/a.pdf', 'pdf'],
  ['resources', 'mailto:care@example.com', 'router'],
  ['loading', `${SITE}/moved`, 'load'],
  ['loading', 'https://other.example/', 'router'],
])('in %s, %s is for: %s', (page, address, decision) => {
  expect(decideLoad(address, views[page])).toBe(decision)
})

// Extra slashes after the app's own scheme are dropped, so other.example becomes a path of the
// site. Without that scheme, two leading slashes name another host.
test.each([
  ['/food-guide', `${SITE}/food-guide`],
  ['zeltohealth://food-guide?x=1', `${SITE}/food-guide?x=1`],
  ['ZeltoHealth:food-guide', `${SITE}/food-guide`],
  ['zeltohealth:////other.example/a', `${SITE}/other.example/a`],
  ['//other.example/a', 'https://other.example/a'],
  ['http://[', undefined],
])('%s is the page %s', (url, address) => {
  expect(resolvePage(url, SITE)).toBe(address)
})

test('only a page of the website is requested with the token', () => {
  // A default replaces only undefined, so the null passed below does reach `getWebViewSource`.
  const headersOf = (address: string, token: string | null = 'SECRET') =>
    getWebViewSource(address, token, SITE).headers
  expect(headersOf(`${SITE}/community/`)).toMatchObject({ Authorization: 'SECRET' })
  const others = [`${SITE}.other.example/`, 'https://other.example/', 'http://my.example.com/', 'x']
  for (const address of others) expect(headersOf(address)).not.toHaveProperty('Authorization')
  expect(headersOf(SITE, null)).not.toHaveProperty('Authorization')
})

test('parameters stand before the fragment, once', () => {
  // The old value x is replaced, not joined by a second one. The `?commentId=2` belongs to the
  // fragment and stays as it is.
  const address = addMobileAppQueryParam(`${SITE}/community/?a=1&usingMobileApp=x#/post/1?commentId=2`)
  expect(address).toBe(`${SITE}/community/?a=1&usingMobileApp=true#/post/1?commentId=2`)
  expect(addRandomizerQueryParam(`${SITE}/community/?r=1#/`, '7')).toBe(`${SITE}/community/?r=7#/`)
  expect(communityAddress(SITE, { post: '5', topics: '6' }, '7')).toBe(`${SITE}/community/?r=7#/post/5`)
  expect(communityAddress(SITE, {})).toBe(`${SITE}/community/#/`)
})
