import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { useCallback, useState } from 'react'
import { type View } from 'react-native'

/** Where more days are asked for by a key, the focus goes on to the first one that comes. */
export const useNextDayFocus = (days: { key: string }[]) => {
  const [dayBefore, setDayBefore] = useState<string>()
  const focus = useCallback((title: View | null) => {
    if (!title) return
    moveFocus(title)
    setDayBefore(undefined)
  }, [])
  const nextDay = dayBefore && days[days.findIndex(({ key }) => key === dayBefore) + 1]?.key
  return {
    awaitNextDay: () => isKeyboardFocusShown() && setDayBefore(days.at(-1)?.key),
    titleRef: (day: string) => (day === nextDay ? focus : undefined),
  }
}
