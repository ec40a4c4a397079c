import { TooltipArrowIcon } from '@zelto/icons/svgIconsIndex'
import { hoverEvents } from '@zelto/platform/hover'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactElement, type RefObject } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { Popover } from './Popover'

export const PopoverPosition = { Left: 'left', Right: 'right', Center: 'center' } as const

const ARROW = { width: 14, height: 7 }
/** How far the popover extends beyond its trigger on the side that both are aligned to. */
const OVERHANG = 10

/** The properties of a `Tooltip` that are about its popover. */
export interface TooltipPopoverProps {
  /** A message is shown as a text, an element as it is. */
  popoverContent: MessageDescriptor | ReactElement
  popoverWidth: number
  popoverHeight?: number
  /** The space between the trigger and the arrow. */
  popoverTop?: number
  /** Only for a centred popover: its left edge, measured from that of the trigger. */
  popoverLeft?: number
  /** The side of the trigger to which the popover is aligned. */
  popoverPosition?: (typeof PopoverPosition)[keyof typeof PopoverPosition]
  popoverColor?: string
  popoverShadow?: ViewStyle
  popoverContentStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

const Explanation = ({ message, style }: { message: MessageDescriptor; style?: StyleProp<TextStyle> }) => {
  const theme = useTheme()
  const look = {
    ...getFontFamilyAndWeight('Standard', '300'),
    fontSize: theme.tooltipContentFontSize,
    lineHeight: theme.tooltipContentLineHeight,
    color: theme.tooltipContentColor,
  }
  return (
    <Base testID="tooltip-popover" style={[look, style]}>
      {useMessageText(message)}
    </Base>
  )
}

interface Props extends TooltipPopoverProps {
  trigger: RefObject<View | null>
  triggerWidth: number
  setOpen: (isOpen: boolean) => void
}

/** The popover of a `Tooltip`, with an arrow that points to the trigger above it. */
export const TooltipPopover = ({
  popoverContent,
  popoverWidth,
  popoverHeight,
  popoverTop = 0,
  popoverLeft,
  popoverPosition = PopoverPosition.Center,
  popoverColor,
  popoverShadow,
  popoverContentStyle,
  style,
  trigger,
  triggerWidth,
  setOpen,
}: Props) => {
  const theme = useTheme()
  const backgroundColor = popoverColor || theme.tooltipContentBackgroundColor
  const left = {
    left: -OVERHANG,
    right: triggerWidth + OVERHANG - popoverWidth,
    center: popoverLeft || (triggerWidth - popoverWidth) / 2,
  }[popoverPosition]
  return (
    <View>
      <Popover
        isOpen
        targetElement={trigger}
        width={popoverWidth}
        height={popoverHeight}
        persistPopover={setOpen}
        style={[
          {
            top: popoverTop + ARROW.height,
            left,
            borderRadius: theme.tooltipContentBorderRadius,
            borderWidth: theme.tooltipContentBorderWidth,
            backgroundColor,
          },
          popoverShadow,
          style,
        ]}
      >
        {'defaultMessage' in popoverContent ? (
          <Explanation message={popoverContent} style={popoverContentStyle} />
        ) : (
          popoverContent
        )}
      </Popover>
      {/* Between the trigger and the popover, the pointer crosses the arrow. The tooltip has to stay open meanwhile. */}
      <View
        {...hoverEvents(setOpen)}
        style={{ ...ARROW, position: 'absolute', top: popoverTop, left: (triggerWidth - ARROW.width) / 2 }}
      >
        <TooltipArrowIcon color={backgroundColor} style={ARROW} />
      </View>
    </View>
  )
}
