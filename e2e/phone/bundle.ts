import { execFile } from 'node:child_process'
import { existsSync, readdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'

export type Platform = 'android' | 'ios'

const pathOf = (path: string) => fileURLToPath(new URL(`../../${path}`, import.meta.url))

/** The path of what was exported for a phone. */
export const bundleOf = (platform: Platform) => {
  const folder = pathOf(`app/dist/${platform}/_expo/static/js/${platform}`)
  if (!existsSync(folder)) throw new Error(`Nothing is exported yet: npm run bundle:${platform}`)
  return `${folder}/${readdirSync(folder)[0]}`
}

/** Whether Hermes has a compiler for this machine. On Linux with an ARM processor it has none. */
export const hasCompiler = process.platform !== 'linux' || process.arch === 'x64'

const compilers: Partial<Record<string, string>> = { darwin: 'osx-bin', win32: 'win64-bin' }

/** Fails with the place of what phones can't read. */
export const compile = async (platform: Platform) => {
  const folder = compilers[process.platform] ?? 'linux64-bin'
  const compiler = pathOf(`node_modules/hermes-compiler/hermesc/${folder}/hermesc`)
  const bundle = bundleOf(platform)
  // A file of its own: as root the compiler replaces even the null device. The name sorts behind the bundle's.
  await promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', `${bundle}.hbc`, bundle])
}
