import { moveFocus } from '@zelto/platform/keyboardFocus'
import { hasNativeDriver } from '@zelto/platform/name'
import { type RefObject, useMemo, useRef, useState } from 'react'
import { Animated, type ScrollView, type View } from 'react-native'
import { measureTop } from '../../components/layout/measureTop'
import { scrollToRef } from '../../components/layout/scrollToRef'
import { type TodayFlags } from './useTodayFlags'

/** What the sections of Today share. It stays the same object until a flag changes. */
export interface TodayPage {
  flags: TodayFlags
  /** How far the page is scrolled. Follow it with animations: it changes without a new render. */
  scrollPosition: Animated.Value
  goalRef: RefObject<View | null>
  /** How far below the start of the page the goal is. */
  goalTop: Animated.Value
  habitsRef: RefObject<View | null>
  refreshHabits: () => void
  scrollToHabits: () => void
  /** Tells that a note was saved. */
  openNoteToast: () => void
}

/** What the sections share, and what the page's scroll view needs for that. */
export const usePage = (flags: TodayFlags, refreshSection: (name: string) => void) => {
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
