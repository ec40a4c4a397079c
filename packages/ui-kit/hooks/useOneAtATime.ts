import { useRef, useState } from 'react'

/** Does nothing while an action that was started by it is still running. */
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
