import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'
import { LOCAL_WEBSITE_URL, OLD_RESOURCES_URL, PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL } from '../settings'
import { normalizeTarget } from './normalizeTarget'
import { componentNames } from './screenIds'

const toBrowser = (uri: string): [string, { uri: string }] => ['/web_browser', { uri }]
const UUID = '0f8fad5b-d9cb-469f-a165-70867728950e'

test.each<[string, string, Record<string, unknown>?]>([
  // Different forms of a link lead to the same screen.
  ['zeltohealth://today', '/today'],
  ['zeltohealth:today/', '/today'],
  ['zeltohealth://enrollment/about-you', '/enrollment/about-you'],
  ['today', '/today'],
  ['', '/today'],
  [`${PATIENT_WEBSITE_URL}/my_history/`, '/history'],
  [`${STAGING_WEBSITE_URL}/care-plan`, '/care_plan'],
  [`${LOCAL_WEBSITE_URL}/weight?origin=mail`, '/weight', { origin: 'mail' }],
  ['/community#post/123', '/community', { post: '123', randomizer: expect.stringMatching(/^\d+$/) }],
  ['/community#children/123', '/community'],
  ['/community?post=123', '/community', { post: '123' }],
  // A query only sets what the table has for the screen.
  [
    '/glucose?origin=mail&measurementTime=fasting&onClose=x&children=x',
    '/glucose',
    { origin: 'mail', measurementTime: 'fasting' },
  ],
  ['/chat?body=Hi&initialIndex=1', '/chat', { body: 'Hi' }],
  ['/structured_chat?topicKey=symptoms', '/structured_chat', { topicKey: 'symptoms' }],
  ['/image?uri=https://other.example/a.png', '/image'],
  ['/today?forwardedUri=/image', '/today'],
  ['/content?contentId=1&title=x', '/content', { contentId: '1' }],
  ['/info_modal?primaryActionLabel=x', '/info_modal'],
  ['/zelto_webview?url=/tos&label=Terms&source=x', '/zelto_webview', { url: '/tos', label: 'Terms' }],
  ['/webview?url=https://other.example/a&injectedJavaScript=x', ...toBrowser('https://other.example/a')],
  ['/zelto_webview?url=//other.example/a', ...toBrowser('https://other.example/a')],
  ['/zelto_webview/resources?url=javascript:x', ...toBrowser('javascript:x')],
  [`/zendesk?forwardedUrl=${HELP_CENTER_URL}/a`, '/zendesk', { forwardedUrl: `${HELP_CENTER_URL}/a` }],
  ['/zendesk?forwardedUrl=https://other.example/hc/a&url=x', '/zendesk'],
  [`/zendesk?forwardedUrl=${new URL('/other', HELP_CENTER_URL).href}`, '/zendesk'],
  ['/zelto_webview/resources?url=/x', '/zelto_webview', { url: '/x', resourcePath: 'resources' }],
  ['/profile#notifications', '/profile', { defaultMenuItem: 'notifications' }],
  ['/resources/guides/keto', '/resources', { resourcePath: 'guides/keto' }],
  ['/resources/your-care-plan', '/resources', { resourcePath: 'your-care-plan' }],
  [`${OLD_RESOURCES_URL}/guides/x`, '/resources', { resourcePath: 'guides/x' }],
  [`/discover/content/${UUID}`, '/content', { contentId: UUID }],
  ['/discover/content/low-carb', '/content', { contentSlug: 'low-carb' }],
  ['/discover/content/low-carb/?a=b#a', '/content', { contentSlug: 'low-carb' }],
  ...['your-care-plan', 'lipid-profile', 'my_history', 'community-resources'].map(
    (name): [string, string, Record<string, unknown>] => [
      `/discover/content/${name}`,
      '/content',
      { contentSlug: name },
    ],
  ),
  ['/discover/food/eggs', '/discover'],
  // Addresses of other hosts open in the browser.
  ['https://example.org/today', '/web_browser', { uri: 'https://example.org/today' }],
  ['mailto:a@example.org', '/web_browser', { uri: 'mailto:a@example.org' }],
  ['http://[', 'http://['],
])('%s leads to %s', (id, screen, ...[passProps]) => {
  expect(normalizeTarget({ id })).toEqual({ id: screen, passProps })
})

test('the id of each screen leads to that screen, whatever words it contains', () => {
  const ids = Object.keys(componentNames)
  expect(ids.map(id => normalizeTarget({ id }).id)).toEqual(ids)
})

test('resources lead to Discover once they have moved there', () => {
  const redirect = { redirect_to_discover_page: true, resources_not_to_redirect: ['faq'] }
  const leadsTo = (id: string) => normalizeTarget({ id }, redirect)
  expect(leadsTo('/resources')).toEqual({ id: '/discover' })
  expect(leadsTo('/resources/guides/keto')).toEqual({
    id: '/content',
    passProps: { wordpressId: null, wordpressSlug: 'keto' },
  })
  for (const end of ['', '/', '?a=b', '/#a'])
    expect(leadsTo(`/resources/123${end}`)).toEqual({
      id: '/content',
      passProps: { wordpressId: '123', wordpressSlug: null },
    })
  expect(leadsTo('/resources/help/faq')).toEqual({
    id: '/resources',
    passProps: { resourcePath: 'help/faq' },
  })
})
