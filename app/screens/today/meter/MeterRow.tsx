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

/** The patient's blood meter, or the offer to pair one. */
export const MeterRow = ({ allLoaded }: SectionProps) => {
  const hasMeter = useSelector(selectUserHasZeltoMeterDevice)
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const isCalloutOffered = useSelector(selectShowPairDeviceCallout)
  if (!allLoaded) return null
  const isSynced = hasMeter && isPaired
  // The callout, which is only for people with a meter, makes the same offer.
  if (!isSynced && hasMeter && isCalloutOffered) return null
  return (
    <GutterView fills={false} style={styles.row}>
      {isSynced ? <ZeltoMeterSync /> : <ZeltoMeterPair />}
    </GutterView>
  )
}
