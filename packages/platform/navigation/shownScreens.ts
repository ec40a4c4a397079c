import { componentsOf } from './model/findItems'
import { shellState } from './shellState'

const modalComponents = () => shellState.get().modals.flatMap(componentsOf)

/** The ids of the screens in all open modals, the topmost modal last. */
export const openModalIds = () => modalComponents().map(({ id }) => id)

/** The key of the topmost modal. Several modals may have the same id, but never the same key. */
export const topModalKey = () => shellState.get().modals.at(-1)?.key

/** Returns `openModalIds`, and renders the calling component again when they change. */
export const useOpenModalIds = () => {
  shellState.use()
  return openModalIds()
}

/** The props of the screen with this id, if it is in an open modal. */
export const propsOfModal = (id: string) => modalComponents().find(each => each.id === id)?.passProps

/** Whether a screen with this id is in the root, visible or not. */
export const isInRoot = (id?: string) => {
  const { root } = shellState.get()
  return !!root && componentsOf(root).some(each => each.id === id)
}
