/*
 * Draws the insurance check one screen at a time. `InsuranceCheck` takes the website's properties,
 * passes `isDTP` and `epLocation` on under the names `hasNoSponsor` and `place`, and wraps the
 * screens in `IsV1`. `CheckScreens` holds no state of its own: `useInsuranceCheck` returns the
 * state together with the callbacks that change it, and `state.stage` picks the screen. A callback
 * from a screen leads to a new state, which is drawn here again.
 */
import { LoadingBox } from '../insurance/LoadingBox'
import { type CheckOptions, type CheckProps } from './CheckProps'
import { startingCoverage, startingEntry } from './entryValues'
import { Frame } from './parts/Frame'
import { Notice } from './parts/Notice'
import { NotLoaded } from './parts/NotLoaded'
import { Page } from './parts/Page'
import { isStored } from './readers'
import { Corrections } from './screens/Corrections'
import { Eligible } from './screens/Eligible'
import { FirstForm } from './screens/FirstForm'
import { ManualReview } from './screens/ManualReview'
import { Photos } from './screens/Photos'
import { Refused } from './screens/Refused'
import { SecondForm } from './screens/SecondForm'
import { StillChecking } from './screens/StillChecking'
import { Waiting } from './screens/Waiting'
import { useInsuranceCheck } from './useInsuranceCheck'
import { IsV1 } from './useIsV1'

/** Shows the screen for the current stage. `checkState.ts` lists the stages. */
const CheckScreens = (props: CheckOptions) => {
  const { place, hasNoSponsor, onContinue, trackPageViewed, trackButtonClicked } = props
  const check = useInsuranceCheck(props)
  const { state, insurers, submit, skip, corrections, upload } = check
  const { stage, user, coverage, entry, discrepancies, notice } = state

  const loadingView = check.hasLoadFailed ? <NotLoaded tryAgain={check.loadAgain} /> : <LoadingBox />
  // The hook has to run before this return, since React needs the same hooks in each render. Below
  // it `user` is known to exist, which `startingEntry` and the screens `Refused` and `Corrections`
  // rely on.
  if (!user) return <Frame>{loadingView}</Frame>

  const tracking = { trackPageViewed, trackButtonClicked }
  const insurerOptions = insurers.options
  const formProps = { insurerOptions, place, onSubmit: submit, onSkip: skip, ...tracking }
  const resultProps = { place, onContinue, ...tracking }

  const renderStage = () => {
    // Depending on the insurers, the forms have a dropdown or a text field for them. So a form waits until they are loaded.
    const isForm = stage === 'firstForm' || stage === 'secondForm'
    // The starting values need the insurers too: with an empty list `startingCoverage` would
    // propose the plan "Blue" from `planName`, but with "Juniper" to choose from it leaves the
    // plan empty.
    if (isForm && insurers.isLoading) return <LoadingBox />

    // There is a case for each member of `Stage` and no default, so a new stage needs its own case
    // here.
    switch (stage) {
      case 'loading':
        return loadingView
      case 'firstForm': {
        // `aobAccepted` is the consent that the insurance may pay the programme ("Assignment of Benefit").
        const { aobAccepted, planName, deploymentName } = props
        // After a failed save `entry` still holds what was typed, and it wins over the stored
        // coverage. `isSaving` matters because this form stays visible during the save if there is
        // no sponsor.
        return (
          <FirstForm
            {...formProps}
            initialValues={entry ?? startingCoverage({ coverage, insurerOptions, planName, aobAccepted })}
            hasSponsor={!hasNoSponsor}
            hasCoverage={isStored(coverage)}
            deploymentName={deploymentName}
            isSaving={state.isSaving}
          />
        )
      }
      case 'waiting':
        return <Waiting trackPageViewed={trackPageViewed} />
      case 'refused':
        return (
          <Refused {...{ user, coverage, place, ...tracking }} onEdit={check.openSecondForm} onSkip={skip} />
        )
      case 'secondForm':
        // `afterSave` drops the first form's entry once that form is gone, so this form normally
        // starts from the stored person and coverage. After its own failed save it starts from
        // `entry`.
        return <SecondForm {...formProps} initialValues={entry ?? startingEntry(user, coverage)} />
      case 'corrections':
        return (
          <Corrections
            {...{ user, coverage, discrepancies, place, ...tracking }}
            isSaving={corrections.isSaving}
            onConfirm={corrections.confirm}
            onSkip={corrections.skip}
          />
        )
      case 'photos':
        return <Photos {...upload} {...tracking} onSkip={skip} />
      case 'eligible':
        return <Eligible {...resultProps} />
      case 'manualReview':
        return <ManualReview {...resultProps} />
      case 'stillChecking':
        return <StillChecking {...resultProps} />
    }
  }
  return (
    <Frame notice={notice && <Notice message={notice} onClose={check.closeNotice} />}>
      <Page stage={stage}>{renderStage()}</Page>
    </Frame>
  )
}

/**
 * Asks applicants on a website for their insurance, and finds out whether it pays for the treatment. `useIsV1.ts` explains
 * the two versions.
 */
export const InsuranceCheck = ({ isV1, isDTP, epLocation, ...props }: CheckProps & { isV1: boolean }) => (
  <IsV1 value={isV1}>
    <CheckScreens {...props} hasNoSponsor={isDTP} place={epLocation} />
  </IsV1>
)
