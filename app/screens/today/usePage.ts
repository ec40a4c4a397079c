import { moveFocus } from '@zelto/platform/keyboardFocus'
import { hasNativeDriver } from '@zelto/platform/name'
import { type RefObject, useMemo, useRef, useState } from 'react'
import { Animated, type ScrollView, type View } from 'react-native'
import { measureTop } from '../../components/layout/measureTop'
import { scrollToRef } from '../../components/layout/scrollToRef'
import { type TodayFlags } from './useTodayFlags'

/** The name of the section with the habits, by which it can be refreshed alone. */
export const HABITS_SECTION = 'habits'

/** What Today passes to all of its sections. Each new object renders all of them again, so it only changes with the flags. */
export interface TodayPage {
  flags: TodayFlags
  /** How far the page is scrolled. Only for animations: a change renders nothing. */
  scrollPosition: Animated.Value
  goalRef: RefObject<View | null>
  /** The distance between the start of the page and the goal. */
  goalTop: Animated.Value
  habitsRef: RefObject<View | null>
  refreshHabits: () => void
  /** Scrolls to the habits, and moves the keyboard focus there. */
  scrollToHabits: () => void
  /** Shows the message that a note was saved. */
  openNoteToast: () => void
}

/**
 * Makes the `page` for the sections of Today, and what the page needs for it: the properties of its scroll view and those of
 * the message about a saved note.
 */
export const usePage = (flags: TodayFlags, refreshSection: (name: string) => void) => {
  const scrollView = useRef<ScrollView>(null)
  const habitsRef = useRef<View>(null)
  const goalRef = useRef<View>(null)

  const [scrollPosition] = useState(() => new Animated.Value(0))
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollPosition } } }], {
      useNativeDriver: hasNativeDriver,
    }),
  )

  const [goalTop] = useState(() => new Animated.Value(0))
  // Has to be called when the height of the page changes. In a browser, `onLayout` of the goal isn't enough: it isn't called
  // when a section above grows and only moves the goal.
  const measureGoal = () => measureTop(goalRef, scrollView, top => goalTop.setValue(top))

  const [isNoteToastOpen, setNoteToastOpen] = useState(false)
  const noteToast = { isOpen: isNoteToastOpen, closeToast: () => setNoteToastOpen(false) }

  const page = useMemo(
    (): TodayPage => ({
      flags,
      scrollPosition,
      goalRef,
      goalTop,
      habitsRef,
      refreshHabits: () => refreshSection(HABITS_SECTION),
      scrollToHabits: () => {
        scrollToRef(habitsRef, scrollView)
        // The pressed button disappears together with its card, so the focus needs another place.
        moveFocus(habitsRef.current)
      },
      openNoteToast: () => setNoteToastOpen(true),
    }),
    [flags, refreshSection, scrollPosition, goalTop],
  )
  return { page, scrollView, onScroll, measureGoal, noteToast }
}
