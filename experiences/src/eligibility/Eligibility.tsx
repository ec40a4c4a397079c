import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { useContext, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { MainHeader } from '../dynamicForm/MainHeader'
import { RoviviHistoryContainer, SpinnerContainer } from '../roviviHistory/containers'
import { EligibilityForm } from './EligibilityForm'
import { type EligibilityProps, useEligibility } from './useEligibility'
import { useHasJustChanged } from './useHasJustChanged'

const styles = StyleSheet.create({
  centered: { flexGrow: 1, alignItems: 'center' },
  notLoaded: { gap: 24 },
})

const NotLoaded = ({ tryAgain }: { tryAgain: () => void }) => {
  const { isScreenSmall } = useScreenChecks()
  return (
    <View style={styles.centered}>
      <RoviviHistoryContainer style={styles.notLoaded}>
        <MainHeader $isScreenSmall={isScreenSmall}>{useMessageText(messages.insuranceHeader)}</MainHeader>
        <FormNotLoaded tryAgain={tryAgain} />
      </RoviviHistoryContainer>
    </View>
  )
}

/**
 * The insurance step of the enrollment: asks for the applicant's insurance, and finds out whether it pays for the treatment.
 * Shows a spinner until the form and the applicant's data are loaded.
 */
export const Eligibility = (props: EligibilityProps) => {
  // In spite of its name, the context has the data of all steps of the enrollment, and the requests that load them.
  const enrollment = useContext(RoviviHistoryContext)
  const step = useEligibility(props)

  const { data, hasFailed, tryAgain } = useReportedLoad(
    () =>
      Promise.all([
        enrollment.retrieveEligibilityFormSchema(),
        step.loadCoverage(),
        // Loads the applicant's records into `enrollment`. The form starts with them.
        enrollment.statusRetriever?.(),
      ]),
    captureException,
  )
  // The step works without the feature flags, so nothing waits for them.
  const loadFeatureFlags = useEffectEvent(() => enrollment.retrieveFeatureFlags())
  useEffect(() => void loadFeatureFlags().catch(captureException), [])

  // After each response of the insurer, the spinner replaces the form for a moment. Applicants see that something has
  // changed, and can't press a button that is just being replaced. The form is then mounted anew, and so starts with the
  // response.
  const hasNewResponse = useHasJustChanged(step.flow.response)

  const schema = enrollment.formSchemas.eligibility
  if (hasFailed) return <NotLoaded tryAgain={tryAgain} />
  if (!schema || !data || hasNewResponse)
    return (
      <SpinnerContainer testID="eligibility-loading-container">
        <Spinner size="large" />
      </SpinnerContainer>
    )
  const { isMobile, draft, onChange } = props
  return <EligibilityForm {...{ schema, step, isMobile, draft, onChange }} />
}
