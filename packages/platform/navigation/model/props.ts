import type { Props } from '../types'
import { changeItems } from './changeItems'
import { allItems } from './findItems'
import type { ShellState } from './items'

/** A prop that is changed to undefined is removed. */
const mergeProps = (props: Props, changes: Props): Props =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== undefined))

const hasComponent = (state: ShellState, id: string) =>
  allItems(state).some(item => item.kind === 'component' && item.id === id)

/** Changes props of all components with this id. If there is none, the changes wait for the next one. */
export const withProps = (state: ShellState, id: string, changes: Props): ShellState => {
  if (hasComponent(state, id))
    return changeItems(state, item =>
      item.kind === 'component' && item.id === id
        ? { ...item, passProps: mergeProps(item.passProps, changes) }
        : item,
    )
  const { pendingProps } = state
  return { ...state, pendingProps: { ...pendingProps, [id]: mergeProps(pendingProps[id] ?? {}, changes) } }
}

/** Gives pending props to the components that were added since. What a component was added with is newer, and overrides them. */
export const deliverPendingProps = (state: ShellState): ShellState => {
  const { pendingProps } = state
  const delivered = changeItems(state, item =>
    item.kind === 'component' && item.id in pendingProps
      ? { ...item, passProps: { ...pendingProps[item.id], ...item.passProps } }
      : item,
  )
  // `changeItems` returns the same state if no component has got anything.
  if (delivered === state) return state
  const stillPending = Object.entries(pendingProps).filter(([id]) => !hasComponent(state, id))
  return { ...delivered, pendingProps: Object.fromEntries(stillPending) }
}
