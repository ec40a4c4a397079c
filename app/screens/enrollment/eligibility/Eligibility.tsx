import { Eligibility as EligibilityFlow } from '@zelto/experiences/eligibility/Eligibility'
import { type FormDraft } from '@zelto/forms/engine/answerState'
import { useRef } from 'react'
import { type ScrollView } from 'react-native'
import { ScrollingPage } from '../../../components/layout/ScrollingPage'
import { useDraft } from '../../../storage/useDraft'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { refreshStatuses } from '../refreshStatuses'
import { RoviviHistoryWrapper } from '../RoviviHistoryWrapper'

/**
 * The form for an applicant's insurance. The app shares the form with the websites: `RoviviHistoryWrapper` gives it the app's
 * requests and the applicant's records.
 */
export const Eligibility = ({ close }: { close: () => void }) => {
  const dispatch = useDispatch()
  const env = useSelector(selectUrlEnvironment)
  const { draft, saveDraft } = useDraft<FormDraft>('insurance')
  const scrollView = useRef<ScrollView>(null)
  const finish = async () => {
    // Misspelt on purpose: earlier crash reports have the same name.
    await dispatch(refreshStatuses('Eligiblity'))
    // Has Today load its cards again. The card of this step is gone, and new ones may have come.
    dispatch(setSanityLastRefreshedAt(Date.now()))
    close()
  }
  return (
    <RoviviHistoryWrapper>
      <ScrollingPage ref={scrollView}>
        <EligibilityFlow
          isMobile
          env={env}
          draft={draft}
          onChange={readDraft => saveDraft(readDraft())}
          showTop={() => scrollView.current?.scrollTo({ y: 0, animated: false })}
          onContinue={finish}
        />
      </ScrollingPage>
    </RoviviHistoryWrapper>
  )
}
