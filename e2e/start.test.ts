import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { test } from 'node:test'
import { enrollmentCatalogs } from '@zelto/translations/enrollment'
import { catalogs } from '@zelto/translations/messages'

const textsOf = (all: Record<string, { en: Record<string, string> }>) =>
  Object.values(all).flatMap(({ en }) => Object.values(en))

/** What a browser loads before anything else. */
const startScripts = (folder: 'app' | 'gallery') => {
  const read = (path: string) =>
    readFileSync(new URL(`../${folder}/dist/web/${path}`, import.meta.url), 'utf8')
  const named = [...read('index.html').matchAll(/<script[^>]+src="\/?([^"]+)"/g)]
  return named.map(([, path]) => read(path!)).join('\n')
}

test('the texts of enrollment come after Login', () => {
  const onHand = new Set(textsOf(catalogs))
  // Long ones that a bundler writes as they are.
  const texts = textsOf(enrollmentCatalogs).filter(text => /^[\w ,.?]{30,}$/.test(text) && !onHand.has(text))
  const heldBy = (folder: 'app' | 'gallery') => {
    const scripts = startScripts(folder)
    return texts.filter(text => scripts.includes(text))
  }
  assert.deepEqual(heldBy('app'), [])
  // The gallery has them all from the start, so they are found where they are.
  assert.ok(heldBy('gallery').length > texts.length / 2)
})

test('the gallery joins only the back end of its own folder', async ({ mock }) => {
  const { findBackEnd, startBackEnd } = await import(
    String(new URL('../scripts/localBackEnd.mjs', import.meta.url))
  )
  const { websiteUrl, enrollmentUrl, close } = await startBackEnd()
  const own = await (await fetch(`${websiteUrl}/_dev/addresses`)).json()
  // An older one doesn't name its folder.
  const running = [{ enrollmentUrl }, { ...own, folder: 'another' }, own]
  mock.method(globalThis, 'fetch', async () => Response.json(running.shift()))
  assert.equal((await findBackEnd()).websiteUrl, 'http://localhost:3002')
  await close()
})
