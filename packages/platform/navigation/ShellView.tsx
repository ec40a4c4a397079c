/*
 * Draws what `shellState` holds, from bottom to top: the root and the modals in one `Screens`,
 * then the overlays in the order of their array. A change of that state renders it again, and
 * nothing is drawn below the overlays until there is a root. What lies under an overlay that
 * intercepts touches is covered but stays mounted.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from '../safeArea'
import { keepFocus } from './focus/keepFocus'
import { handleHardwareBack } from './hardwareBack'
import { interceptsTouches, useOptionsOf } from './itemOptions'
import { ItemView } from './ItemView'
import { LatePressShield } from './LatePressShield'
import { notifyLaunched } from './launch'
import type { Item } from './model/items'
import { OverlayView } from './OverlayView'
import { Region } from './Region'
import { ScreenNameAnnouncer } from './ScreenNameAnnouncer'
import type { StackedScreen } from './sharedTypes'
import { shellState, withdrawnKey } from './shellState'
import { Screens } from './stack/Screens'

/** Renders the whole app: the root, the modals above it, and the overlays above both. */
export const ShellView = () => {
  const { root, modals, overlays } = shellState.use()
  const withdrawn = withdrawnKey.use()
  // Keeps the value of the first render. As long as `withdrawn` equals it there is no shield, and
  // each new value, being the shield's `key`, mounts a fresh one.
  const [withdrawnBefore] = useState(withdrawn)
  const optionsOf = useOptionsOf()

  useEffect(notifyLaunched, [])
  useEffect(handleHardwareBack, [])
  useEffect(keepFocus, [])

  const toScreen = (item: Item): StackedScreen => {
    // `modal` is an option of screens, so a stack comes in as its first screen asks for.
    const firstScreen = item.kind === 'stack' ? item.children[0]! : item
    // Relies on a stack having at least one child.
    const { modal } = optionsOf(firstScreen)
    const modalAnimation = modal?.fromSide ? 'fromSide' : 'rise'
    return {
      key: item.key,
      animation: item === root ? 'fade' : modalAnimation,
      canSwipeBack: modal?.fromSide,
      render: ({ isVisible }) => <ItemView item={item} isVisible={isVisible} />,
    }
  }
  // With two overlays of which only the upper one intercepts touches, the lower one and the
  // screens are covered.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={StyleSheet.absoluteFill}>
      <Region isCovered={overlays.some(interceptsTouches)} style={StyleSheet.absoluteFill}>
        {root && <Screens screens={[root, ...modals].map(toScreen)} />}
        {withdrawn !== withdrawnBefore && <LatePressShield holdsBack key={withdrawn} />}
      </Region>
      {overlays.map((overlay, index) => (
        <OverlayView
          key={overlay.key}
          overlay={overlay}
          isCovered={overlays.slice(index + 1).some(interceptsTouches)}
        />
      ))}
      <ScreenNameAnnouncer />
    </SafeAreaProvider>
  )
}
