// Measures the time from opening the address to a visible Login, and compares it with two other pages: a bare one with only
// React, react-native-web and one text, and an empty app, which also loads most of the app's libraries.
import { type Folder } from '../e2e/serve'
import { median, openMeasuredPage, ROUNDS } from './measuredPage'

const MOST_TIMES = 2

const measure = async (folder: Folder) => {
  const { takenTime, close } = await openMeasuredPage(folder, `takeTime(() => findText('Log in'))`)
  const duration = await takenTime()
  await close()
  return duration
}

const compare = async () => {
  const durations = { bare: [] as number[], empty: [] as number[], app: [] as number[] }
  for (let round = 0; round < ROUNDS; round++) {
    durations.bare.push(await measure('scripts/barePage'))
    durations.empty.push(await measure('scripts/emptyApp'))
    durations.app.push(await measure('app'))
  }

  const [bare, empty, app] = [median(durations.bare), median(durations.empty), median(durations.app)]
  console.log(`Login: ${app.toFixed(0)} ms, the median of ${ROUNDS}`)
  console.log(`Bare page: ${bare.toFixed(0)} ms; Login takes ${(app / bare).toFixed(2)} times as long`)
  console.log(
    `Empty app: ${empty.toFixed(0)} ms; Login takes ${(app / empty).toFixed(2)} times as long (up to ${MOST_TIMES} is fine)`,
  )
  if (app > MOST_TIMES * empty) process.exitCode = 1
}

void compare()
