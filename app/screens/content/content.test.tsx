/*
 * Tests two things: which videos are requested with the session's token, and how the content modal
 * follows links and recovers from failed loads. The modal is rendered with a queue of prepared
 * answers, one for each content request, so the order of the arguments of `show` has to match the
 * order of the presses. Calls to the router and to the overlay are observed through spies.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import * as shell from '@zelto/platform/navigation/shell'
import { type TextBlock } from '@zelto/wire/content'
import { NavigationRouter } from '../../navigation/router'
import { VIDEO_OVERLAY_ID } from '../../navigation/screenIds'
import { LOCAL_WEBSITE_URL } from '../../settings'
import { renderScreen } from '../../testing/renderScreen'
import ContentPageModal from './ContentPageModal'
import { videoSource } from './videoSource'

const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
const showOverlay = jest.spyOn(shell, 'showOverlay')
// Forgets the calls but keeps the mocked return value of `navigateTo`, so each test sees only its
// own calls.
beforeEach(() => jest.clearAllMocks())

// The last two addresses only resemble the website's. One starting with "//" takes just the scheme
// from the site, and in the other "my.example.com" is user info before the "@", so the host of
// both is other.example.
test.each([
  ['https://my.example.com/resources/wp-content/a.mp4', true],
  ['/resources/wp-content/a.mp4', true],
  ['https://my.example.com/other/a.mp4', false],
  ['https://other.example/resources/wp-content/a.mp4', false],
  ['//other.example/resources/wp-content/a.mp4', false],
  ['https://my.example.com@other.example/resources/wp-content/a.mp4', false],
])('the video %s gets the token: %s', (url, getsToken) => {
  const site = 'https://my.example.com'
  const headers = getsToken ? { Authorization: 'token' } : undefined
  // `toEqual` treats an undefined `headers` like a missing one.
  expect(videoSource(url, 'token', site)).toEqual({ uri: new URL(url, site).href, headers })
})

const link = (text: string, href: string): TextBlock => ({
  _type: 'block',
  markDefs: [{ _key: 'a', _type: 'link', href }],
  children: [{ _type: 'span', text, marks: ['a'] }],
})

const video = '/resources/wp-content/a.mp4'
const first = {
  _type: 'article',
  title: 'First',
  body: [
    link('There', `${LOCAL_WEBSITE_URL}/resources/second`),
    link('Elsewhere', 'https://other.example/resources/second'),
    link('Exception', `${LOCAL_WEBSITE_URL}/resources/left-there`),
    { _type: 'video', url: video },
  ],
}
const second = { _type: 'article', title: 'Second', body: [] }

/** Answers in this order. */
const show = (...answers: object[]) =>
  renderScreen(<ContentPageModal componentId="/content" contentId="first" title="Seen before" />, {
    answers: { 'GET /api/v1/content': () => answers.shift() },
  }).requests

test('links to other content are followed in place, and all others go to the router', async () => {
  NavigationRouter.deprecateWordpress = { resources_not_to_redirect: ['left-there'] }
  const requests = show(first, second)
  // The video's address is relative, yet the overlay has to receive a full one together with the
  // token.
  fireEvent.press(await screen.findByLabelText('Play video'))
  expect(showOverlay.mock.lastCall![0].component).toMatchObject({
    id: VIDEO_OVERLAY_ID,
    passProps: { source: { uri: LOCAL_WEBSITE_URL + video, headers: { Authorization: 'token' } } },
  })
  fireEvent.press(screen.getByText('Elsewhere'))
  fireEvent.press(screen.getByText('Exception'))
  // Neither press replaces the article, which is why "There" can still be pressed afterwards.
  expect(navigate.mock.calls).toEqual([
    [{ id: 'https://other.example/resources/second' }],
    [{ id: `${LOCAL_WEBSITE_URL}/resources/left-there` }],
  ])
  fireEvent.press(screen.getByText('There'))
  await screen.findByText('Second')
  const asked = requests.mock.calls.map(([url]) => String(url)).filter(url => url.includes('/content?'))
  // The first request uses the id from the props, the second the slug taken from the link.
  expect(asked.map(url => url.split('?')[1])).toEqual(['contentId=first', 'sanitySlug=second'])
  expect(screen.queryByText('First')).toBeNull()
})

test('content that could not be loaded can be loaded again, and until then the article before it stays', async () => {
  // An empty answer counts as a failed load. The queue therefore means: failure, first article
  // after the retry, failure of the linked one, second article after another retry.
  show({}, first, {}, second)
  const failure = 'Could not load content. Please try again.'
  await screen.findByText(failure)
  fireEvent.press(screen.getByText('Try Again'))
  fireEvent.press(await screen.findByText('There'))
  await screen.findByText(failure)
  // Above the article with the link, since the page goes to its top.
  const headings = screen.getAllByRole('header').map(({ props }) => [props.children].flat().join(''))
  expect(headings).toEqual([failure, 'First'])
  fireEvent.press(screen.getByText('Try Again'))
  expect(await screen.findByText('Second')).toBeTruthy()
  expect(screen.queryByText('First')).toBeNull()
})
