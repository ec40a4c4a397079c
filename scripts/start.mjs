// Shows the app in the browser, with the local back end behind it.
import { spawn } from 'node:child_process'
import { connect } from 'node:net'
import { expo, expoEnvironment, fail, prepare, root } from './prepare.mjs'

const port = Number(process.env.PORT ?? 8081)
const BACKEND_PORTS = [3000, 3011]

const isTaken = taken =>
  new Promise(resolve => {
    const socket = connect(taken, 'localhost', () => {
      socket.destroy()
      resolve(true)
    })
    socket.on('error', () => resolve(false))
  })

if (!Number.isInteger(port) || port < 1 || port > 65535) fail(`PORT is not a port: ${process.env.PORT}`)
if (BACKEND_PORTS.includes(port))
  fail(`Port ${port} is the back end's. Choose another one: PORT=8082 npm start`)
for (const each of BACKEND_PORTS)
  if (await isTaken(each))
    fail(`Port ${each} is in use, and the back end needs it. Is the app running already?`)
if (await isTaken(port)) fail(`Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`)
prepare()

// Each child leads a group of its own, so that whatever it starts ends with it.
const ownGroup = process.platform !== 'win32'
const children = [
  { name: 'The back end', args: ['--import', 'tsx', 'main.ts'], cwd: 'backend' },
  { name: 'The app', args: [expo, 'start', '--localhost', '--port', String(port)], cwd: 'app' },
].map(({ name, args, cwd }) => {
  const child = spawn(process.execPath, args, {
    cwd: `${root}${cwd}`,
    env: { ...process.env, ...expoEnvironment },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: ownGroup,
  })
  child.on('exit', code => end(code || 1, `${name} has ended.`))
  return child
})

let isEnding = false
const end = (code, message) => {
  if (isEnding) return
  isEnding = true
  if (message) console.error(message)
  for (const { pid } of children) {
    try {
      process.kill(ownGroup ? -pid : pid, 'SIGTERM')
    } catch {
      // It has ended by itself.
    }
  }
  process.exit(code)
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end(0))

// What the bundler says is of interest once something goes wrong: its first lines only repeat what is said here.
const app = `http://localhost:${port}`
let isShown = false
children[1].stdout.on('data', text => {
  if (isShown || /error|unable|failed/i.test(text)) process.stdout.write(text)
})
children[0].stdout.pipe(process.stdout)

/** Asks for the page and its code, so that the first look at it doesn't wait for the bundler. */
const bundle = async () => {
  const page = await fetch(app).then(answer => answer.text())
  const code = /<script src="([^"]+)"/.exec(page)[1].replaceAll('&amp;', '&')
  await fetch(new URL(code, app)).then(answer => answer.arrayBuffer())
}
const started = Date.now()
while (!isShown) {
  try {
    await bundle()
    isShown = true
  } catch {
    if (Date.now() - started > 120_000) end(1, 'The app did not start within two minutes.')
    await new Promise(resolve => setTimeout(resolve, 200))
  }
}
console.log(`
App       ${app}
Back end  ${BACKEND_PORTS.map(each => `http://localhost:${each}`).join('  ')}

Log in with the password Sample-1234 as
  reversal@example.com      diabetes@example.com    nonclinical@example.com
  spanish@example.com       applicant@example.com

Ctrl-C ends it all.`)
