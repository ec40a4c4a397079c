// Types for functions that open a screen: they accept exactly the properties that the screen's component has.

import { type ComponentProps } from 'react'
import type { firstScreens } from '../registration/firstScreens'
import type { sessionScreens } from '../registration/sessionScreens'
import { type componentNames, type ScreenId } from './screenIds'

export type Props = Record<string, unknown>

type RegisteredScreens = typeof firstScreens & typeof sessionScreens

/**
 * The properties of the component that is registered for an id, except `componentId`, which the navigation shell sets.
 * `never` forbids that one, and also keeps the type from being empty: TypeScript lets an empty object type accept any
 * property.
 */
export type PropsOf<Id extends ScreenId> = Omit<
  ComponentProps<RegisteredScreens[(typeof componentNames)[Id] & keyof RegisteredScreens]>,
  'componentId'
> & { componentId?: never }

/** The arguments of a function that opens a screen. They are optional if all properties of the screen are. */
export type ArgumentsFor<Id extends ScreenId> =
  {} extends PropsOf<Id> ? [passProps?: PropsOf<Id>] : [passProps: PropsOf<Id>]
