import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { useCallback, useState } from 'react'
import { type View } from 'react-native'

/**
 * Moves the keyboard's focus to the first new day after the patient has loaded more days with the keyboard. The button for
 * that stands below the last day, and moves down with each load.
 */
export const useNextDayFocus = (days: { key: string }[]) => {
  /** The last day before the load. The day after it gets the focus. */
  const [previousLastDay, setPreviousLastDay] = useState<string>()
  const focusTitle = useCallback((title: View | null) => {
    if (!title) return
    moveFocus(title)
    setPreviousLastDay(undefined)
  }, [])
  const previousIndex = days.findIndex(({ key }) => key === previousLastDay)
  const firstNewDay = previousIndex < 0 ? undefined : days[previousIndex + 1]?.key
  return {
    /** To be called before more days are loaded. */
    focusNextDay: () => {
      if (isKeyboardFocusShown()) setPreviousLastDay(days.at(-1)?.key)
    },
    /** Returns the `ref` for the title of a day. */
    getTitleRef: (day: string) => (day === firstNewDay ? focusTitle : undefined),
  }
}
