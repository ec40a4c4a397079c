import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CheckedInsuranceCardIcon, PhoneActionEmailIcon } from '@zelto/icons/handDrawn/insurance'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { messages } from '@zelto/translations/enrollment'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { CameraButton } from './CameraButton'
import { CameraWindow } from './CameraWindow'
import { InsuranceHeading2 } from './deviceStyles'
import { InsuranceForm, type InsuranceFormProps } from './InsuranceForm'
import { NoInsuranceCardLink } from './NoInsuranceCardLink'
import { Paragraph } from './Paragraph'
import { type Photos } from './scannerFlow'

const styles = StyleSheet.create({
  // As wide as the form, also on a phone that lies on its side.
  screen: { alignSelf: 'center', gap: 24, width: '100%', maxWidth: 425 },
  centred: { alignItems: 'center' },
  sides: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  processing: { alignItems: 'center', justifyContent: 'center', gap: 16 },
})

interface Props extends Omit<
  InsuranceFormProps,
  'editable' | 'subheader' | 'displayValidateButton' | 'onSkip' | 'onRetry'
> {
  onRetry: () => void
  onIssue: () => void
  setFrontImage: (photo: string) => void
  setBackImage: (photo: string) => void
  frontImage: string
  backImage: string
  isProcessing: boolean
}

/** Both sides of the card are photographed. Then the person checks what was read. */
export const CaptureInsuranceCard = ({
  onIssue,
  setFrontImage,
  setBackImage,
  frontImage,
  backImage,
  isProcessing,
  onContinue,
  onRetry,
  ...form
}: Props) => {
  const { card, error } = form
  const { height } = useWindowDimensions()
  const [side, setSide] = useState<keyof Photos>()
  const loading = useMessageText(messages.loadingMessage)
  const review = useMessageText(messages.reviewInsuranceInfo)
  const isScanned = !error && !!(card.insuranceMemberId || card.insuranceGroupId)
  const closeCamera = () => setSide(undefined)
  const accept = (photo: string) => {
    if (side === 'front') setFrontImage(photo)
    else setBackImage(photo)
    closeCamera()
  }
  return (
    <View style={styles.screen}>
      <Announcement text={isProcessing ? loading : isScanned ? review : ''} />
      <View style={styles.centred}>
        {isScanned ? <CheckedInsuranceCardIcon /> : <PhoneActionEmailIcon />}
      </View>
      <InsuranceHeading2 message={messages.scanInsuranceHeader} />
      <View style={styles.sides}>
        <CameraButton direction="front" imageSrc={frontImage} onPress={() => setSide('front')} />
        <CameraButton direction="back" imageSrc={backImage} onPress={() => setSide('back')} />
      </View>
      {isProcessing ? (
        <View style={[styles.processing, { minHeight: 0.3 * height }]}>
          <Spinner size="large" />
          <Paragraph aria-hidden>{loading}</Paragraph>
        </View>
      ) : (
        <View style={styles.centred}>
          <InsuranceForm
            {...form}
            displayValidateButton
            editable={isScanned}
            subheader={isScanned ? messages.reviewInsuranceInfo : undefined}
            onContinue={isScanned ? onContinue : undefined}
            // Also for a photo that a scan has failed with: there is no other way to take it again.
            onRetry={isScanned || frontImage || backImage ? onRetry : undefined}
          />
        </View>
      )}
      {!isScanned && <NoInsuranceCardLink onIssue={onIssue} />}
      {side ? (
        <CameraWindow onExit={closeCamera} onAcceptPhoto={accept} />
      ) : (
        // What lay below the camera, or below "Retry", has just come under the finger.
        <DoublePressShield key={frontImage + backImage} />
      )}
    </View>
  )
}
