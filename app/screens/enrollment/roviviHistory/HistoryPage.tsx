import { type HistoryFlowProps } from '@zelto/experiences/roviviHistory/HistoryForm'
import { type ComponentType, useRef } from 'react'
import { type ScrollView } from 'react-native'
import { ScrollingPage } from '../../../components/layout/ScrollingPage'
import { type EncryptedFlag } from '../../../storage/encryptedItems'
import { useFormDraft } from '../../../storage/useFormDraft'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { RoviviHistoryWrapper } from '../RoviviHistoryWrapper'

interface Props {
  flow: ComponentType<HistoryFlowProps>
  /** Names the encrypted item on the device that keeps what was typed, until it is sent. */
  draftFlag: EncryptedFlag
}

/** The page around a form of the health history: it scrolls, stays clear of the keyboard, and keeps a draft of what was typed. */
export const HistoryPage = ({ flow: Flow, draftFlag }: Props) => {
  const { draft, onChange } = useFormDraft(draftFlag)
  const env = useSelector(selectUrlEnvironment)
  const scrollView = useRef<ScrollView>(null)
  return (
    <RoviviHistoryWrapper>
      <ScrollingPage ref={scrollView}>
        {draft && (
          <Flow
            isMobile
            {...{ env, draft, onChange }}
            afterSubmit={() => scrollView.current?.scrollTo({ y: 0, animated: false })}
          />
        )}
      </ScrollingPage>
    </RoviviHistoryWrapper>
  )
}
