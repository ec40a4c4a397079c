import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { usePageStart } from '@zelto/forms/usePageStart'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useContext, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { DynamicForm } from '../dynamicForm/DynamicForm'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { MainHeader } from '../dynamicForm/MainHeader'
import { RoviviHistoryContainer, SpinnerContainer } from '../roviviHistory/containers'
import { sendAmplitudeScreenViewEvent } from '../roviviHistory/sendAmplitudeScreenViewEvent'
import { PAGE_NUMBERS } from './eligibilityFlow'
import { startingAnswers } from './startingAnswers'
import { type EligibilityProps, useEligibility } from './useEligibility'
import { useHasJustChanged } from './useHasJustChanged'

const styles = StyleSheet.create({
  centered: { flexGrow: 1, alignItems: 'center' },
  pollingSpinner: { marginTop: 24 },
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

/** Contains the form. A form that replaces another one is scrolled to its start, and screen readers begin to read there. */
const FormArea = ({ isFirstForm, children }: { isFirstForm: boolean; children: ReactNode }) => {
  const { style, ...pageStart } = usePageStart(isFirstForm ? 0 : 1)
  return (
    <View {...pageStart} style={[style, styles.centered]}>
      {children}
    </View>
  )
}

/**
 * The insurance step of the enrollment: asks for the applicant's insurance, and finds out whether it pays for the treatment.
 */
export const Eligibility = (props: EligibilityProps) => {
  const context = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { flow, loadCoverage, submit, goBack, skip } = useEligibility(props)
  const { page, activity, coverage, response } = flow

  const { data, hasFailed, tryAgain } = useReportedLoad(
    () =>
      Promise.all([
        context.retrieveEligibilityFormSchema(),
        loadCoverage(),
        // Loads the records of the applicant into the context. The form starts with them.
        context.statusRetriever?.(),
      ]),
    captureException,
  )
  // The step works without the feature flags, so nothing waits for them.
  const loadFeatureFlags = useEffectEvent(() => context.retrieveFeatureFlags())
  useEffect(() => void loadFeatureFlags().catch(captureException), [])

  // `DynamicForm` reads its `initialValues` only when it mounts. For a moment after each response of the insurer, the spinner
  // below replaces the form. A new form then starts with that response.
  const isResponseNew = useHasJustChanged(response)

  const schema = context.formSchemas.eligibility
  if (hasFailed) return <NotLoaded tryAgain={tryAgain} />
  if (!schema || !data || isResponseNew)
    return (
      <SpinnerContainer testID="eligibility-loading-container">
        <Spinner size="large" />
      </SpinnerContainer>
    )

  const { user, roviviHistory, opsTasks } = context
  return (
    <FormArea isFirstForm={!response}>
      <RoviviHistoryContainer>
        <DynamicForm
          isMobile={props.isMobile}
          draft={props.draft}
          onChange={props.onChange}
          schema={schema}
          page={PAGE_NUMBERS[page]}
          initialValues={startingAnswers({
            user,
            roviviHistory,
            opsTasks,
            coverage,
            eligibilityResponse: response,
          })}
          isApiLoading={context.isRetrievingStatus || activity === 'leaving'}
          onSubmit={submit}
          onGoBack={goBack}
          // If skipping fails, the button can be pressed again.
          onSkip={() => void skip().catch(noop)}
          sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
        />
        {page === 'waiting' && (
          <View style={styles.pollingSpinner}>
            <Spinner size="large" />
          </View>
        )}
      </RoviviHistoryContainer>
    </FormArea>
  )
}
