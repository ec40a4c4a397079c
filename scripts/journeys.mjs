// Runs files of journeys, as many at once as there are cores. Each takes 0.7 GB, so never more than six.
import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'

const atOnce = Math.min(availableParallelism(), 6)
spawn(
  process.execPath,
  [
    '--import',
    'tsx',
    '--test',
    '--test-force-exit',
    `--test-concurrency=${atOnce}`,
    ...process.argv.slice(2),
  ],
  { stdio: 'inherit' },
).on('exit', code => process.exit(code ?? 1))
