import { GlucoseReadingTypes } from '@zelto/experiences/zeltoMeter/GlucoseReadingTypes'
import { MeterScreen } from '@zelto/experiences/zeltoMeter/MeterScreen'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { StyleSheet, View } from 'react-native'
import { useModalScreen } from '../../navigation/screenTracking'

// Leaves room for the close button above the content.
const styles = StyleSheet.create({ content: { flex: 1, paddingTop: 24 } })

/** Explains the types of glucose readings, such as "fasting". */
const GlucoseReadingTypesModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  return (
    <MeterScreen onClose={useCloseScreen()}>
      <View style={styles.content}>
        <GlucoseReadingTypes />
      </View>
    </MeterScreen>
  )
}
GlucoseReadingTypesModal.options = { topBar: { visible: false } }

export default GlucoseReadingTypesModal
