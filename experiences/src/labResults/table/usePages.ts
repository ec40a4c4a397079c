import { moveFocus } from '@zelto/platform/keyboardFocus'
import { type RefObject, useEffect, useRef, useState } from 'react'
import { type View } from 'react-native'
import { type PanelResult } from '../model/LabPanel'
import { splitIntoPages } from '../model/pages'

/**
 * Shows the columns of a panel page by page. Returns the visible columns, and the properties of two buttons that lead to the
 * previous and the next page.
 */
export const usePages = (panelResults: PanelResult[]) => {
  const pages = splitIntoPages(panelResults)
  const [selectedIndex, setSelectedIndex] = useState(0)
  // After a reload there may be fewer pages.
  const pageIndex = Math.min(selectedIndex, pages.length - 1)

  const previousButton = useRef<View>(null)
  const nextButton = useRef<View>(null)

  // Waits for the next rendering, since the button to focus may still be disabled. The object is a new one for each press, so
  // that the effect runs each time.
  const [focusRequest, setFocusRequest] = useState<{ button: RefObject<View | null> }>()
  useEffect(() => {
    if (focusRequest) moveFocus(focusRequest.button.current)
  }, [focusRequest])

  const buttonProps = (step: -1 | 1) => {
    const [button, oppositeButton] = step < 0 ? [previousButton, nextButton] : [nextButton, previousButton]
    return {
      ref: button,
      disabled: !pages[pageIndex + step],
      onPress: () => {
        setSelectedIndex(pageIndex + step)
        // If the page that opens is the first or the last one, the pressed button gets disabled, and would lose the focus.
        const hasPageBeyond = !!pages[pageIndex + 2 * step]
        if (!hasPageBeyond) setFocusRequest({ button: oppositeButton })
      },
    }
  }
  return {
    pageIndex,
    columns: pages[pageIndex] ?? [],
    hasSeveralPages: pages.length > 1,
    previousButtonProps: buttonProps(-1),
    nextButtonProps: buttonProps(1),
  }
}
