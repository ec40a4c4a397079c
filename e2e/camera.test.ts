/*
 * Tests the gallery's capture page with a made-up camera: taking and retaking a photo, leaving at
 * different moments, doing without `ImageCapture` or without a camera, and dropping files. One
 * browser serves the tests, while `openPage` gives a fresh page with its own watch on the cameras.
 * The watch replaces `getUserMedia`, so it has to be in place before the page asks for a camera.
 * Closing a page also fails the test if the page had unexpected errors.
 */
import assert from 'node:assert/strict'
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { after, before, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MADE_UP_CAMERA, openSite } from './browser'
import { findViolations } from './findViolations'
import { isFocused, keyboardOn, startIn } from './hands/keyboardOn'

let gallery: Awaited<ReturnType<typeof openSite>>
before(async () => {
  gallery = await openSite('gallery', MADE_UP_CAMERA)
})
// If `before` fails, there is no gallery to close, and the question mark keeps that first error
// from being followed by another.
after(() => gallery?.close())

/** Keeps the cameras that the page gets, and gives them to it only once `granted` resolves. */
const watchCameras = (page: Page) =>
  page.evaluate(() => {
    const devices = navigator.mediaDevices
    // `getUserMedia` works only as a method of its `MediaDevices`, so the kept function has to be
    // bound to it.
    const open = devices.getUserMedia.bind(devices)
    const watch = { cameras: [] as MediaStream[], granted: Promise.resolve() }
    devices.getUserMedia = async constraints => {
      const camera = await open(constraints)
      // The camera is noted before the wait, so a test can see one that is on although the page
      // hasn't received it yet.
      watch.cameras.push(camera)
      await watch.granted
      return camera
    }
    Object.assign(globalThis, { watch })
  })

/**
 * `grant` is missing until a test puts it there together with a new `granted`.
 */
declare const watch: { cameras: MediaStream[]; granted: Promise<void>; grant: () => void }

const openPage = async () => {
  const { page, close } = await gallery.openPage()
  await page.evaluate(() => void (location.hash = 'page=capture'))
  await watchCameras(page)
  await startIn(page.locator('main'))
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const opener = button('Get ready to scan your card')
  /** Whether each camera that was opened so far is on. */
  const camerasOn = () =>
    page.evaluate(() =>
      watch.cameras.map(camera => camera.getTracks().some(track => track.readyState === 'live')),
    )
  const { reach } = keyboardOn(page)
  return {
    page,
    close,
    button,
    reach,
    camerasOn,
    openCamera: async () => {
      await reach(opener, 'Enter')
      await page.locator('video').waitFor()
    },
    /** Presses the button as soon as the camera is there, and waits for the photo. */
    take: async () => {
      // The button exists before the camera is ready, but is disabled until then.
      await page.getByRole('button', { name: 'Take Photo', disabled: false }).waitFor()
      await reach(button('Take Photo'), 'Enter')
      await button('Accept Photo').waitFor()
    },
    seeClosed: async () => {
      await page.getByRole('dialog').waitFor({ state: 'detached' })
      // Who uses the keyboard would otherwise have to start again from the top of the page.
      assert.ok(await isFocused(opener), 'The focus is back at the button')
    },
    sizeOf: (name: string) =>
      page.getByRole('img', { name }).evaluate(async (picture: HTMLImageElement) => {
        // Before a picture is loaded its natural size is 0, so it is decoded first.
        await picture.decode()
        return [picture.naturalWidth, picture.naturalHeight]
      }),
  }
}

test('a photo is taken, taken again and accepted, and the camera is off after each way out', async () => {
  const { page, close, button, reach, camerasOn, openCamera, take, seeClosed, sizeOf } = await openPage()
  await openCamera()
  await take()
  // The camera goes off with the photo, not only when the photo is accepted.
  assert.deepEqual(await camerasOn(), [false])
  assert.ok(await isFocused(button('Accept Photo')), 'The focus stays at the second button')
  assert.deepEqual(await findViolations(page), [])
  // The second press would hit "Back", which is in the same place then.
  await button('Retake photo').dblclick()
  await take()
  await reach(button('Accept Photo'), 'Enter')
  await seeClosed()
  assert.ok((await sizeOf('Insurance card'))[0]! > 0)
  // Taking the photo again opened a second camera, so there are two entries, and both must be off.
  assert.deepEqual(await camerasOn(), [false, false])

  // The list of cameras grows with each round, which is why the last entry is the one looked at.
  for (const leave of [() => reach(button('Back'), 'Enter'), () => page.keyboard.press('Escape')]) {
    await openCamera()
    await page.getByRole('button', { name: 'Take Photo', disabled: false }).waitFor()
    assert.equal((await camerasOn()).at(-1), true)
    await leave()
    await seeClosed()
    assert.equal((await camerasOn()).at(-1), false)
  }
  await close()
})

