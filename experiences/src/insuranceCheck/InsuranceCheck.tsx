import { LoadingBox } from '../insurance/LoadingBox'
import { type CheckProps, type NewerProps } from './CheckProps'
import { startingCoverage, startingEntry } from './entryValues'
import { Frame } from './parts/Frame'
import { Notice } from './parts/Notice'
import { NotLoaded } from './parts/NotLoaded'
import { Page } from './parts/Page'
import { isStored } from './readers'
import { Corrections } from './screens/Corrections'
import { Eligible } from './screens/Eligible'
import { FirstTry } from './screens/FirstTry'
import { Photos } from './screens/Photos'
import { Refused } from './screens/Refused'
import { SecondTry } from './screens/SecondTry'
import { Unanswered } from './screens/Unanswered'
import { Unsettled } from './screens/Unsettled'
import { Waiting } from './screens/Waiting'
import { useInsuranceCheck } from './useInsuranceCheck'
import { IsOldVersion } from './useIsOldVersion'

const Check = (props: CheckProps & NewerProps) => {
  const { epLocation, isDTP, onContinue, trackPageViewed, trackButtonClicked } = props
  const check = useInsuranceCheck(props)
  const { state, insurers, submit, editEntry, corrections, upload, skip, closeNotice } = check
  const { stage, user, coverage, entry, isSaving, discrepancies, notice } = state

  const beginning = check.hasFailed ? <NotLoaded tryAgain={check.tryAgain} /> : <LoadingBox />
  if (!user) return <Frame>{beginning}</Frame>

  const tracking = { trackPageViewed, trackButtonClicked }
  const insurerOptions = insurers.options
  const form = { insurerOptions, epLocation, onSubmit: submit, onSkip: skip, ...tracking }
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
          <FirstTry
            {...form}
            initialValues={entry ?? startingCoverage({ coverage, insurerOptions, planName, aobAccepted })}
            hasSponsor={!isDTP}
            hasCoverage={isStored(coverage)}
            deploymentName={deploymentName}
            isLoading={isSaving}
          />
        )
      }
      case 'waiting':
        return <Waiting trackPageViewed={trackPageViewed} />
      case 'refused':
        return <Refused {...{ user, coverage, epLocation, ...tracking }} onEdit={editEntry} onSkip={skip} />
      case 'secondTry':
        // The wait is shown as soon as this form is sent, so there is no `isLoading`.
        if (insurers.isLoading) return <LoadingBox />
        return <SecondTry {...form} initialValues={entry ?? startingEntry(user, coverage)} />
      case 'corrections':
        return (
          <Corrections
            {...{ user, coverage, discrepancies, epLocation, ...tracking }}
            isLoading={corrections.isSaving}
            onContinue={corrections.choose}
            onSkip={corrections.skip}
          />
        )
      case 'photos':
        return <Photos {...upload} {...tracking} onSkip={skip} />
      case 'eligible':
        return <Eligible {...result} />
      case 'unsettled':
        return <Unsettled {...result} />
      case 'unanswered':
        return <Unanswered {...result} />
    }
  }
  return (
    <Frame notice={notice && <Notice message={notice} onClose={closeNotice} />}>
      <Page stage={stage}>{renderStage()}</Page>
    </Frame>
  )
}

/** Finds out whether an applicant's insurance covers the treatment. */
export const InsuranceCheck = ({
  isOldVersion,
  ...props
}: CheckProps & NewerProps & { isOldVersion: boolean }) => (
  <IsOldVersion value={isOldVersion}>
    <Check {...props} />
  </IsOldVersion>
)
