import { useEffect, useReducer, useState } from 'react'
import { FETCH_TIMEOUT_MS } from '../../api/request'

/** The page is shown together, at the latest after this time. */
const LONGEST_WAIT_MS = FETCH_TIMEOUT_MS + 1000

/** Whether all awaited sections have reported. Once loaded, the page stays so. */
export const usePageLoaded = (awaited: string[], areFlagsRead: boolean) => {
  const [reported, report] = useReducer((names: string[], name: string) => [...names, name], [])
  const [isLoaded, setLoaded] = useState(false)
  if (!isLoaded && areFlagsRead && awaited.every(name => reported.includes(name))) setLoaded(true)
  useEffect(() => {
    if (isLoaded) return
    const timer = setTimeout(() => setLoaded(true), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [isLoaded])
  return { isLoaded, report }
}
