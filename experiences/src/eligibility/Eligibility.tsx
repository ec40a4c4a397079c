import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { usePageStart } from '@zelto/forms/usePageStart'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useReportedLoad } from '../discover/useReportedLoad'
import { DynamicForm } from '../dynamicForm/DynamicForm'
import { FormNotLoaded } from '../dynamicForm/FormNotLoaded'
import { MainHeader } from '../dynamicForm/MainHeader'
import { RoviviHistoryContainer, SpinnerContainer } from '../roviviHistory/containers'
import { sendAmplitudeScreenViewEvent } from '../roviviHistory/sendAmplitudeScreenViewEvent'
import { PAGES } from './eligibilityFlow'
import { startingAnswers } from './startingAnswers'
import { type EligibilityProps, useEligibility } from './useEligibility'

const CHANGE_MS = 250

const styles = StyleSheet.create({
  center: { flexGrow: 1, alignItems: 'center' },
  waiting: { marginTop: 24 },
  notLoaded: { gap: 24 },
})

/** Whether a new value has come a moment ago. */
const useIsChanging = (value: unknown) => {
  const [shown, setShown] = useState(value)
  const isChanging = value !== shown
  useEffect(() => {
    if (!isChanging) return undefined
    const timer = setTimeout(() => setShown(value), CHANGE_MS)
    return () => clearTimeout(timer)
  }, [isChanging, value])
  return isChanging
}

/** The place of a form. If it is not the first one, it is shown, and read, from its beginning. */
const FormPlace = ({ isFirst, children }: { isFirst: boolean; children: ReactNode }) => {
  const { style, ...start } = usePageStart(isFirst ? 0 : 1)
  return (
    <View {...start} style={[style, styles.center]}>
      {children}
    </View>
  )
}

const NotLoaded = ({ tryAgain }: { tryAgain: () => void }) => {
  const { isScreenSmall } = useScreenChecks()
  return (
    <View style={styles.center}>
      <RoviviHistoryContainer style={styles.notLoaded}>
        <MainHeader $isScreenSmall={isScreenSmall}>{useMessageText(messages.insuranceHeader)}</MainHeader>
        <FormNotLoaded tryAgain={tryAgain} />
      </RoviviHistoryContainer>
    </View>
  )
}

/** Asks for a person's insurance, and finds out whether it pays for the treatment. */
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
        // The form starts with what the portal knows of the person, too.
        context.statusRetriever?.(),
      ]),
    captureException,
  )
  const loadFlags = useEffectEvent(() => context.retrieveFeatureFlags())
  useEffect(() => void loadFlags().catch(captureException), [])

  // A form shows the `initialValues` with which it began. After each response of the insurer the spinner takes its place for a
  // moment, and then a new form begins with that response.
  const isResponseNew = useIsChanging(response)
  const schema = context.formSchemas.eligibility
  if (hasFailed) return <NotLoaded tryAgain={tryAgain} />
  if (!schema || !data || isResponseNew)
    return (
      <SpinnerContainer testID="eligibility-loading-container">
        <Spinner size="large" />
      </SpinnerContainer>
    )
  return (
    <FormPlace isFirst={!response}>
      <RoviviHistoryContainer>
        <DynamicForm
          isMobile={props.isMobile}
          draft={props.draft}
          onChange={props.onChange}
          schema={schema}
          page={PAGES.indexOf(page)}
          initialValues={startingAnswers({ ...context, coverage, eligibilityResponse: response })}
          isApiLoading={context.isRetrievingStatus || activity === 'leaving'}
          onSubmit={submit}
          onGoBack={goBack}
          // After a failure, the button can be pressed again.
          onSkip={() => void skip().catch(noop)}
          sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
        />
        {page === 'waiting' && (
          <View style={styles.waiting}>
            <Spinner size="large" />
          </View>
        )}
      </RoviviHistoryContainer>
    </FormPlace>
  )
}
