import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useEffect, useRef, useState } from 'react'
import { type View } from 'react-native'
import { type PanelResult } from '../model/LabPanel'
import { pagesOf } from '../model/pages'

/** Which of a panel's columns are on show, and what the buttons to the previous and the next ones need. */
export const usePages = (panelResults: PanelResult[]) => {
  const [chosen, setChosen] = useState(0)
  const previous = useRef<View>(null)
  const next = useRef<View>(null)
  const [end, setEnd] = useState<{ arrow: typeof previous }>()
  useEffect(() => {
    // The arrow that was pressed leads no further, and loses the focus. It goes on to the other one.
    if (end) moveFocus(end.arrow.current)
  }, [end])
  const pages = pagesOf(panelResults)
  // Results that have come since may have fewer pages.
  const page = Math.min(chosen, pages.length - 1)
  const arrow = (step: 1 | -1) => ({
    ref: step < 0 ? previous : next,
    disabled: !pages[page + step],
    onPress: () => {
      setChosen(page + step)
      if (!pages[page + 2 * step]) setEnd({ arrow: step < 0 ? next : previous })
    },
  })
  return { page, columns: pages[page]!, hasArrows: pages.length > 1, previous: arrow(-1), next: arrow(1) }
}
