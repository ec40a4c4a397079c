/*
 * Checks when the video actions send a request and when they hold back. `setUp` answers both
 * loads, lets every report of a watched video fail, and offers `open`, which runs both loads as a
 * screen would and returns the paths requested.
 */
import { answerWith } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { completedWatchingVideo, fetchContentVideos, fetchCurrentVideo } from './videos'

const CURRENT = '/api/v1/program_content/video'
const video = { phase_content_sequence_id: 1, title: 'First', video_url: 'https://a.example/1' }

const setUp = () => {
  const current = { latest_available_video: video, video_blocked_by_tasks: true }
  const requests = answerWith({
    [`GET ${CURRENT}/all`]: { all_videos: [video] },
    [`GET ${CURRENT}`]: () => current,
    [`POST ${CURRENT}`]: new Error('offline'),
  })
  const store = testStore()
  const open = async () => {
    // Forgets earlier requests, so that the result covers this opening only.
    requests.mockClear()
    await Promise.all([store.dispatch(fetchContentVideos()), store.dispatch(fetchCurrentVideo())])
    return requests.mock.calls.map(([url]) => new URL(String(url)).pathname)
  }
  return { store, requests, current, open }
}

test('what the store has is not loaded again, unless it waited for tasks', async () => {
  const { current, open } = setUp()
  expect(await open()).toEqual([`${CURRENT}/all`, CURRENT])
  // The store still has the locked answer, so the second opening asks once more and gets the
  // unlocked video. The third then has nothing to load.
  current.video_blocked_by_tasks = false
  expect(await open()).toEqual([CURRENT])
  expect(await open()).toEqual([])
})

test('while videos are on their way, none is reported; a failed report says so', async () => {
  const { store, requests } = setUp()
  const report = () => store.dispatch(completedWatchingVideo(1))
  const reports = () => requests.mock.calls.filter(([, init]) => init!.method === 'POST').length
  const loading = store.dispatch(fetchCurrentVideo(true))
  await report()
  expect(reports()).toBe(0)
  await loading
  // The first report blocks the second while it runs. Its failure lifts the block, so the later
  // report is sent and the count reaches 2.
  await Promise.all([report(), report()])
  expect(reports()).toBe(1)
  expect(JSON.stringify(store.getState().alerts)).toContain('We couldn’t save that you watched this video.')
  await report()
  expect(reports()).toBe(2)
})
