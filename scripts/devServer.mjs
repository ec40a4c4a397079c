// Shows a folder's app in the browser, by Expo's development server, which ends with the command.
import { spawn } from 'node:child_process'
import { connect, createServer } from 'node:net'
import { endWithParent } from './endWithParent.mjs'
import { expo, expoEnvironment, fail, root } from './prepare.mjs'

const LIMIT_MS = 120_000

const isAnswered = port =>
  new Promise(resolve => {
    const socket = connect(port, 'localhost', () => {
      socket.destroy()
      resolve(true)
    })
    socket.on('error', () => resolve(false))
  })

/** Windows keeps ranges of ports back, for Docker and others: nobody answers there, and nobody may listen. */
const isReserved = port =>
  new Promise(resolve => {
    const server = createServer()
    server.on('error', ({ code }) => resolve(code === 'EACCES'))
    server.listen(port, 'localhost', () => server.close(() => resolve(false)))
  })

const isTaken = async port => (await isAnswered(port)) || (await isReserved(port))

const promised = new Set()

/** This port, or the next one that is free. */
export const freePort = async usual => {
  let port = usual
  while (promised.has(port) || (await isTaken(port))) port += 1
  promised.add(port)
  if (port !== usual) console.log(`Port ${usual} is in use, so ${port} takes its place.`)
  return port
}

/** The port that PORT asks for, or else a free one. */
export const pagePort = async usual => {
  const { PORT } = process.env
  if (!PORT) return freePort(usual)
  const port = Number(PORT)
  if (!Number.isInteger(port) || port < 1 || port > 65535) fail(`PORT is not a port: ${PORT}`)
  if (await isTaken(port)) fail(`Port ${port} is in use. Without PORT a free one is taken.`)
  promised.add(port)
  return port
}

/**
 * Asks for the page and its code, so that the first look at it doesn't wait for the bundler. The app shows Login without
 * the code that it loads after that; the gallery shows nothing.
 */
const bundle = async (folder, address) => {
  const read = path => fetch(new URL(path, address)).then(answer => answer.text())
  const code = await read(/<script src="([^"]+)"/.exec(await read('/'))[1].replaceAll('&amp;', '&'))
  if (folder !== 'gallery') return
  for (const [, part] of code.matchAll(/"(\/gallery\/[^"]+\.bundle\?[^"]+)"/g)) await read(part)
}

/** Resolves with the page's address once it can be looked at. */
export const showPage = async (folder, port, environment) => {
  const server = spawn(process.execPath, [expo, 'start', '--localhost', '--port', String(port)], {
    cwd: `${root}${folder}`,
    env: { ...process.env, ...expoEnvironment, ...endWithParent, ...environment },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  server.on('exit', () => fail('The bundler has ended.'))

  // What the bundler says is of interest once something goes wrong: its first lines only repeat what is said here.
  let isShown = false
  server.stdout.on('data', text => {
    if (isShown || /error|unable|failed/i.test(text)) process.stdout.write(text)
  })

  console.log('Bundling …')
  const address = `http://localhost:${port}`
  const started = Date.now()
  while (!isShown) {
    try {
      await bundle(folder, address)
      isShown = true
    } catch {
      if (Date.now() - started > LIMIT_MS) fail('The page did not come up within two minutes.')
      await new Promise(resolve => setTimeout(resolve, 200))
    }
  }
  return address
}
