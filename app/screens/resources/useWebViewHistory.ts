import { useState } from 'react'

/** Remembers the paths of the pages that a person has opened. If `initialPath` changes, it replaces the current page. */
export const useWebViewHistory = (initialPath: string) => {
  const [history, setHistory] = useState({ initialPath, paths: [initialPath], isJustOpened: true })
  const { paths, isJustOpened } = history
  if (history.initialPath !== initialPath)
    setHistory({ initialPath, paths: [...paths.slice(0, -1), initialPath], isJustOpened: true })

  const changePaths = (newPaths: string[]) =>
    setHistory({ initialPath, paths: newPaths, isJustOpened: false })
  return {
    path: paths.at(-1)!,
    /** Whether the person still sees the page with the `initialPath`, and hasn't opened another one since. */
    isJustOpened,
    canGoBack: paths.length > 1,
    push: (path: string) => changePaths([...paths, path]),
    back: () => changePaths(paths.slice(0, -1)),
  }
}
