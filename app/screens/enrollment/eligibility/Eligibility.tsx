import { Eligibility as EligibilityFlow } from '@zelto/experiences/eligibility/Eligibility'
import { type FormDraft } from '@zelto/forms/engine/answerState'
import { keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { useContentTop } from '@zelto/platform/navigation'
import { useRef } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'
import { useDraft } from '../../../storage/useDraft'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { refreshStatuses } from '../refreshStatuses'
import { RoviviHistoryWrapper } from '../RoviviHistoryWrapper'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 24 },
})

/**
 * The step for the insurance, as the app shows it. `RoviviHistoryWrapper` gives this flow, too, the requests of the app and what
 * is known of the applicant.
 */
export const Eligibility = ({ close }: { close: () => void }) => {
  const dispatch = useDispatch()
  const env = useSelector(selectUrlEnvironment)
  const { draft, saveDraft } = useDraft<FormDraft>('insurance')
  const scrollView = useRef<ScrollView>(null)
  const goOn = async () => {
    // Crash reports spell it like this.
    await dispatch(refreshStatuses('Eligiblity'))
    // Today loads its cards again: this step is done, and others may have come.
    dispatch(setSanityLastRefreshedAt(Date.now()))
    close()
  }
  return (
    <RoviviHistoryWrapper>
      <KeyboardAvoidingView
        behavior={keyboardAvoidViewBehavior()}
        keyboardVerticalOffset={useContentTop()}
        style={styles.fill}
      >
        <ScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <EligibilityFlow
            isMobile
            env={env}
            draft={draft}
            onChange={readDraft => saveDraft(readDraft())}
            showTop={() => scrollView.current?.scrollTo({ y: 0, animated: false })}
            onContinue={goOn}
          />
        </ScrollView>
      </KeyboardAvoidingView>
    </RoviviHistoryWrapper>
  )
}
