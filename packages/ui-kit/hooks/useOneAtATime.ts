import { useRef, useState } from 'react'

/** `run` runs an action, unless the action of an earlier call is still running: then it does nothing. */
export const useOneAtATime = () => {
  const isBusy = useRef(false)
  const [isRunning, setRunning] = useState(false)
  const run = async (action: () => unknown) => {
    if (isBusy.current) return
    isBusy.current = true
    setRunning(true)
    try {
      await action()
    } finally {
      isBusy.current = false
      setRunning(false)
    }
  }
  return { run, isRunning }
}
