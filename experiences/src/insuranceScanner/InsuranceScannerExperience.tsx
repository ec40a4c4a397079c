import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { CaptureInsuranceCard } from './CaptureInsuranceCard'
import { Confirmation } from './Confirmation'
import { InitialInsurance } from './InitialInsurance'
import { ManualInputInsurance } from './ManualInputInsurance'
import { NonEmailConfirmation } from './NonEmailConfirmation'
import { PrimaryInsurance } from './PrimaryInsurance'
import { ScannerFrame } from './ScannerFrame'
import { ScannerTrouble } from './ScannerTrouble'
import { SendSMS } from './SendSMS'
import { Stage } from './Stage'
import { type ScannerOptions, useInsuranceScanner } from './useInsuranceScanner'

interface Props extends ScannerOptions {
  /** The person whose email address is shown at the end. */
  user?: { email: string }
  /** The insurers to choose from. Other names can be typed. */
  insurerOptions?: string[]
  /** Called when the person confirms a scanned card after they have corrected it. */
  onEditInsuranceForm?: (values: InsuranceCard, card: InsuranceCard) => void
  hideInsuranceGroupId?: boolean
  /** Whether the person comes directly ("direct to patient"), not through an employer or a health plan. */
  isDtp?: boolean
}

const InsuranceScanner = ({
  user,
  insurerOptions,
  onEditInsuranceForm,
  hideInsuranceGroupId,
  isDtp,
  ...options
}: Props) => {
  const scanner = useInsuranceScanner(options)
  const { stage, card, photos, error, isSubmitting, press } = scanner
  const formProps = { card, insurerOptions, error, hideInsuranceGroupId, isDtp, isSubmitting }

  const renderStage = () => {
    switch (stage) {
      case Stage.INITIAL:
        return <InitialInsurance onContinue={() => press('continue')} onIssue={() => press('noCard')} />
      case Stage.SMS:
        return (
          <SendSMS
            isSMSSent={scanner.isSMSSent}
            onSendSMS={scanner.sendLink}
            error={error}
            onIssue={() => press('noCard')}
          />
        )
      case Stage.CAPTURE:
        return (
          <CaptureInsuranceCard
            {...formProps}
            frontImage={photos.front}
            backImage={photos.back}
            setFrontImage={photo => scanner.addPhoto('front', photo)}
            setBackImage={photo => scanner.addPhoto('back', photo)}
            isProcessing={scanner.isScanning}
            onRetry={scanner.discardPhotos}
            onIssue={() => press('noCard')}
            onEditForm={onEditInsuranceForm}
            onContinue={scanner.confirmCard}
          />
        )
      case Stage.SCANNERTROUBLE:
        return <ScannerTrouble onBack={() => press('back')} onContinue={() => press('continue')} />
      case Stage.MANUAL:
        return (
          <ManualInputInsurance
            {...formProps}
            onSkipManualInput={options.isInRoviviHistory ? undefined : scanner.skip}
            onContinue={scanner.submit}
          />
        )
      case Stage.PRIMARY:
        return (
          <PrimaryInsurance
            isPrimaryInsurance={scanner.isPrimaryInsurance}
            onSelectPrimary={scanner.answerPrimary}
            onBack={() => press('back')}
            onSubmit={() => void scanner.submit(card)}
            error={error}
            isSubmitting={isSubmitting}
          />
        )
      case Stage.CONFIRMATION:
        return <Confirmation user={user} useNonSubmitMessage={scanner.hasSkipped} />
      case Stage.NONEMAILCONFIRMATION:
        return <NonEmailConfirmation />
    }
  }
  return <ScannerFrame stage={stage}>{renderStage()}</ScannerFrame>
}

/**
 * Collects an applicant's insurance on a website. On a phone, people take photos of the insurance card, which are scanned.
 * On a computer, they can have a link sent to their phone. In both cases, they can also enter the data by hand.
 */
export const InsuranceScannerExperience = withZelto(InsuranceScanner)
