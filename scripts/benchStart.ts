// Measures the time from opening the address to a visible Login, and compares it with two other pages: a bare one with only
// React, react-native-web and one text, and an empty app, which also loads most of the app's libraries.
import { median, ROUNDS, startSites } from './measuring'

const MOST_TIMES = 2

const FOLDERS = ['scripts/barePage', 'scripts/emptyApp', 'app'] as const

const compare = async () => {
  const sites = await startSites(...FOLDERS)
  const durations = FOLDERS.map(() => [] as number[])
  for (let round = 0; round < ROUNDS; round++)
    for (const [index, folder] of FOLDERS.entries()) {
      const { duration, close } = await sites.open(folder, `takeTime(() => findText('Log in'))`)
      durations[index]!.push(await duration())
      await close()
    }
  await sites.close()

  const [bare, empty, app] = durations.map(median) as [number, number, number]
  console.log(`Login: ${app.toFixed(0)} ms, the median of ${ROUNDS}`)
  console.log(`Bare page: ${bare.toFixed(0)} ms; Login takes ${(app / bare).toFixed(2)} times as long`)
  console.log(
    `Empty app: ${empty.toFixed(0)} ms; Login takes ${(app / empty).toFixed(2)} times as long (up to ${MOST_TIMES} is fine)`,
  )
  if (app > MOST_TIMES * empty) process.exitCode = 1
}

void compare()
