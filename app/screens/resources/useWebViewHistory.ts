import { useState } from 'react'

/** The paths of the pages that a person has gone through. A new initial path takes the place of the page on show. */
export const useWebViewHistory = (initialPath: string) => {
  const [{ first, paths, action }, setHistory] = useState({
    first: initialPath,
    paths: [initialPath],
    /** What has led to the page on show. */
    action: 'REPLACE',
  })
  const go = (newPaths: string[], newAction: string) =>
    setHistory({ first: initialPath, paths: newPaths, action: newAction })
  if (first !== initialPath) go([...paths.slice(0, -1), initialPath], 'REPLACE')
  return {
    path: paths.at(-1)!,
    action,
    canGoBack: paths.length > 1,
    push: (path: string) => go([...paths, path], 'PUSH'),
    back: () => go(paths.slice(0, -1), 'POP'),
  }
}
