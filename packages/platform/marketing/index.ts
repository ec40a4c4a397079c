import { requireNativeView, requireOptionalNativeModule } from 'expo'
import type { ComponentType } from 'react'
import type { BrazeViewProps, Marketing } from './types'

const MODULE = 'Braze'

/** The native module, which some builds lack. It has the same functions as `Marketing`. */
const nativeModule = () => requireOptionalNativeModule<Marketing>(MODULE)

export const marketing: Marketing = {
  changeUser: async id => nativeModule()?.changeUser(id),
  logCustomEvent: async (name, properties) => nativeModule()?.logCustomEvent(name, properties),
}

/** Shows the messages. Without the native module there are none. */
export const BrazeView: ComponentType<BrazeViewProps> = nativeModule()
  ? requireNativeView(MODULE, 'BrazeView')
  : () => null
