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
import { inCoverageTurn, useCoverage } from './useCoverage'
import { type EligibilityProps, useEligibility } from './useEligibility'

const CHANGE_MS = 250

const styles = StyleSheet.create({
  center: { flexGrow: 1, alignItems: 'center' },
  waiting: { marginTop: 24 },
  notLoaded: { gap: 24 },
})

/**
 * Numbers the forms: a form doesn't follow what is known, so each answer of the insurance brings a new one, after a moment
 * without any.
 */
const useFormNumber = (answer: object | undefined) => {
  const [shown, setShown] = useState({ answer, number: 0 })
  const isChanging = !!answer && answer !== shown.answer
  useEffect(() => {
    if (!isChanging) return undefined
    const timer = setTimeout(() => setShown(({ number }) => ({ answer, number: number + 1 })), CHANGE_MS)
    return () => clearTimeout(timer)
  }, [answer, isChanging])
  return { isChanging, number: shown.number }
}

/** A new form is read from its beginning, as each new page of it is. */
const FormStart = ({ number, children }: { number: number; children: ReactNode }) => {
  const { style, ...start } = usePageStart(number)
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
  const { coverage, ...calls } = useCoverage()
  const { page, answer, isLeaving, submit, goBack, skip } = useEligibility(props, calls)
  const { isChanging, number } = useFormNumber(answer)
  const { data, hasFailed, tryAgain } = useReportedLoad(
    // The form starts with what is known of the person, too.
    () =>
      Promise.all([
        context.retrieveEligibilityFormSchema(),
        inCoverageTurn(calls.load),
        context.statusRetriever?.(),
      ]),
    captureException,
  )
  const loadFlags = useEffectEvent(() => context.retrieveFeatureFlags())
  useEffect(() => void loadFlags().catch(captureException), [])

  const schema = context.formSchemas.eligibility
  if (hasFailed) return <NotLoaded tryAgain={tryAgain} />
  if (!schema || !data || isChanging)
    return (
      <SpinnerContainer testID="eligibility-loading-container">
        <Spinner size="large" />
      </SpinnerContainer>
    )
  return (
    <FormStart number={number}>
      <RoviviHistoryContainer>
        <DynamicForm
          isMobile={props.isMobile}
          draft={props.draft}
          onChange={props.onChange}
          schema={schema}
          page={PAGES.indexOf(page)}
          initialValues={startingAnswers({ ...context, coverage, eligibilityResponse: answer })}
          isApiLoading={context.isRetrievingStatus || isLeaving}
          onSubmit={submit}
          onGoBack={goBack}
          onSkip={() => void skip().catch(noop)}
          sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
        />
        {page === 'waiting' && (
          <View style={styles.waiting}>
            <Spinner size="large" />
          </View>
        )}
      </RoviviHistoryContainer>
    </FormStart>
  )
}