test('a camera that is granted after the person has left is stopped', async () => {
  const { page, close, button, reach, camerasOn, openCamera, seeClosed } = await openPage()
  // This has to come before the camera is opened, as the wait reads `granted` at that time. `void`
  // keeps the pending promise from being returned, since `evaluate` would wait for it, and nobody
  // could call `grant`.
  await page.evaluate(() => void (watch.granted = new Promise(grant => void (watch.grant = grant))))
  await openCamera()
  await page.waitForFunction(() => watch.cameras.length === 1)
  await reach(button('Back'), 'Enter')
  await seeClosed()
  // The page can't stop a camera that it hasn't got yet, so this one is still on. It must be
  // stopped when it arrives, though the dialog is long closed.
  assert.deepEqual(await camerasOn(), [true])
  await page.evaluate(() => watch.grant())
  await page.waitForFunction(() => watch.cameras.every(camera => !camera.active))
  await close()
})

test('a browser that takes no still photos gives the frame on show', async () => {
  const { page, close, openCamera, take, sizeOf } = await openPage()
  // `ImageCapture` is removed before the camera opens, so that the page has to take the photo from
  // the video.
  await page.evaluate(() => Reflect.deleteProperty(globalThis, 'ImageCapture'))
  await openCamera()
  const video = await page.locator('video').evaluate(async (shown: HTMLVideoElement) => {
    // The width is 0 until the video knows its size, so this looks again with each frame.
    while (!shown.videoWidth) await new Promise(requestAnimationFrame)
    return [shown.videoWidth, shown.videoHeight]
  })
  await take()
  assert.deepEqual(await sizeOf('Your photo'), video)
  await close()
})

test('without a camera both languages say so, and no photo can be taken', async () => {
  // This browser starts without the arguments of the made-up camera, so it can't share the gallery
  // of the other tests.
  const withoutCamera = await openSite('gallery')
  const { page, close } = await withoutCamera.openPage()
  const cases = [
    ['en', 'Get ready to scan your card', 'There is no camera.', 'Take Photo', 'Back'],
    ['es', 'Prepárese para escanear su tarjeta', 'No hay ninguna cámara.', 'Tomar foto', 'Atrás'],
  ]
  for (const [language, opener, text, take, back] of cases) {
    await page.evaluate(to => void (location.hash = to), `page=capture&language=${language}`)
    await page.getByRole('button', { name: opener }).press('Enter')
    await page.getByRole('alert').getByText(text!).waitFor()
    assert.ok(await page.getByRole('button', { name: take }).isDisabled())
    assert.deepEqual(await findViolations(page), [])
    await page.getByRole('button', { name: back }).press('Enter')
  }
  await close()
  await withoutCamera.close()
})

test('dropped files come as records; others and folders are left out', async () => {
  // Four entries try the rules: an ending in capitals, a folder named like a file, an empty file
  // and another type.
  const folder = mkdtempSync(join(tmpdir(), 'dropped-'))
  const pathOf = (name: string) => join(folder, name)
  writeFileSync(pathOf('first.PDF'), 'One')
  mkdirSync(pathOf('second.pdf'))
  writeFileSync(pathOf('third.pdf'), '')
  writeFileSync(pathOf('fourth.txt'), 'Four')
  // The page reports what it leaves out as an error, which would make `close` fail if it weren't
  // expected.
  const { page, close } = await gallery.openPage({ expected: /^Errors occurred while encoding files/ })
  await page.evaluate(() => void (location.hash = 'page=capture'))
  const field = page.getByLabel('Select File').first()
  await field.scrollIntoViewIfNeeded()
  const { x, y } = (await field.boundingBox())!
  const browser = await page.context().newCDPSession(page)
  // The browser itself is told to drop these paths, so the page receives real files and a real
  // folder. They go in sorted order: first, fourth, second, third.
  const data = { items: [], files: readdirSync(folder).sort().map(pathOf), dragOperationsMask: 1 }
  for (const type of ['dragEnter', 'dragOver', 'drop'] as const)
    await browser.send('Input.dispatchDragEvent', { type, x: x + 20, y: y + 20, data })
  const records = await page.getByText('contentType').textContent()
  // The contents come in Base64, so "One" reads "T25l". The empty file is kept with empty
  // contents, and the order is that of the drop.
  assert.deepEqual(JSON.parse(records!), [
    { file: 'T25l', contentType: 'application/pdf', title: 'first.PDF' },
    { file: '', contentType: 'application/pdf', title: 'third.pdf' },
  ])
  await close()
  rmSync(folder, { recursive: true })
})
