import {
  dismissModal,
  dismissOverlay,
  isInRoot,
  pop,
  push,
  showModal,
  showOverlay,
} from '@zelto/platform/navigation'
import { type ComponentProps } from 'react'
import type { firstScreens } from '../registration/firstScreens'
import type { sessionScreens } from '../registration/sessionScreens'
import { type ModalId, modalKindOf } from './modalTable'
import { screen } from './rootLayout'
import {
  type componentNames,
  CONTACT_SUPPORT_SCREEN_ID,
  REQUEST_SUPPLIES_SCREEN_ID,
  type ScreenId,
} from './screenIds'

// Builders for the navigate and dismiss functions, so that most of those are a single line.

export type Props = Record<string, unknown>

type Screens = typeof firstScreens & typeof sessionScreens

/**
 * What the registered component takes, but for the id, which the shell gives it. Without any name the type would be empty,
 * and the compiler lets an empty type take everything.
 */
export type PropsOf<Id extends ScreenId> = Omit<
  ComponentProps<Screens[(typeof componentNames)[Id] & keyof Screens]>,
  'componentId'
> & { componentId?: never }

/** For functions that open the screen: without arguments, if it can do without properties. */
export type ArgumentsFor<Id extends ScreenId> =
  {} extends PropsOf<Id> ? [passProps?: PropsOf<Id>] : [passProps: PropsOf<Id>]

const GUARD_MS = 250
const recentlyOpened = new Set<string>()

/** Gives false for the second press of a double one. */
const mayOpen = (key: string) => {
  if (recentlyOpened.has(key)) return false
  recentlyOpened.add(key)
  setTimeout(() => recentlyOpened.delete(key), GUARD_MS)
  return true
}

/**
 * They send what was typed, and keep it until then. So a new one takes the place of one that was left half filled, which
 * could else be sent, too.
 */
const sendingForms: (string | undefined)[] = [CONTACT_SUPPORT_SCREEN_ID, REQUEST_SUPPLIES_SCREEN_ID]

/** Resolves to "" for the second press of a double one. `stackId` is the id of the stack, or of any screen on it. */
export const pushOnce = async (stackId: string, node: ReturnType<typeof screen>): Promise<string> => {
  const { id } = node.component
  if (!mayOpen(`${stackId} ${id}`) && isInRoot(id)) return ''
  return push(stackId, node, { replacesSameId: sendingForms.includes(id) })
}

export const pushes =
  <Id extends ScreenId>(stackId: string, id: Id) =>
  (...[passProps]: ArgumentsFor<Id>): Promise<string> =>
    pushOnce(stackId, screen(id, passProps))

/** Takes the top screen off the stack. */
export const pops = (stackId: string) => () => pop(stackId)

/** Opens a modal the way `modalTable` says. A press that the guard drops resolves to "". */
export const openModal = async (id: ModalId, passProps?: Props, guardKey: string = id): Promise<string> => {
  const { hasTopBar, isGuarded } = modalKindOf(id)
  if (isGuarded && !mayOpen(guardKey)) return ''
  const modal = screen(id, passProps)
  return showModal(hasTopBar ? { stack: { children: [modal] } } : modal)
}

export const opensModal =
  <Id extends ModalId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>): Promise<string> =>
    openModal(id, passProps)

export const opensOverlay =
  <Id extends ScreenId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>): Promise<string> =>
    showOverlay(screen(id, passProps))

export const dismissesModal = (id: ModalId) => () => dismissModal(id)
export const dismissesOverlay = (id: ScreenId) => () => dismissOverlay(id)
