// How much code a browser fetches until Login shows, and then for the first screen after it. A single import can double that,
// and on a fast line nobody notices.
import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { test } from 'node:test'
import { fileURLToPath } from 'node:url'
import { gzipSync } from 'node:zlib'

/**
 * Each download may become a tenth larger than `downloads.json` says. If it has grown for something that is worth the wait,
 * delete that file: the next run of this test writes it anew.
 */
const LIMIT = 1.1

interface Download {
  /** In kB, compressed as on its way to the browser. */
  size: number
  /** The libraries and the folders of this project that take most of it. In kB, not compressed. */
  parts: Record<string, number>
}

const SMALLEST_PART_KB = 20

const pathOf = (path: string) => fileURLToPath(new URL(path, import.meta.url))
const RECORD = pathOf('downloads.json')
const toKb = (bytes: number) => Math.round(bytes / 1000)

/** The page names the scripts that Login needs. All other screens are in one more (`app/registration/index.ts`). */
const findScripts = (site: string): Record<string, string[]> => {
  const page = readFileSync(`${site}/index.html`, 'utf8')
  const folder = `${site}/_expo/static/js/web`
  const find = (isWanted: (name: string) => boolean) =>
    readdirSync(folder)
      .filter(name => name.endsWith('.js') && isWanted(name))
      .map(name => `${folder}/${name}`)
  return {
    Login: find(name => page.includes(name)),
    'The first screen after Login': find(name => name.startsWith('sessionScreens')),
  }
}

const measureSize = (scripts: string[]) => {
  assert.ok(scripts.length, 'A download has no scripts: their names have changed')
  return toKb(scripts.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0))
}

/** Each module begins on a new line, so a line belongs to one library or folder. */
const measureParts = (scripts: string[]) => {
  const bytes: Record<string, number> = {}
  for (const path of scripts) {
    const map = new SourceMap(JSON.parse(readFileSync(`${path}.map`, 'utf8')))
    const lines = readFileSync(path, 'utf8').split('\n')
    // A module that only passes exports on has no source in the map. What it passes on comes next, so this begins at the end.
    let part = 'others'
    for (let line = lines.length - 1; line >= 0; line--) {
      const { length } = lines[line]!
      const entry = map.findEntry(line, length >> 1)
      const source = 'originalSource' in entry ? entry.originalSource : ''
      const [, library, folder] =
        /.*node_modules\/((?:@.+?\/)?[^/]+)|^\/?((?:experiences\/src|\w+)\/[^/]+)/.exec(source) ?? []
      part = library ?? folder ?? part
      bytes[part] = (bytes[part] ?? 0) + length
    }
  }
  const parts = Object.entries(bytes).map(([name, length]) => [name, toKb(length)] as const)
  return Object.fromEntries(parts.filter(([, size]) => size >= SMALLEST_PART_KB).sort((a, b) => b[1] - a[1]))
}

/** Bundles the app once more, because only source maps tell where its code comes from. */
const measureDownloads = async (): Promise<Record<string, Download>> => {
  const { expo, expoEnvironment } = await import(String(new URL('../scripts/prepare.mjs', import.meta.url)))
  const site = pathOf('../app/dist/webWithMaps')
  execFileSync(
    process.execPath,
    [expo, 'export', '--platform', 'web', '--source-maps', 'external', '--output-dir', site],
    { cwd: pathOf('../app'), env: { ...process.env, ...expoEnvironment }, stdio: 'pipe' },
  )
  return Object.fromEntries(
    Object.entries(findScripts(site)).map(([name, scripts]) => [
      name,
      { size: measureSize(scripts), parts: measureParts(scripts) },
    ]),
  )
}

/** Begins with what has grown most. */
const describeGrowth = (name: string, before: Download, now: Download) => {
  const growthOf = (part: string) => now.parts[part]! - (before.parts[part] ?? 0)
  const grown = Object.keys(now.parts)
    .filter(part => growthOf(part) > 0)
    .sort((a, b) => growthOf(b) - growthOf(a))
    .slice(0, 8)
  return [
    `${name} takes ${now.size} kB, before ${before.size}. Not compressed:`,
    ...grown.map(part => `  ${part} ${now.parts[part]} kB, before ${before.parts[part] ?? 'hardly any'}`),
  ]
}

test('Login and the first screen after it wait for hardly more code than before', async () => {
  if (!existsSync(RECORD)) {
    writeFileSync(RECORD, `${JSON.stringify(await measureDownloads(), null, 2)}\n`)
    return
  }
  const before: Record<string, Download> = JSON.parse(readFileSync(RECORD, 'utf8'))
  const tooLarge = Object.entries(findScripts(pathOf('../app/dist/web'))).filter(
    ([name, scripts]) => measureSize(scripts) > LIMIT * before[name]!.size,
  )
  if (!tooLarge.length) return
  const now = await measureDownloads()
  const growth = tooLarge.flatMap(([name]) => describeGrowth(name, before[name]!, now[name]!))
  assert.fail([...growth, 'If that is worth the wait, delete e2e/downloads.json.'].join('\n'))
})
