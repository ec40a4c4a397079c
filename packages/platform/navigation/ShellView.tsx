import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from '../safeArea'
import { followHardwareBack } from './hardwareBack'
import { ItemView } from './ItemView'
import { tellLaunched } from './launch'
import type { Item } from './model'
import { Page } from './Page'
import { Region } from './Region'
import { Screens } from './Screens'
import { closeAsSystemDid, shell, useOptionsOf } from './shell'

/** The whole app: the root, its modals above it, the overlays above both. */
export const ShellView = () => {
  const { root, modals, overlays } = shell.use()
  const optionsOf = useOptionsOf()
  const isSeeThrough = (item: Item) => {
    const said =
      item.kind === 'stack'
        ? (item.options.modal ?? optionsOf(item.children[0]!).modal)
        : optionsOf(item).modal
    return said?.overCurrentContent === true
  }

  useEffect(() => {
    tellLaunched()
    return followHardwareBack()
  }, [])

  const layers = useMemo(() => (root ? [root, ...modals] : []), [root, modals])
  const lowestInSight = layers.findLastIndex((layer, place) => place === 0 || !isSeeThrough(layer))
  const takesTouches = overlays.map(overlay => optionsOf(overlay).overlay?.interceptTouches === true)
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={StyleSheet.absoluteFill}>
      <Region isCovered={takesTouches.includes(true)} style={StyleSheet.absoluteFill}>
        {layers.length ? (
          <Screens items={layers} arrival="rise" isSeeThrough={isSeeThrough} onClosed={closeAsSystemDid}>
            {(layer, place) => <ItemView item={layer} isInSight={place >= lowestInSight} />}
          </Screens>
        ) : null}
      </Region>
      {overlays.map((overlay, place) => (
        <View
          key={overlay.key}
          style={StyleSheet.absoluteFill}
          pointerEvents={takesTouches[place] ? 'auto' : 'box-none'}
        >
          <Page item={overlay} isInSight isOverlay />
        </View>
      ))}
    </SafeAreaProvider>
  )
}
