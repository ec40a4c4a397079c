// Checks everything, from types to journeys in a browser. Each part also runs alone: npm run <its name>.
import { spawn } from 'node:child_process'
import { availableParallelism, constants, setPriority } from 'node:os'
import { endWithParent } from './endWithParent.mjs'
import { npmCommand, prepare, root } from './prepare.mjs'

await prepare()

// What stands in one list runs one after the other. With enough cores the lists of a stage run side by side.
const stages = [
  [['types', 'lint', 'format:check'], ['unit'], ['bundle:web', 'bundle:gallery']],
  // Beside the journeys, the unit tests would take ten minutes in place of one, and some would fail.
  [['journeys'], ['native', 'bundle:android', 'bundle:ios', 'phones']],
]
// Without new bundles these would run old ones.
const BUNDLES_OF = { journeys: ['bundle:web', 'bundle:gallery'], phones: ['bundle:android', 'bundle:ios'] }
// The journeys take longest, and may fail on a busy machine. So these leave them the processor.
const PATIENT = ['native', 'bundle:android', 'bundle:ios', 'phones']
// Only a part that hangs takes so long, on any machine.
const LIMIT_MS = 60 * 60_000
// How the runners begin the line of a test, or a file of tests, that failed. Before Node 24 its own puts the reason below
// that line, between "---" and "...". From then on it writes "✖".
const FAILED_TEST = /^(FAIL | *not ok |✖ (?!failing tests)| +● (?!Console)).+(\n +---(\n .*)*?\n +\.{3}$)?/gm

let passed = 0
/** What there is to say of each part that has failed, by its name. */
const failed = new Map()

const run = name =>
  new Promise(resolve => {
    const started = Date.now()
    const child = spawn(...npmCommand('run', '--silent', name), {
      cwd: root,
      env: { ...process.env, ...endWithParent, FORCE_COLOR: '0' },
      shell: process.platform === 'win32',
      timeout: LIMIT_MS,
    })
    if (PATIENT.includes(name)) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL)
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', code => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1)
      console.log(`${code === 0 ? 'passed' : 'FAILED'}  ${name.padEnd(15)} ${seconds.padStart(6)} s`)
      if (code === 0) passed += 1
      else {
        failed.set(name, [name, ...new Set(output.match(FAILED_TEST))].join('\n  '))
        console.log(output)
      }
      resolve()
    })
  })

const runList = async list => {
  for (const name of list) {
    const hasBundles = !BUNDLES_OF[name]?.some(bundle => failed.has(bundle))
    if (hasBundles) await run(name)
  }
}

for (const lists of stages) {
  if (availableParallelism() <= 4) for (const list of lists) await runList(list)
  else await Promise.all(lists.map(runList))
}
if (failed.size) console.log(`What failed:\n${[...failed.values()].join('\n')}`)
console.log(`${passed} passed, ${failed.size} failed`)
process.exit(failed.size ? 1 : 0)
