import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { StyleSheet } from 'react-native'
import { useSelector } from '../../../store/hooks'
import { selectShowPairDeviceCallout } from '../../../store/slices/appPreferences'
import { selectUserHasZeltoMeterDevice } from '../../../store/slices/user'
import { selectIsZeltoMeterPaired } from '../../../store/slices/zeltoMeter'
import { type SectionProps } from '../useSectionLoad'
import { ZeltoMeterPair } from './ZeltoMeterPair'
import { ZeltoMeterSync } from './ZeltoMeterSync'

const styles = StyleSheet.create({ row: { gap: Space[5] } })

/**
 * The section of Today for the blood meter. Patients with a paired meter can sync it. All others can pair one, also those whose
 * profile doesn't mention a meter.
 */
export const MeterRow = ({ allLoaded }: SectionProps) => {
  const hasMeter = useSelector(selectUserHasZeltoMeterDevice)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const isCalloutOn = useSelector(selectShowPairDeviceCallout)

  const canSync = hasMeter && isPaired
  // The `PairingCallout` below then has the same button.
  const isOfferedByCallout = isCalloutOn && hasMeter && !isPaired
  if (!allLoaded || isOfferedByCallout) return null
  return (
    <GutterView fills={false} style={styles.row}>
      {canSync ? <ZeltoMeterSync /> : <ZeltoMeterPair />}
    </GutterView>
  )
}
