import { getElementRect } from '@zelto/platform/elementRect'
import { useEscapeKey } from '@zelto/platform/escapeKey'
import { hoverEvents } from '@zelto/platform/hover'
import { usePaneOnTop } from '@zelto/platform/paneOrder'
import { type ReactNode, type RefObject, useCallback, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import {
  getStylesFromTargetElementRect,
  RelativePosition,
  type RelativePositionValue,
} from './getStylesFromTargetElementRect'

interface PanelProps {
  /** The element beside which the popover is placed. */
  targetElement: RefObject<View | null>
  position?: RelativePositionValue
  /** The place on the page of the view that contains the popover, if that view has a position of its own. */
  offsetValues?: { left: number; top: number }
  width: number
  height?: number
  setOpen: (isOpen: boolean) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const PopoverPanel = ({
  targetElement,
  position = RelativePosition.Below,
  offsetValues,
  width,
  height,
  setOpen,
  style,
  children,
}: PanelProps) => {
  const theme = useTheme()
  const panel = useRef<View>(null)
  usePaneOnTop(panel)
  useEscapeKey(useCallback(() => setOpen(false), [setOpen]))

  // The target has been drawn before its popover opens, so it can be measured while the popover renders.
  const targetRect = targetElement.current && getElementRect(targetElement.current)
  const placement =
    targetRect && getStylesFromTargetElementRect(targetRect, position, width, height, offsetValues)
  return (
    // With "static", this view has no effect on where the panel is: `placement` is measured from a view further out.
    <View {...hoverEvents(setOpen)} style={{ position: 'static' }}>
      <View
        ref={panel}
        style={[
          {
            zIndex: 100,
            alignItems: 'center',
            backgroundColor: theme.popoverBackgroundColor,
            borderWidth: theme.popoverBorderWidth,
            borderStyle: theme.popoverBorderStyle as 'solid',
            borderColor: theme.popoverBorderColor,
            padding: theme.popoverPadding,
          },
          placement as ViewStyle | undefined,
          style,
          { width, position: 'absolute', minHeight: height },
        ]}
      >
        {children}
      </View>
    </View>
  )
}

interface Props extends Omit<PanelProps, 'targetElement' | 'setOpen'> {
  isOpen: boolean
  /**
   * The setter for `isOpen`. Called with true when a pointer comes over the popover, and with false when it leaves or the person
   * presses Escape.
   */
  persistPopover: (isOpen: boolean) => void
  /** Without an element, the popover stays closed. */
  targetElement?: PanelProps['targetElement']
}

/** A panel beside an element of a web page. On phones the caller has to place it by `style`. */
export const Popover = ({ isOpen, persistPopover: setOpen, targetElement, ...panel }: Props) =>
  isOpen && targetElement ? <PopoverPanel {...panel} setOpen={setOpen} targetElement={targetElement} /> : null
