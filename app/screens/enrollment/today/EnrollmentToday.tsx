import { Heading1 } from '@zelto/components/text/textFamily'
import { useAppeared } from '@zelto/platform/navigation'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { noop } from '@zelto/utils/noop'
import { useEffect, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { endCurrentTransaction, LoginRegExp } from '../../../analytics/tracing'
import { ScreenWidth } from '../../../components/layout/ScreenWidth'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectLastRefreshedAt } from '../../../store/slices/appState'
import { type ActionsPage, SanityActions } from '../../today/actionCards/SanityActions'
import { CircleBackground } from '../../today/CircleBackground'
import { getGreeting } from '../../today/getGreeting'
import { usePageLoaded } from '../../today/usePageLoaded'
import { useEnrollmentContext } from '../EnrollmentContext'
import { refreshStatuses } from '../refreshStatuses'

const CARE_PROTOCOLS = ['onboarding-dm', 'onboarding-reversal', 'enrollment']

/** Applicants have neither a treatment journey nor habits. */
const PAGE: ActionsPage = {
  flags: { isTreatmentJourneyUIEnabled: false },
  refreshHabits: noop,
  scrollToHabits: noop,
}

const AWAITED = ['actionCards']

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center', paddingVertical: Space[7] },
  column: { gap: Space[7] },
})

/** What is left to do until the treatment can begin. */
export const EnrollmentToday = () => {
  const dispatch = useDispatch()
  const { user } = useEnrollmentContext()
  const { isLoaded, report } = usePageLoaded(AWAITED, true)
  const [openedAt] = useState(Date.now)
  const refresh = () => {
    dispatch(setSanityLastRefreshedAt(Date.now()))
    void dispatch(refreshStatuses('EnrollmentToday'))
  }
  useAppeared(refresh)
  useEffect(() => endCurrentTransaction(LoginRegExp), [])
  const greeting = getGreeting({ nickname: user?.firstName })
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ScreenWidth style={styles.column}>
        <CircleBackground />
        {isLoaded && greeting && (
          <GutterView fills={false}>
            <Heading1 message={greeting} />
          </GutterView>
        )}
        <SanityActions
          page={PAGE}
          careProtocols={CARE_PROTOCOLS}
          allLoaded={isLoaded}
          lastRefreshedAt={useSelector(selectLastRefreshedAt) ?? openedAt}
          doneLoading={() => report('actionCards')}
        />
      </ScreenWidth>
    </ScrollView>
  )
}
