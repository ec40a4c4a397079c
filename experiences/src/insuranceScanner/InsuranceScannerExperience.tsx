import { withZelto } from '@zelto/components/context/ZeltoContext'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { type ReactNode } from 'react'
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
  /** Whose email address is named at the end. */
  user?: { email: string }
  /** The names of insurers to choose from. Others can be typed. */
  insurerOptions?: string[]
  /** Called when the person confirms a card that they have corrected. */
  onEditInsuranceForm?: (values: InsuranceCard, card: InsuranceCard) => void
  hideInsuranceGroupId?: boolean
  /** Whether the person has come without an employer or a health plan. */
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
  const { stage, card, photos, error, isSubmitting, follow, switchToManual } = scanner
  const form = { card, insurerOptions, error, hideInsuranceGroupId, isDtp, isSubmitting }
  const screens: Record<Stage, () => ReactNode> = {
    [Stage.INITIAL]: () => (
      <InitialInsurance onContinue={() => follow('continue')} onIssue={() => switchToManual('noCard')} />
    ),
    [Stage.SMS]: () => (
      <SendSMS
        isSMSSent={scanner.isSMSSent}
        onSendSMS={scanner.sendLink}
        error={error}
        onIssue={() => follow('noCard')}
      />
    ),
    [Stage.CAPTURE]: () => (
      <CaptureInsuranceCard
        {...form}
        frontImage={photos.front}
        backImage={photos.back}
        setFrontImage={photo => scanner.takePhoto('front', photo)}
        setBackImage={photo => scanner.takePhoto('back', photo)}
        isProcessing={scanner.isProcessing}
        onRetry={scanner.retakePhotos}
        onIssue={() => switchToManual('noCard')}
        onEditForm={onEditInsuranceForm}
        onContinue={scanner.review}
      />
    ),
    [Stage.MANUAL]: () => (
      <ManualInputInsurance
        {...form}
        onSkipManualInput={options.isInRoviviHistory ? undefined : scanner.skip}
        onContinue={scanner.submit}
      />
    ),
    [Stage.PRIMARY]: () => (
      <PrimaryInsurance
        isPrimaryInsurance={scanner.isPrimaryInsurance}
        onSelectPrimary={scanner.selectPrimary}
        onBack={() => follow('back')}
        onSubmit={() => void scanner.submit(card)}
        error={error}
        isSubmitting={isSubmitting}
      />
    ),
    [Stage.CONFIRMATION]: () => (
      <Confirmation user={user} useNonSubmitMessage={scanner.useNonSubmitMessage} />
    ),
    [Stage.NONEMAILCONFIRMATION]: () => <NonEmailConfirmation />,
    [Stage.SCANNERTROUBLE]: () => (
      <ScannerTrouble onBack={() => follow('back')} onContinue={() => switchToManual('continue')} />
    ),
  }
  return <ScannerFrame stage={stage}>{screens[stage]()}</ScannerFrame>
}

/** Collects an applicant's insurance: by photos of the card on a phone, by a link to there on a desktop, or by hand. */
export const InsuranceScannerExperience = withZelto(InsuranceScanner)
