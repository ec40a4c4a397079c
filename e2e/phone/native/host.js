// What React Native's host gives to the engine of a phone: timers, and a place for errors. It tells the test by printed
// lines what has happened, and the test tells it when time has passed.
var phone = (() => {
  const { print, setTimeout: addTask } = globalThis
  const tell = message => print(`#${JSON.stringify(message)}`)
  const fail = error => tell({ error: String(error?.stack ?? error) })
  const guard = work => {
    try {
      work()
    } catch (error) {
      fail(error)
    }
  }

  const timers = new Map()
  let lastTimer = 0
  const addTimer = (callback, delay, interval) => {
    timers.set(++lastTimer, { callback, due: Date.now() + (Number(delay) || 0), interval })
    return lastTimer
  }
  const removeTimer = id => void timers.delete(id)
  const runTimer = id => {
    const timer = timers.get(id)
    if (!timer) return
    if (timer.interval === undefined) timers.delete(id)
    else timer.due = Date.now() + timer.interval
    guard(timer.callback)
  }

  Object.assign(globalThis, {
    setTimeout: (callback, delay, ...given) => addTimer(() => callback(...given), delay),
    setInterval: (callback, delay, ...given) => addTimer(() => callback(...given), delay, delay),
    requestAnimationFrame: callback => addTimer(() => callback(Date.now()), 16),
    clearTimeout: removeTimer,
    clearInterval: removeTimer,
    cancelAnimationFrame: removeTimer,
    nativeLoggingHook: () => {},
    // Gets all that is thrown or logged as an error, also what the app has caught while it was drawn.
    RN$handleException: error => {
      fail(error)
      return true
    },
  })
  HermesInternal.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => fail(error),
    onHandled: () => {},
  })

  return {
    acts: 0,
    tell,
    fail,
    guard,
    addTimer,
    /** Whatever else is asked for fails with its name, and the test with it, even if the app catches the error. */
    answering: (owner, members) =>
      new Proxy(members, {
        get: (_members, name) => {
          if (name in members || typeof name === 'symbol') return members[name]
          // No arrow function, since the app extends some of them as classes.
          return function () {
            const error = new Error(`e2e/phone/native has no answer for ${owner}.${name} yet`)
            fail(error)
            throw error
          }
        },
      }),
    /** Does what the test asks for, runs the timers that are due, and tells what is on the screen then. */
    run: work => {
      guard(work)
      const now = Date.now()
      const due = [...timers].filter(([, timer]) => timer.due <= now).sort(([, a], [, b]) => a.due - b.due)
      due.forEach(([id]) => addTask(() => runTimer(id)))
      addTask(() => {
        const next = Math.min(...[...timers.values()].map(timer => timer.due))
        tell({ screen: phone.look(), acts: phone.acts, rest: Math.max(0, next - Date.now()) })
      })
    },
  }
})()
