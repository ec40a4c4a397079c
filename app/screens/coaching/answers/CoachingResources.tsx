import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { fetchStructuredChatTopicsIfNeeded } from '../../../actions/structuredChat/fetchStructuredChatTopics'
import { startTransaction, TracingTransactionNames } from '../../../analytics/tracing'
import { ScreenWidth } from '../../../components/layout/ScreenWidth'
import { useDispatch, useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { CommonSupportTopics } from './CommonSupportTopics'
import { TroubleshootingTopics } from './TroubleshootingTopics'

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: Space[6] },
  column: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE, gap: Space[8] },
})

/**
 * Loads the topics of the troubleshooting chat. Patients on any plan need them: this page shows them only on the reversal plan,
 * but the chat itself, which may also open after a reading, takes them from the store.
 */
const useLoadedTopics = (isPageVisible: boolean) => {
  const dispatch = useDispatch()
  useEffect(() => {
    const transaction = startTransaction({ name: TracingTransactionNames.coaching_resources })
    void dispatch(fetchStructuredChatTopicsIfNeeded()).finally(transaction.finish)
  }, [dispatch])

  // The page is mounted together with the chat beside it, often long before anybody opens it. If the first load has failed, this
  // is the second one.
  useEffect(() => {
    if (isPageVisible) void dispatch(fetchStructuredChatTopicsIfNeeded())
  }, [dispatch, isPageVisible])
}

/**
 * The page of the Coaching screen whose tab is called "Quick Answers". It helps at any hour, by the troubleshooting chat and the
 * help centre.
 */
export const CoachingResources = ({ isVisible }: { isVisible: boolean }) => {
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  useLoadedTopics(isVisible)
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ScreenWidth style={styles.column}>
        {isReversal && <TroubleshootingTopics />}
        <CommonSupportTopics />
      </ScreenWidth>
    </ScrollView>
  )
}
