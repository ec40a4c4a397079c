// Runs all journeys, as many files at once as there are cores. Each takes 0.7 GB, so never more than six.
import { spawn } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'

const atOnce = Math.min(availableParallelism(), 6)
// On Windows neither the shell nor Node 20 would read "e2e/*.test.ts".
const files = readdirSync('e2e').filter(name => name.endsWith('.test.ts'))
spawn(
  process.execPath,
  [
    '--import',
    'tsx',
    '--test',
    '--test-force-exit',
    `--test-concurrency=${atOnce}`,
    ...files.map(name => `e2e/${name}`),
  ],
  { stdio: 'inherit' },
).on('exit', code => process.exit(code ?? 1))
