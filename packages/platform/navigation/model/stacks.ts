import { changeItems } from './changeItems'
import { allItems, notShownError } from './findItems'
import type { ComponentItem, ShellState } from './items'

// What the app can do with a stack. `id` is the stack's own id, or that of any screen on it. Without such a stack, an error is
// thrown.

const changeScreens = (
  state: ShellState,
  id: string,
  change: (screens: ComponentItem[]) => ComponentItem[],
) => {
  const stack = allItems(state)
    .filter(item => item.kind === 'stack')
    .find(each => each.id === id || each.children.some(screen => screen.id === id))
  if (!stack) throw notShownError(id)
  const children = change(stack.children)
  if (children === stack.children) return state
  return changeItems(state, item => (item === stack ? { ...stack, children } : item))
}

/** With `replacesSameId`, screens on the stack with the same id as the new one are removed. */
export const withPushedScreen = (
  state: ShellState,
  id: string,
  newScreen: ComponentItem,
  { replacesSameId }: { replacesSameId: boolean },
) =>
  changeScreens(state, id, screens => [
    ...screens.filter(screen => !replacesSameId || screen.id !== newScreen.id),
    newScreen,
  ])

/** Does nothing if the stack has only one screen. */
export const withoutTopScreen = (state: ShellState, id: string) =>
  changeScreens(state, id, screens => (screens.length > 1 ? screens.slice(0, -1) : screens))

/** Removes all screens above the one with this id. Throws an error if that is only the id of the stack. */
export const withoutScreensAbove = (state: ShellState, screenId: string) =>
  changeScreens(state, screenId, screens => {
    const index = screens.findLastIndex(({ id }) => id === screenId)
    if (index < 0) throw notShownError(screenId)
    return screens.slice(0, index + 1)
  })

export const withFirstScreenOnly = (state: ShellState, id: string) =>
  changeScreens(state, id, screens => screens.slice(0, 1))

/** Replaces all screens on the stack. */
export const withOtherScreens = (state: ShellState, id: string, newScreens: ComponentItem[]) => {
  if (!newScreens.length) throw new Error('A stack needs a screen')
  return changeScreens(state, id, () => newScreens)
}
