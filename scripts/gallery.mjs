// Shows everything that screens are made of, in the browser.
import { spawn } from 'node:child_process'
import { expo, expoEnvironment, prepare, root } from './prepare.mjs'

prepare()
const port = process.env.PORT ?? '8082'
console.log(`The gallery comes up at http://localhost:${port}`)
spawn(process.execPath, [expo, 'start', '--localhost', '--port', port], {
  cwd: `${root}gallery`,
  env: { ...process.env, ...expoEnvironment },
  stdio: 'inherit',
})
