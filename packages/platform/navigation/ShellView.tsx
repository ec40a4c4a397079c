import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from '../safeArea'
import { DoublePressShield } from './DoublePressShield'
import { escapeKey } from './escapeKey'
import { handleHardwareBack } from './hardwareBack'
import { ItemView } from './ItemView'
import { keepFocus } from './keepFocus'
import { notifyLaunched } from './launch'
import type { Item } from './model'
import { Page } from './Page'
import { Region } from './Region'
import { ScreenName } from './ScreenName'
import { Screens } from './Screens'
import { goBack, removeClosedScreen, shell, useOptionsOf } from './shell'

const styles = StyleSheet.create({ fill: { flex: 1 } })

const closingKey = escapeKey(goBack)

/** Renders the whole app: the root, the modals above it, and the overlays above both. */
export const ShellView = () => {
  const { root, modals, overlays } = shell.use()
  const optionsOf = useOptionsOf()
  const modalOptionsOf = (item: Item) =>
    item.kind === 'stack' ? (item.options.modal ?? optionsOf(item.children[0]!).modal) : optionsOf(item).modal
  const isTransparent = (item: Item) => modalOptionsOf(item)?.overCurrentContent === true

  useEffect(() => {
    notifyLaunched()
    return handleHardwareBack()
  }, [])
  useEffect(() => keepFocus(), [])

  const layers = useMemo(() => (root ? [root, ...modals] : []), [root, modals])
  const lowestVisible = layers.findLastIndex((layer, index) => index === 0 || !isTransparent(layer))
  const interceptsTouches = overlays.map(overlay => optionsOf(overlay).overlay?.interceptTouches === true)
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={StyleSheet.absoluteFill}>
      <Region isCovered={interceptsTouches.includes(true)} style={StyleSheet.absoluteFill}>
        {layers.length ? (
          <Screens
            items={layers}
            animation="rise"
            isTransparent={isTransparent}
            isFromSide={item => modalOptionsOf(item)?.fromSide === true}
            staysUpright={item => optionsOf(item).staysUpright === true}
            onClosed={removeClosedScreen}
          >
            {(layer, index) => <ItemView item={layer} isVisible={index >= lowestVisible} />}
          </Screens>
        ) : null}
      </Region>
      {overlays.map((overlay, index) => {
        const page = <Page item={overlay} isVisible isOverlay />
        return interceptsTouches[index] ? (
          <View key={overlay.key} style={StyleSheet.absoluteFill} {...closingKey}>
            <Region isCovered={interceptsTouches.includes(true, index + 1)} style={styles.fill}>
              {page}
              {/* Within the region, so that the press leaves the focus there. */}
              <DoublePressShield />
            </Region>
          </View>
        ) : (
          <View key={overlay.key} style={StyleSheet.absoluteFill} pointerEvents="box-none">
            {page}
          </View>
        )
      })}
      <ScreenName />
    </SafeAreaProvider>
  )
}
