import { useState } from 'react'

/** How the person has come to the current page: by a link to the screen itself, by a link of another page, or by "back". */
type Action = 'REPLACE' | 'PUSH' | 'POP'

/** Remembers the paths of the pages that a person has opened. If `initialPath` changes, it replaces the current page. */
export const useWebViewHistory = (initialPath: string) => {
  const [{ first, paths, action }, setHistory] = useState({
    first: initialPath,
    paths: [initialPath],
    action: 'REPLACE' as Action,
  })
  const changeTo = (newPaths: string[], newAction: Action) =>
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
