import { spawn } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { createInterface } from 'node:readline'
import { setTimeout as wait } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { Worker } from 'node:worker_threads'
import { expo } from '../../app/app.json'
import { bundleOf, type Platform } from './bundle'
import { nativeProperties } from './nativeProperties'

interface Request {
  id: number
  url: string
  method: string
  headers: [string, string][]
  body?: number[]
}

/** What `native/host.js` tells. */
interface Message {
  error?: string
  request?: Request
  screen?: string[]
  /** How often the test had pressed or typed something by then. */
  acts?: number
  /** In how many milliseconds the next timer is due. */
  rest?: number
}

/** Only a text that never comes takes so long: an error is told at once. */
const LIMIT_MS = 3 * 60_000

const pathOf = (file: string) => fileURLToPath(new URL(file, import.meta.url))

const startEngine = () => {
  const { HERMES } = process.env
  if (HERMES) {
    const engine = spawn(HERMES, ['--prompt='])
    return { stdin: engine.stdin, stdout: engine.stdout, stop: () => engine.kill() }
  }
  const engine = new Worker(pathOf('engine.mjs'), { stdin: true, stdout: true, execArgv: [] })
  return { stdin: engine.stdin!, stdout: engine.stdout, stop: () => engine.terminate() }
}

const send = async ({ url, method, headers, body }: Request) => {
  try {
    const answer = await fetch(url, { method, headers, body: body && Buffer.from(body) })
    return { status: answer.status, headers: [...answer.headers], text: await answer.text() }
  } catch (error) {
    return { error: String(error) }
  }
}

/**
 * Runs the bundle for a phone in Node's engine, or in the phones' own one if the variable HERMES has its path. The native
 * side is replaced (`native`), and this process is its clock and its network. `extra` adds to "extra" in app/app.json,
 * and `link` has opened the app.
 */
export const startPhone = (platform: Platform, extra: Record<string, string>, link: string | null = null) => {
  const bundle = bundleOf(platform)
  const { stdin, stdout, stop } = startEngine()
  const errors = new Set<string>()
  let screen: string[] = []
  let acts = 0
  let timer: NodeJS.Timeout | undefined

  const run = (code = '') => {
    clearTimeout(timer)
    stdin.write(`phone.run(() => {${code}})\n`)
  }
  const receive = async ({ error, request, rest, ...message }: Message) => {
    if (error) errors.add(error)
    // What was there before the last press is no answer to it.
    if (message.screen && message.acts === acts) screen = message.screen
    if (rest !== undefined) {
      clearTimeout(timer)
      timer = setTimeout(run, rest)
    }
    if (request) run(`phone.answer(${request.id}, ${JSON.stringify(await send(request))})`)
  }
  createInterface({ input: stdout }).on('line', line => {
    // The phones' engine puts colours before some lines, and writes the result of each input.
    const start = line.indexOf('#{')
    if (start >= 0) void receive(JSON.parse(line.slice(start + 1)))
    else if (line !== 'undefined') errors.add(line)
  })

  // An answer of the network may come after the engine has stopped.
  stdin.on('error', () => {})

  const evaluate = (code: string) => stdin.write(`(0, eval)(${JSON.stringify(code)}); undefined\n`)
  const manifest = { ...expo, extra: { ...expo.extra, ...extra } }
  evaluate(`settings = ${JSON.stringify({ platform, manifest, link, nativeProperties })}`)
  for (const path of [...['host', 'screen', 'modules'].map(name => pathOf(`native/${name}.js`)), bundle])
    evaluate(`${readFileSync(path, 'utf8')}\n//# sourceURL=${basename(path)}`)
  run('phone.openWindow()')

  /** Puts the code that has failed below the message: the phones' engine only says "undefined is not a function". */
  const explain = (error: string) => {
    const line = /index-\w+\.js:(\d+)/.exec(error)?.[1]
    const code = line && readFileSync(bundle, 'utf8').split('\n')[Number(line) - 1]
    return code ? error.replace('\n', () => `\n    ${code.trim().slice(0, 200)}\n`) : error
  }
  const see = async (text: string) => {
    const end = Date.now() + LIMIT_MS
    while (!errors.size && !screen.includes(text) && Date.now() < end) await wait(20)
    if (errors.size) throw new Error(`The app has failed.\n${[...errors].map(explain).join('\n')}`)
    if (!screen.includes(text)) throw new Error(`"${text}" isn't on the screen, but:\n${screen.join('\n')}`)
  }
  const act = (name: string, target: string, text?: string) => {
    screen = []
    run(`phone.acts = ${++acts}; phone.${name}(${JSON.stringify(target)}, ${JSON.stringify(text)})`)
  }
  return {
    /** Waits until a text or a button of this name is there. */
    see,
    press: async (name: string) => {
      await see(name)
      act('press', name)
    },
    /** Opens the keyboard, until the next press: only what has room made above it is seen then. */
    type: async (name: string, text: string) => {
      await see(name)
      act('type', name, text)
    },
    /** Android makes the app's window anew. The old one goes before or after the new one has come. */
    renewWindow: (order: 'before' | 'after') => act('renewWindow', order),
    /** Presses a link outside the app, which runs. */
    openLink: (link: string) => act('openLink', link),
    stop,
  }
}
