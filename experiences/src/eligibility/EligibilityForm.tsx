import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { usePageStart } from '@zelto/forms/usePageStart'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { DynamicForm, type DynamicFormProps } from '../dynamicForm/DynamicForm'
import { RoviviHistoryContainer } from '../roviviHistory/containers'
import { sendAmplitudeScreenViewEvent } from '../roviviHistory/sendAmplitudeScreenViewEvent'
import { PAGE_NUMBERS } from './eligibilityPages'
import { startingAnswers } from './startingAnswers'
import { type useEligibility } from './useEligibility'

const styles = StyleSheet.create({
  centered: { flexGrow: 1, alignItems: 'center' },
  pollingSpinner: { marginTop: 24 },
})

interface Props extends Pick<DynamicFormProps, 'isMobile' | 'draft' | 'onChange'> {
  schema: DynamicFormSchema
  /** The state of the insurance step, and what its buttons do. */
  step: ReturnType<typeof useEligibility>
}

/**
 * The form of the insurance step, with the page that the step's state says. The form starts with the applicant's stored data
 * and the insurer's last response, so each new response needs a newly mounted form.
 */
export const EligibilityForm = ({ schema, step, ...formProps }: Props) => {
  const { user, roviviHistory, opsTasks, isRetrievingStatus } = useContext(RoviviHistoryContext)
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { page, activity, coverage, response } = step.flow

  // A form with a response replaces an earlier form. So the page scrolls to its start, and screen readers begin to read
  // there.
  const { style, ...pageStart } = usePageStart(response ? 1 : 0)
  return (
    <View {...pageStart} style={[style, styles.centered]}>
      <RoviviHistoryContainer>
        <DynamicForm
          {...formProps}
          schema={schema}
          page={PAGE_NUMBERS[page]}
          initialValues={startingAnswers({
            user,
            roviviHistory,
            opsTasks,
            coverage,
            eligibilityResponse: response,
          })}
          isApiLoading={isRetrievingStatus || activity === 'leaving'}
          onSubmit={step.submit}
          onGoBack={step.goBack}
          // If skipping fails, the button can be pressed again.
          onSkip={() => void step.skip().catch(noop)}
          sendAmplitudeLogEvent={sendAmplitudeScreenViewEvent(analyticsClient)}
        />
        {page === 'waiting' && (
          <View style={styles.pollingSpinner}>
            <Spinner size="large" />
          </View>
        )}
      </RoviviHistoryContainer>
    </View>
  )
}
