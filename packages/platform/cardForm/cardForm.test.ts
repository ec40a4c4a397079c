/*
 * Tests which addresses may supply a script, and how the loader handles refusal, failure and
 * success. A fake `document` keeps the added scripts in an array, and the test calls `onerror` and
 * `onload` by hand, so nothing is downloaded.
 */
import { loadCardFormLibrary } from './index.web'
import { isSafeSource } from './isSafeSource'

// Two of the refused addresses only look local: in one, `localhost` begins a longer host name, and
// in the other it is the user name before `@`, with `example.com` as the host.
test.each([
  ['https://static.example.com/1.3.1/library.js', true],
  ['http://localhost:8082/library.js', true],
  ['http://127.0.0.1/library.js', true],
  ['http://static.example.com/library.js', false],
  ['http://localhost.example.com/library.js', false],
  ['http://localhost@example.com/library.js', false],
  ['//static.example.com/library.js', false],
  ['data:text/javascript,alert(1)', false],
])('a script from %s may run: %s', (address, isSafe) => {
  expect(isSafeSource(address)).toBe(isSafe)
})

test('the script is checked by its hash, stays in the page, and is added again only if it has failed', async () => {
  const scripts: Partial<HTMLScriptElement>[] = []
  const page = {
    createElement: () => {
      const script = { remove: () => void scripts.splice(scripts.indexOf(script), 1) }
      return script
    },
    body: { append: (script: object) => void scripts.push(script) },
  }
  const library = { render: () => {} }
  Object.assign(globalThis, { document: page, Z: library })

  const source = { url: 'https://static.example.com/library.js', integrity: 'sha384-sample' }
  await expect(loadCardFormLibrary({ url: 'http://static.example.com/library.js' })).rejects.toThrow(
    'not run',
  )
  expect(scripts).toEqual([])

  // The failure removes the script and forgets the address, which lets the same source load again
  // below.
  const failed = loadCardFormLibrary(source)
  scripts[0]!.onerror!('')
  await expect(failed).rejects.toThrow('not loaded')
  expect(scripts).toEqual([])

  const loaded = loadCardFormLibrary(source)
  expect(scripts).toMatchObject([{ src: source.url, integrity: source.integrity, crossOrigin: 'anonymous' }])
  scripts[0]!.onload!.call(globalThis as never, {} as Event)
  expect(await loaded).toBe(library)
  // Gets the promise kept for this address, so there is still one script.
  expect(await loadCardFormLibrary(source)).toBe(library)
  expect(scripts).toHaveLength(1)
  Object.assign(globalThis, { document: undefined, Z: undefined })
})
