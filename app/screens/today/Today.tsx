import { moveFocus } from '@zelto/platform/keyboardFocus'
import { hasNativeDriver } from '@zelto/platform/name'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { memo, useEffect, useEffectEvent, useMemo, useReducer, useRef, useState } from 'react'
import { Animated, RefreshControl, type ScrollView, StyleSheet, type View } from 'react-native'
import { fetchGoal } from '../../actions/goal'
import { fetchTasks } from '../../actions/tasks'
import {
  endCurrentTransaction,
  LoginRegExp,
  startTransaction,
  TracingTransactionNames,
} from '../../analytics/tracing'
import { FETCH_TIMEOUT_MS } from '../../api/request'
import { measureTop } from '../../components/layout/measureTop'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { scrollToRef } from '../../components/layout/scrollToRef'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { BannerController } from './BannerController'
import { CircleBackground } from './CircleBackground'
import { PersonalNoteToastMessage } from './notes/PersonalNoteToastMessage'
import { type Section, sectionsOf } from './sections'
import { type SectionProps, type TodayPage } from './useSectionLoad'
import { type TodayFlags, useTodayFlags } from './useTodayFlags'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center' },
  column: { gap: Space[7], paddingTop: Space[7] },
})

/** The page is shown together, at the latest after this time. */
const LONGEST_WAIT_MS = FETCH_TIMEOUT_MS + 1000

/** Whether all awaited sections have reported. Once loaded, the page stays so. */
const usePageLoaded = (awaited: string[], areFlagsRead: boolean) => {
  const [reported, report] = useReducer((names: string[], name: string) => [...names, name], [])
  const [isLoaded, setLoaded] = useState(false)
  if (!isLoaded && areFlagsRead && awaited.every(name => reported.includes(name))) setLoaded(true)
  useEffect(() => {
    if (isLoaded) return
    const timer = setTimeout(() => setLoaded(true), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [isLoaded])
  return { isLoaded, report }
}

/** When the page was last refreshed, and the sections that were refreshed alone since then. */
type RefreshTimes = { page: number } & Partial<Record<string, number>>

/** Has all sections load again: when the page is pulled down, and each time that the app comes back to the foreground. */
const useRefresh = ({ isPhasesDisabled }: TodayFlags) => {
  const dispatch = useDispatch()
  const [refreshedAt, setRefreshedAt] = useState<RefreshTimes>(() => ({ page: Date.now() }))
  const [refreshSection] = useState(
    () => (name: string) => setRefreshedAt(times => ({ ...times, [name]: Date.now() })),
  )
  const [runningRefreshes, setRunningRefreshes] = useState(0)
  const refresh = async () => {
    setRunningRefreshes(count => count + 1)
    setRefreshedAt({ page: Date.now() })
    const transaction = startTransaction({ name: TracingTransactionNames.today })
    if (!isPhasesDisabled) await Promise.all([dispatch(fetchGoal()), dispatch(fetchTasks())])
    transaction.finish()
    setRunningRefreshes(count => count - 1)
  }

  const isForegrounded = useSelector(selectIsAppForegrounded)
  const wasForegrounded = useRef(isForegrounded)
  const comeBack = useEffectEvent(refresh)
  useEffect(() => {
    if (isForegrounded && !wasForegrounded.current) void comeBack()
    wasForegrounded.current = isForegrounded
  }, [isForegrounded])
  return { refreshedAt, refreshSection, isRefreshing: runningRefreshes > 0, refresh }
}

/** What the sections share, and what the page's scroll view needs for that. */
const usePage = (flags: TodayFlags, refreshSection: (name: string) => void) => {
  const scrollView = useRef<ScrollView>(null)
  const habitsRef = useRef<View>(null)
  const goalRef = useRef<View>(null)
  const [goalTop] = useState(() => new Animated.Value(0))
  const [scrollPosition] = useState(() => new Animated.Value(0))
  // In a browser `onLayout` isn't called for a card that only moves, because those above it have grown.
  const measureGoal = () => measureTop(goalRef, scrollView, top => goalTop.setValue(top))
  const [isNoteToastOpen, setNoteToastOpen] = useState(false)
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollPosition } } }], {
      useNativeDriver: hasNativeDriver,
    }),
  )
  const page = useMemo(
    (): TodayPage => ({
      flags,
      scrollPosition,
      goalRef,
      goalTop,
      habitsRef,
      refreshHabits: () => refreshSection('habits'),
      scrollToHabits: () => {
        scrollToRef(habitsRef, scrollView)
        // The button that was pressed has gone, and the focus with it.
        moveFocus(habitsRef.current)
      },
      openNoteToast: () => setNoteToastOpen(true),
    }),
    [flags, refreshSection, scrollPosition, goalTop],
  )
  const noteToast = { isOpen: isNoteToastOpen, closeToast: () => setNoteToastOpen(false) }
  return { page, scrollView, onScroll, measureGoal, noteToast }
}

interface PageSectionProps extends Omit<SectionProps, 'doneLoading'> {
  section: Section
  report: (name: string) => void
}

/** Isn't rendered again when another section has loaded, or when the toast opens. */
const PageSection = memo(({ section: { name, Section }, report, ...props }: PageSectionProps) => (
  <Section {...props} doneLoading={() => report(name)} />
))

/** The patient's day, section by section. */
export const Today = () => {
  const { flags, areRead } = useTodayFlags()
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const sections = sectionsOf({ ...flags, plan })
  const awaited = sections.filter(({ loads }) => loads).map(({ name }) => name)
  const { isLoaded, report } = usePageLoaded(awaited, areRead)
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
              allLoaded={isLoaded}
              lastRefreshedAt={refreshedAt[section.name] ?? refreshedAt.page}
              report={report}
            />
          ))}
        </ScreenWidth>
      </Animated.ScrollView>
      <BannerController />
      <PersonalNoteToastMessage {...noteToast} />
    </>
  )
}
