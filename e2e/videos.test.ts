/*
 * Journeys through the videos of the app: the educational ones at `/et` and those within articles.
 * They open a path, log in, start a video and wait with `waitForVideo` until it really moves or
 * stands still. The calls recorded at the backend, and at a second server outside, show what was
 * reported and which requests carried the token.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page } from 'playwright-core'
import { journey, type Text, wordsOf } from './journey'

/**
 * The name of the video follows the colon, so this finds the play button of any video in either
 * language.
 */
const PLAY = /^(Play video|Reproducir el video): /

/**
 * Loads the app anew at this path, on the address where it already runs. The journeys log in after
 * it.
 */
const openPath = (page: Page, path: string) => page.goto(new URL(path, page.url()).href)
const heading = (page: Page, name: Text) => page.getByRole('heading', { name: wordsOf(name) })

/** Waits until the video moves, or stands still, and can have the focus: it may play for a moment before it is on show. */
const waitForVideo = (page: Page, state: 'playing' | 'paused') =>
  page.waitForFunction(isPaused => {
    // This function runs in the browser and can't see `state`, so the wanted condition is handed
    // over as `isPaused`.
    const video = document.querySelector('video')
    if (!video?.checkVisibility({ visibilityProperty: true })) return false
    // A video that hasn't begun is paused as well. The time above zero tells it from one that was
    // stopped.
    return video.currentTime > 0 && video.paused === isPaused
  }, state === 'paused')

journey(
  'a watched video is reported once, and the next one waits for tasks',
  async ({ page, logIn, button, look, spoil, callsTo }) => {
    await openPath(page, '/et')
    await logIn('reversal')
    await heading(page, messages.watchNow).waitFor()
    await look('Educational videos')

    await page.getByRole('button', { name: PLAY }).first().press('Enter')
    await waitForVideo(page, 'playing')
    // Everything here is done by keyboard: two tabs lead to the control that Space then uses to
    // pause.
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await page.keyboard.press('Space')
    await waitForVideo(page, 'paused')
    await look('Video')
    await page.keyboard.press('Escape')
    await page.locator('video').waitFor({ state: 'detached' })

    // The slow answer leaves the button on show for a while after the report, long enough for the
    // third press, a good second later.
    await spoil({ path: '/api/v1/program_content/video', method: 'GET', delayMs: 5000, times: 1 })
    await button(messages.videoWatched).dblclick()
    // By now a further press isn't taken for the second one of a double press any more.
    await page.waitForTimeout(1100)
    await button(messages.videoWatched).click()
    await page.getByText(wordsOf(messages.videoBlockedByTasks)).waitFor()
    // Three presses, a double and a single one, make one report.
    assert.equal((await callsTo('POST', '/api/v1/program_content/video')).length, 1)
    const locked = page.getByRole('button', { name: /^(Locked video|Video bloqueado): / }).first()
    assert.ok(await locked.isDisabled())
    await look('Video that waits for tasks')
  },
)

journey(
  "the website's own videos get the token, and those of others don't",
  async ({ page, logIn, callsTo, outside }) => {
    const play = async (article: string) => {
      await openPath(page, `/discover/content/${article}`)
      await logIn('reversal')
      await page.getByRole('button', { name: wordsOf(messages.playVideo) }).click()
      await waitForVideo(page, 'playing')
    }
    await play('breathe-for-two-minutes')
    await play('build-your-plate')
    const own = await callsTo('GET', '/resources/wp-content/videos/breathe-for-two-minutes')
    const foreign = await outside.callsTo('GET', '/videos/build-your-plate.mp4')
    // `every` is true for an empty list, so the length has to prove that the video was asked for
    // at all. The same goes for the foreign one.
    assert.ok(own.length && own.every(({ headers }) => headers.authorization))
    assert.ok(foreign.length && foreign.every(({ headers }) => !headers.authorization))
  },
)

journey(
  'a video that can not be loaded says so, and the back button closes only the video',
  async ({ page, logIn, button, look, spoil, mend }) => {
    await spoil({ path: '/api/v1/program_content/video/all', drop: true })
    await openPath(page, '/et')
    await logIn('reversal')
    await page.getByText(wordsOf(messages.videosNotLoaded)).waitFor()
    await look('Educational videos that could not be loaded')
    await mend()
    // `mend` lifts what was spoiled so far, so the next failure is set after it, and before the
    // list is loaded again.
    await spoil({ path: '/videos/702', status: 404 })
    await button('Try Again').click()

    await page.getByRole('button', { name: PLAY }).first().click()
    await page.getByText(wordsOf(messages.videoNotLoaded)).waitFor()
    await look('Video that could not be loaded')
    await mend()
    await button('Try Again').click()
    await waitForVideo(page, 'playing')
    await page.goBack()
    await page.locator('video').waitFor({ state: 'detached' })
    // Going back has taken away the video, but not the page below it.
    await heading(page, messages.watchNow).waitFor()
  },
)
