import { StyleSheet, View } from 'react-native'
import { DoublePressShield } from './DoublePressShield'
import { escapeKey } from './escapeKey'
import { goBack } from './goBack'
import { interceptsTouches } from './itemOptions'
import type { ComponentItem } from './model/items'
import { Page } from './page/Page'
import { Region } from './Region'
import { useRegistered } from './Registered'

const styles = StyleSheet.create({ fill: { flex: 1 } })

const closingKey = escapeKey(goBack)

/**
 * Renders an overlay above the whole app. With the option `interceptTouches` nothing below can be used, and Escape closes the
 * overlay. Others, such as banners, take only the touches on what they show.
 */
export const OverlayView = ({ overlay, isCovered }: { overlay: ComponentItem; isCovered: boolean }) => {
  // While its code is loading, an overlay shows nothing: the background of an empty page would hide the app.
  const isLoaded = useRegistered(overlay.name) !== undefined
  const page = isLoaded && <Page item={overlay} isVisible />
  if (!interceptsTouches(overlay))
    return (
      <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {page}
      </View>
    )
  return (
    <View style={StyleSheet.absoluteFill} {...closingKey}>
      <Region isCovered={isCovered} style={styles.fill}>
        {page}
        {/* In the region, so that a press on the shield leaves the focus there. */}
        <DoublePressShield />
      </Region>
    </View>
  )
}
