// Node's engine without what phones lack. Like the command line of their own engine, it runs each line of its input, then
// whatever that has put off.
import { createInterface } from 'node:readline'
import { createContext, runInContext } from 'node:vm'

const tasks = []
const context = createContext({
  print: text => process.stdout.write(`${text}\n`),
  setTimeout: task => void tasks.push(task),
  // Rejections are told below.
  HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
  TextEncoder,
  atob,
  btoa,
})
const world = runInContext('globalThis', context)

const lacking = [
  [world.Array, 'fromAsync'],
  [world.Array.prototype, 'toSorted'],
  [Object.getPrototypeOf(world.Uint8Array.prototype), 'toReversed toSorted with'],
  [world.Iterator?.prototype, 'drop every filter find flatMap forEach map reduce some take toArray'],
  [world.Map, 'groupBy'],
  [world.Object, 'groupBy'],
  [world.RegExp, 'escape'],
  [
    world.Intl,
    'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf',
  ],
  [
    world,
    'AsyncDisposableStack Atomics DisposableStack FinalizationRegistry Float16Array Iterator SharedArrayBuffer ' +
      'SuppressedError Temporal WebAssembly',
  ],
]
for (const [owner, names] of lacking) for (const name of names.split(' ')) delete owner?.[name]

// Phones read ISO 8601, and texts that begin with the name of a day.
const READABLE = /^\d{4}(-\S+)?( [\d:.]+Z?)?$|^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)\b/
const { parse } = world.Date
world.Date.parse = text => (READABLE.test(text) ? parse(text) : NaN)
world.Date = new Proxy(world.Date, {
  construct: (Real, given, target) =>
    Reflect.construct(
      Real,
      given.length === 1 && typeof given[0] === 'string' ? [Real.parse(given[0])] : given,
      target,
    ),
})

const run = async work => {
  try {
    work()
  } catch (error) {
    console.log(error)
  }
  await new Promise(setImmediate)
}
process.on('unhandledRejection', error => context.phone.fail(error))
for await (const line of createInterface({ input: process.stdin })) {
  await run(() => runInContext(line, context))
  while (tasks.length) await run(tasks.shift())
}
