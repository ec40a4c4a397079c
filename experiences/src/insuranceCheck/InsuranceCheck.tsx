import { type CheckProps, type NewerProps } from './CheckProps'
import { Frame } from './parts/Frame'
import { LoadingBox } from './parts/LoadingBox'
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
  const version = useVersion()
  const { epLocation, isDTP, onContinue } = props
  const { records, stages, insurerOptions, entry, correction, upload, skip, notice, closeNotice } =
    useInsuranceCheck(props, version)
  const { user, coverage, hasFailed, tryAgain } = records
  const { stage, setStage, discrepancies } = stages
  const { trackPageViewed, trackButtonClicked } = props
  const tracking = { trackPageViewed, trackButtonClicked }

  const beginning = hasFailed ? <NotLoaded tryAgain={tryAgain} /> : <LoadingBox />
  if (!user) return beginning

  const form = { coverage, insurerOptions, epLocation, sent: entry.sent, onSkip: skip, ...tracking }
  const result = { epLocation, onContinue, ...tracking }
  const renderScreen = () => {
    switch (stage) {
      case Stage.LOADING:
        return beginning
      case Stage.INPUT: {
        // The field for the insurer would change while somebody types into it.
        if (props.structuredPayersEnabled && records.arePayorsAwaited) return <LoadingBox />
        const { aobAccepted, planName, deploymentName } = props
        return (
          <CoverageForm
            {...form}
            {...{ isDTP, aobAccepted, planName, deploymentName }}
            onSubmit={values => {
              if (!isDTP) return entry.submit(values)
              const submission = entry.submitInPassing(values)
              if (version.skipsAfterEntry) skip()
              else onContinue?.()
              // Until it has ended, the form takes no other press.
              return submission
            }}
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
