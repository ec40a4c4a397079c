import { useDarkStatusBar } from '@zelto/platform/navigation'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { type Ref } from 'react'
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native'
import { type BiomarkerReading, getBandColor, ReadingsBand } from './BiomarkerHeader'

const styles = StyleSheet.create({ content: { flexGrow: 1 }, clock: { position: 'absolute' } })

interface Props extends ViewProps {
  /** The view with the readings and the children. */
  ref?: Ref<View>
  /** The readings that the page is about. Without any it has no band. */
  readings: BiomarkerReading[]
  /** Whether the page tells the patient to call 911. */
  isEmergency: boolean
}

/**
 * A page that scrolls, and begins with readings on a coloured band. On phones it fills the safe area, and the band goes beyond that: to
 * both sides of the window, and up below the clock. There its colour stays while the page scrolls, so that no text lies behind the clock.
 */
export const ReadingsPage = ({ readings, isEmergency, children, style, ...content }: Props) => {
  const { top, left, right } = useSafeAreaInsets()
  const band = { readings, isEmergency }
  const hasBand = readings.length > 0
  useDarkStatusBar(hasBand)
  return (
    <>
      {/* With `tabIndex`, people can scroll the page by keyboard. */}
      <ScrollView
        tabIndex={0}
        style={{ marginLeft: -left, marginRight: -right }}
        contentContainerStyle={styles.content}
      >
        <View {...content} style={[styles.content, style]}>
          {hasBand && <ReadingsBand {...band} />}
          {children}
        </View>
      </ScrollView>
      {hasBand && (
        <View
          style={[
            styles.clock,
            { top: -top, left: -left, right: -right, height: top, backgroundColor: getBandColor(band) },
          ]}
        />
      )}
    </>
  )
}
