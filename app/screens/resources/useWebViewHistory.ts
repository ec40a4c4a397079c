import { useState } from 'react'

/** Remembers the paths of the pages that a person has opened. If `initialPath` changes, it replaces the current page. */
export const useWebViewHistory = (initialPath: string) => {
  const [{ first, paths, action }, setHistory] = useState({
    first: initialPath,
    paths: [initialPath],
    /** How the person has come to the current page. */
    action: 'REPLACE',
  })
  const changeTo = (newPaths: string[], newAction: string) =>
    setHistory({ first: initialPath, paths: newPaths, action: newAction })
  if (first !== initialPath) changeTo([...paths.slice(0, -1), initialPath], 'REPLACE')
  return {
    path: paths.at(-1)!,
    action,
    canGoBack: paths.length > 1,
    push: (path: string) => changeTo([...paths, path], 'PUSH'),
    back: () => changeTo(paths.slice(0, -1), 'POP'),
  }
}
