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
import { useInsuranceCheck } from './useInsuranceCheck'
import { type Version, VersionContext } from './versions'

const Check = (props: CheckProps & NewerProps) => {
  const { epLocation, isDTP, onContinue, trackPageViewed, trackButtonClicked } = props
  const check = useInsuranceCheck(props)
  const { state, insurers, submit, editEntry, corrections, upload, skip, closeNotice } = check
  const { stage, user, coverage, entry, isSaving, discrepancies, notice } = state

  const beginning = check.hasFailed ? <NotLoaded tryAgain={check.tryAgain} /> : <LoadingBox />
  if (!user) return beginning

  const tracking = { trackPageViewed, trackButtonClicked }
  const form = {
    coverage,
    insurerOptions: insurers.options,
    epLocation,
    entry,
    onSubmit: submit,
    onSkip: skip,
    ...tracking,
  }
  const result = { epLocation, onContinue, ...tracking }

  const renderStage = () => {
    switch (stage) {
      case 'loading':
        return beginning
      case 'firstTry': {
        // The field for the insurer would change while somebody types into it.
        if (insurers.isLoading) return <LoadingBox />
        const { aobAccepted, planName, deploymentName } = props
        return (
          <CoverageForm
            {...form}
            {...{ isDTP, aobAccepted, planName, deploymentName }}
            isLoading={isSaving}
          />
        )
      }
      case 'waiting':
        return <Polling trackPageViewed={trackPageViewed} />
      case 'refused':
        return (
          <TroubleShooting
            {...{ user, coverage, epLocation, ...tracking }}
            onEdit={editEntry}
            onSkip={skip}
          />
        )
      case 'secondTry':
        return insurers.isLoading ? <LoadingBox /> : <TroubleShootingInput {...form} user={user} />
      case 'corrections':
        return (
          <CorrectedInformation
            {...{ user, coverage, discrepancies, epLocation, ...tracking }}
            isLoading={corrections.isSaving}
            onContinue={corrections.choose}
            onSkip={corrections.skip}
          />
        )
      case 'photos':
        return <ImageUpload {...upload} {...tracking} onSkip={skip} />
      case 'eligible':
        return <Eligible {...result} />
      case 'unsettled':
        return <Ineligible {...result} />
      case 'unanswered':
        return <Timeout {...result} />
    }
  }
  return (
    <Frame notice={notice && <Notice message={notice} onClose={closeNotice} />}>
      <Page stage={stage}>{renderStage()}</Page>
    </Frame>
  )
}

/** Finds out whether an applicant's insurance covers the treatment. */
export const InsuranceCheck = ({ version, ...props }: CheckProps & NewerProps & { version: Version }) => (
  <VersionContext value={version}>
    <Check {...props} />
  </VersionContext>
)
