import { useMessageText } from '@zelto/components/text/useMessageText'
import { CheckedInsuranceCardIcon, PhoneActionEmailIcon } from '@zelto/icons/handDrawn/insurance'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { messages } from '@zelto/translations/enrollment'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CameraButton } from './CameraButton'
import { CameraWindow } from './CameraWindow'
import { InsuranceHeading2 } from './deviceStyles'
import { InsuranceForm, type InsuranceFormProps } from './InsuranceForm'
import { NoInsuranceCardLink } from './NoInsuranceCardLink'
import { Processing } from './Processing'
import { type Photos } from './ScannerState'

const styles = StyleSheet.create({
  // The width of the form, also on a phone in landscape.
  screen: { alignSelf: 'center', gap: 24, width: '100%', maxWidth: 425 },
  centered: { alignItems: 'center' },
  photos: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
})

type FormProps = Pick<
  InsuranceFormProps,
  'card' | 'insurerOptions' | 'error' | 'onEditForm' | 'hideInsuranceGroupId' | 'isDtp' | 'isSubmitting'
>

interface Props extends FormProps {
  /** The addresses of the photos. An empty text stands for a photo that wasn't taken. */
  frontImage: string
  backImage: string
  setFrontImage: (photo: string) => void
  setBackImage: (photo: string) => void
  /** Whether the photos are being scanned. */
  isProcessing: boolean
  /** Confirms the scanned card, with the person's corrections. */
  onContinue: InsuranceFormProps['onContinue']
  /** Discards the photos and the scanned card. */
  onRetry: () => void
  /** Called by the link for people who don't have their card. */
  onIssue: () => void
}

/**
 * Takes photos of both sides of the insurance card. After the scan, the person can correct what was read, and confirms it.
 */
export const CaptureInsuranceCard = ({
  frontImage,
  backImage,
  setFrontImage,
  setBackImage,
  isProcessing,
  onContinue,
  onRetry,
  onIssue,
  ...formProps
}: Props) => {
  const { card, error } = formProps
  // On this screen, only a scan can fail: confirming the card sends nothing.
  const hasScanFailed = !!error
  // The person can review the scanned data, or those that the website already has. `card` doesn't change while they type, so an
  // emptied field doesn't lock the form.
  const canReview = !hasScanFailed && !!(card.insuranceMemberId || card.insuranceGroupId)
  const hasPhoto = !!(frontImage || backImage)

  /** The side of the card for which the camera is open. */
  const [cameraSide, setCameraSide] = useState<keyof Photos>()
  const closeCamera = () => setCameraSide(undefined)
  const acceptPhoto = (photo: string) => {
    if (cameraSide === 'front') setFrontImage(photo)
    else setBackImage(photo)
    closeCamera()
  }

  const reviewMessage = canReview ? messages.reviewInsuranceInfo : undefined
  const announcedText = useMessageText(isProcessing ? messages.loadingMessage : reviewMessage)

  return (
    <View style={styles.screen}>
      <Announcement text={announcedText} />
      <View style={styles.centered}>
        {canReview ? <CheckedInsuranceCardIcon /> : <PhoneActionEmailIcon />}
      </View>
      <InsuranceHeading2 message={messages.scanInsuranceHeader} />
      <View style={styles.photos}>
        <CameraButton direction="front" imageSrc={frontImage} onPress={() => setCameraSide('front')} />
        <CameraButton direction="back" imageSrc={backImage} onPress={() => setCameraSide('back')} />
      </View>
      {isProcessing ? (
        <Processing />
      ) : (
        <View style={styles.centered}>
          <InsuranceForm
            {...formProps}
            displayValidateButton
            // Before the scan, the form only shows which data are needed.
            editable={canReview}
            subheader={reviewMessage}
            onContinue={canReview ? onContinue : undefined}
            // After a failed scan, "Retry" is the only way to take other photos.
            onRetry={canReview || hasPhoto ? onRetry : undefined}
          />
        </View>
      )}
      {!canReview && <NoInsuranceCardLink onIssue={onIssue} />}
      {cameraSide ? (
        <CameraWindow onExit={closeCamera} onAcceptPhoto={acceptPhoto} />
      ) : (
        // The second press of a double press must not hit what appears when the camera closes or the photos change.
        <DoublePressShield key={frontImage + backImage} />
      )}
    </View>
  )
}
