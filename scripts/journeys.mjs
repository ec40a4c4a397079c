// Runs all journeys, several files at once.
import { spawn } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { availableParallelism, freemem } from 'node:os'

// A file keeps only half a core busy, because journeys wait for answers most of the time.
const FILES_FOR_EACH_CORE = 1.5
const MEMORY_OF_FILE = 0.7e9
// So many have always fitted, also where the system keeps little memory free.
const FEWEST_FOR_MEMORY = 8
const filesAtOnce = Math.min(
  Math.ceil(availableParallelism() * FILES_FOR_EACH_CORE),
  Math.max(FEWEST_FOR_MEMORY, Math.floor(freemem() / MEMORY_OF_FILE)),
)

// These begin first. Otherwise one of them would go on alone in the end.
const LONGEST = [
  'profile',
  'meterReadings',
  'chat',
  'readings',
  'insurance',
  'insuranceCheck',
  'settings',
  'gallery',
  'bloodMeter',
]
const all = readdirSync('e2e').filter(name => name.endsWith('.test.ts'))
const waiting = [...new Set([...LONGEST.map(name => `${name}.test.ts`), ...all])]

const run = name =>
  new Promise(resolve => {
    const started = Date.now()
    const child = spawn(process.execPath, ['--import', 'tsx', '--test-force-exit', `e2e/${name}`])
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', code => {
      if (code !== 0) process.exitCode = 1
      console.log(`# ${name}: ${((Date.now() - started) / 1000).toFixed(1)} s\n${output}`)
      resolve()
    })
  })

const runNext = async () => {
  for (let name = waiting.shift(); name; name = waiting.shift()) await run(name)
}
await Promise.all(Array.from({ length: filesAtOnce }, runNext))
