import { LoadingBox } from '../insurance/LoadingBox'
import { type CheckProps, type NewerProps } from './CheckProps'
import { Frame } from './parts/Frame'
import { Notice } from './parts/Notice'
import { NotLoaded } from './parts/NotLoaded'
import { Page } from './parts/Page'
import { CorrectedInformation } from './screens/CorrectedInformation'
import { CoverageForm } from './screens/CoverageForm'
import { Eligible } from './screens/Eligible'
import { ImageUpload } from './screens/ImageUpload'
import { Ineligible } from './screens/Ineligible'
import { Polling } from './screens/Polling'
import { Timeout } from './screens/Timeout'
import { TroubleShooting } from './screens/TroubleShooting'
import { TroubleShootingInput } from './screens/TroubleShootingInput'
import { Stage } from './Stage'
import { useInsuranceCheck } from './useInsuranceCheck'
import { useVersion, type Version, VersionContext } from './versions'

const Check = (props: CheckProps & NewerProps) => {
  const { epLocation, isDTP, onContinue } = props
  const {
    records,
    stages,
    insurerOptions,
    entry,
    submitEntry,
    correction,
    upload,
    skip,
    notice,
    closeNotice,
  } = useInsuranceCheck(props, useVersion())
  const { user, coverage, hasFailed, tryAgain } = records
  const { stage, setStage, discrepancies } = stages
  const { trackPageViewed, trackButtonClicked } = props
  const tracking = { trackPageViewed, trackButtonClicked }

  const beginning = hasFailed ? <NotLoaded tryAgain={tryAgain} /> : <LoadingBox />
  if (!user) return beginning

  const form = { coverage, insurerOptions, epLocation, sent: entry.sent, onSkip: skip, ...tracking }
  const result = { epLocation, onContinue, ...tracking }
  const isForm = stage === Stage.INPUT || stage === Stage.TROUBLESHOOT_INPUT
  const renderScreen = () => {
    // The field for the insurer would change while somebody types into it.
    if (isForm && props.structuredPayersEnabled && records.arePayorsAwaited) return <LoadingBox />
    switch (stage) {
      case Stage.LOADING:
        return beginning
      case Stage.INPUT: {
        const { aobAccepted, planName, deploymentName } = props
        return (
          <CoverageForm
            {...form}
            {...{ isDTP, aobAccepted, planName, deploymentName }}
            isLoading={entry.isStoring}
            onSubmit={submitEntry}
          />
        )
      }
      case Stage.POLLING:
      case Stage.POLLING_TWO:
        return <Polling trackPageViewed={trackPageViewed} />
      case Stage.TROUBLESHOOTING:
        return (
          <TroubleShooting
            {...{ user, coverage, epLocation, ...tracking }}
            onEdit={() => setStage(Stage.TROUBLESHOOT_INPUT)}
            onSkip={skip}
          />
        )
      case Stage.TROUBLESHOOT_INPUT:
        return <TroubleShootingInput {...form} user={user} onSubmit={entry.submitAgain} />
      case Stage.CORRECT_INFORMATION:
        return (
          <CorrectedInformation
            {...{ user, coverage, discrepancies, epLocation, ...tracking }}
            isLoading={correction.isCorrecting}
            patchDiscrepancies={correction.patchDiscrepancies}
            onContinue={correction.leave}
            onSkip={correction.skip}
          />
        )
      case Stage.UPLOAD:
        return <ImageUpload {...upload} {...tracking} onSkip={skip} />
      case Stage.ELIGIBLE:
        return <Eligible {...result} />
      case Stage.INELIGIBLE:
        return <Ineligible {...result} />
      case Stage.TIMEOUT:
        return <Timeout {...result} />
    }
  }
  return (
    <Frame notice={notice && <Notice message={notice} onClose={closeNotice} />}>
      <Page stage={stage}>{renderScreen()}</Page>
    </Frame>
  )
}

/** Finds out whether an applicant's insurance covers the treatment. */
export const InsuranceCheck = ({ version, ...props }: CheckProps & NewerProps & { version: Version }) => (
  <VersionContext value={version}>
    <Check {...props} />
  </VersionContext>
)
