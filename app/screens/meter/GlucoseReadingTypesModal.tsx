import { GlucoseReadingTypes } from '@zelto/experiences/zeltoMeter/GlucoseReadingTypes'
import { MeterScreen } from '@zelto/experiences/zeltoMeter/MeterScreen'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { StyleSheet, View } from 'react-native'
import { useModalScreen } from '../../navigation/screenTracking'

// Below the close button.
const styles = StyleSheet.create({ content: { flex: 1, paddingTop: 24 } })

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
