// Runs all journeys, as many files at once as there are cores. Each takes 0.7 GB, so never more than eight.
import { spawn } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'

// These begin first. Otherwise one of them would go on alone in the end.
const LONGEST = ['bloodMeter', 'chat', 'profile', 'gallery', 'readings', 'insurance', 'insuranceCheck']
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
await Promise.all(Array.from({ length: Math.min(availableParallelism(), 8) }, runNext))
