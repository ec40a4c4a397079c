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
  targetElement: RefObject<View | null>
  position?: RelativePositionValue
  /** Where on the page the view is that the popover is placed in. */
  offsetValues?: { left: number; top: number }
  width: number
  height?: number
  /** Told "yes" when a pointer comes over the popover, and "no" when it leaves or the Escape key is to close it. */
  persistPopover: (isOver: boolean) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const PopoverPanel = ({
  targetElement,
  position = RelativePosition.Below,
  offsetValues,
  width,
  height,
  persistPopover,
  style,
  children,
}: PanelProps) => {
  const theme = useTheme()
  const panel = useRef<View>(null)
  usePaneOnTop(panel)
  useEscapeKey(useCallback(() => persistPopover(false), [persistPopover]))
  const rect = targetElement.current && getElementRect(targetElement.current)
  const place = rect && getStylesFromTargetElementRect(rect, position, width, height, offsetValues)
  return (
    <View {...hoverEvents(persistPopover)} style={{ position: 'static' }}>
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
          place as ViewStyle | undefined,
          style,
          { width, position: 'absolute', minHeight: height },
        ]}
      >
        {children}
      </View>
    </View>
  )
}

/** A panel beside an element. Only browsers can tell where the element is. */
export const Popover = ({
  isOpen,
  targetElement,
  ...panel
}: Omit<PanelProps, 'targetElement'> & {
  isOpen: boolean
  targetElement?: PanelProps['targetElement']
}) => (isOpen && targetElement ? <PopoverPanel {...panel} targetElement={targetElement} /> : null)
