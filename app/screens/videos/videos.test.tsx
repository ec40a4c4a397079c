/*
 * Renders the whole videos screen against faked server answers and checks what people can see,
 * press and cause to be requested. `show` sets the answers for the current video and the list, and
 * returns a reader for the requests. Opening the video overlay is replaced by a spy, so a press
 * just records its source.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as overlays from '../../navigation/overlays'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import EducationalVideosScreen from './EducationalVideosScreen'

const play = jest.spyOn(overlays, 'navigateToVideoOverlay').mockResolvedValue('')
beforeEach(() => play.mockClear())

const CURRENT = '/api/v1/program_content/video'
const ALL = `${CURRENT}/all`

const video = (id: number, title: string, more = {}) => ({
  phase_content_sequence_id: id,
  title,
  video_url: `https://a.example/${id}`,
  poster_url: '',
  locked: false,
  ...more,
})

const show = (current: unknown, all: unknown = { all_videos: [video(1, 'First'), video(2, 'Second')] }) => {
  const { requests } = renderScreen(<EducationalVideosScreen componentId="/et" />, {
    answers: { [`GET ${CURRENT}`]: current, [`GET ${ALL}`]: all, [`POST ${CURRENT}`]: {} },
  })
  // A function, so that a test reads the requests made up to that moment, not just those at the
  // first render.
  return () => requests.mock.calls.map(([url, init]) => `${init!.method} ${new URL(String(url)).pathname}`)
}

test('a video that is locked or waits for tasks can not be played', async () => {
  const waiting = { latest_available_video: video(2, 'Second'), video_blocked_by_tasks: true }
  show(waiting, {
    all_videos: [video(1, 'First'), video(3, 'Third', { locked: true }), video(4, 'Lost', { video_url: '' })],
  })
  await screen.findByText(/^You have one or more tasks/)
  expect(screen.queryByText('Ok, I watched this')).toBeNull()
  // "Second" is missing from the list and "Third" from the header, so each name matches one
  // button. All three are pressed, but just "First" may reach the spy.
  for (const name of ['Locked video: Second', 'Locked video: Third', 'Play video: First'])
    fireEvent.press(screen.getByRole('button', { name }))
  expect(play.mock.calls).toEqual([[{ source: { uri: 'https://a.example/1' } }]])
  expect(screen.queryByText('Lost')).toBeNull()
})

test('a watched video brings the next one', async () => {
  // Each request for the current video takes one off: "First" on opening, "Second" after the
  // press.
  const next = [video(1, 'First'), video(2, 'Second')]
  const calls = show(() => ({ latest_available_video: next.shift() ?? null }))
  const button = await screen.findByText('Ok, I watched this')
  // Two matches: the header and the list both show the title.
  expect(screen.getAllByText('First')).toHaveLength(2)
  await act(async () => fireEvent.press(button))
  expect(screen.getAllByText('Second')).toHaveLength(2)
  expect(calls()).toEqual([`GET ${ALL}`, `GET ${CURRENT}`, `POST ${CURRENT}`, `GET ${ALL}`, `GET ${CURRENT}`])
})

// An undefined list answer makes `show` use its default of two videos. That is why the refusal
// without a message expects "Second": with no error text, the page still shows the list.
test.each([
  ['both', refusal(503, {}), refusal(503, { message: 'Closed for today.' }), 'Closed for today.'],
  ['only the current one, and nobody says why', refusal(503, {}), undefined, 'Second'],
  ['only the current one', refusal(503, { message: 'Closed for today.' }), undefined, 'Closed for today.'],
  ['none yet', {}, { all_videos: [] }, 'There are no videos for you yet.'],
])('what the page shows if a load fails: %s', async (_name, current, all, text) => {
  show(current, all)
  expect(await screen.findByText(text)).toBeTruthy()
})
