import { Boundary } from '@zelto/platform/boundary'
import { useBusyScreen } from '@zelto/platform/navigation'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useDeferredValue, useEffect } from 'react'
import { Animated, RefreshControl, StyleSheet } from 'react-native'
import { endCurrentTransaction, LoginRegExp } from '../../analytics/tracing'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useSelector } from '../../store/hooks'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { BannerController } from './BannerController'
import { CircleBackground } from './CircleBackground'
import { PersonalNoteToastMessage } from './notes/PersonalNoteToastMessage'
import { PageSection } from './PageSection'
import { sectionsOf } from './sections'
import { usePage } from './usePage'
import { usePageLoaded } from './usePageLoaded'
import { useRefresh } from './useRefresh'
import { useTodayFlags } from './useTodayFlags'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center' },
  column: { gap: Space[7], paddingTop: Space[7] },
})

/** The patient's day, section by section. */
export const Today = () => {
  const { flags, areRead } = useTodayFlags()
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const sections = sectionsOf({ ...flags, plan })
  const awaited = sections.filter(({ loads }) => loads).map(({ name }) => name)
  const { isLoaded, report } = usePageLoaded(awaited, areRead)
  const isAllDrawn = useDeferredValue(isLoaded)
  useBusyScreen(!isAllDrawn)
  const { refreshedAt, refreshSection, isRefreshing, refresh } = useRefresh(flags)
  const { page, scrollView, onScroll, measureGoal, noteToast } = usePage(flags, refreshSection)
  useEffect(() => endCurrentTransaction(LoginRegExp), [])
  return (
    <>
      <Animated.ScrollView
        ref={scrollView}
        onScroll={onScroll}
        onContentSizeChange={measureGoal}
        scrollEventThrottle={16}
        // For the note: iOS would otherwise leave it behind the keyboard.
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <ScreenWidth style={styles.column}>
          <CircleBackground />
          {sections.map(section => (
            <PageSection
              key={section.name}
              section={section}
              page={page}
              allLoaded={section.isFarDown ? isAllDrawn : isLoaded}
              lastRefreshedAt={refreshedAt[section.name] ?? refreshedAt.page}
              report={report}
            />
          ))}
        </ScreenWidth>
      </Animated.ScrollView>
      <Boundary>
        <BannerController />
      </Boundary>
      <Boundary>
        <PersonalNoteToastMessage {...noteToast} />
      </Boundary>
    </>
  )
}
