import { type HistoryFlowProps } from '@zelto/experiences/roviviHistory/HistoryForm'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { type ComponentType, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { type EncryptedFlag } from '../../../storage/encryptedItems'
import { useFormDraft } from '../../../storage/useFormDraft'
import { useSelector } from '../../../store/hooks'
import { selectUrlEnvironment } from '../../../store/slices/config'
import { RoviviHistoryWrapper } from '../RoviviHistoryWrapper'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', paddingBottom: Space[7] },
})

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
      <ScrollView
        ref={scrollView}
        {...scrollBehavior()}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        {draft && (
          <Flow
            isMobile
            {...{ env, draft, onChange }}
            afterSubmit={() => scrollView.current?.scrollTo({ y: 0, animated: false })}
          />
        )}
      </ScrollView>
    </RoviviHistoryWrapper>
  )
}
