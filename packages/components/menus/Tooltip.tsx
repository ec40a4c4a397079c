import { InfoIcon, TooltipArrowIcon } from '@zelto/icons/svgIconsIndex'
import { hoverEvents } from '@zelto/platform/hover'
import { focusEvents } from '@zelto/platform/keyboardFocus'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactElement, type ReactNode, useRef, useState } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { HoverPopoverTarget } from './HoverPopoverTarget'
import { Popover } from './Popover'

export const PopoverPosition = { Left: 'left', Right: 'right', Center: 'center' } as const

const ARROW = { width: 14, height: 7 }
/** How far the popover reaches beyond its trigger on the side that it is aligned to. */
const OVERHANG = 10
/** How far around the trigger presses count: the icon alone is too small for a finger. */
const REACH = 8

interface Props {
  popoverContent: MessageDescriptor | ReactElement
  popoverWidth: number
  popoverHeight?: number
  /** How far below the trigger the arrow starts. */
  popoverTop?: number
  /** For a centred popover: where it starts, seen from the trigger. */
  popoverLeft?: number
  /** The side of the trigger that the popover is aligned to. */
  popoverPosition?: (typeof PopoverPosition)[keyof typeof PopoverPosition]
  popoverColor?: string
  popoverShadow?: ViewStyle
  popoverContentStyle?: StyleProp<TextStyle>
  trigger?: { content: ReactNode; width: number; height: number }
  /** Opens it for a pointer and for the focus. Otherwise a press does. */
  hoverable?: boolean
  style?: StyleProp<ViewStyle>
}

/** An icon that explains something in a popover. */
export const Tooltip = ({
  popoverContent,
  popoverWidth,
  popoverHeight,
  popoverTop = 0,
  popoverLeft,
  popoverPosition = PopoverPosition.Center,
  popoverColor,
  popoverShadow,
  popoverContentStyle,
  trigger,
  hoverable = true,
  style,
}: Props) => {
  const theme = useTheme()
  const target = useRef<View>(null)
  const [isOpen, setOpen] = useState(false)
  const { content, width, height } = trigger ?? {
    content: <InfoIcon height={16} color={theme.tooltipStrokeColor} />,
    width: 14,
    height: 14,
  }
  const message = 'defaultMessage' in popoverContent ? popoverContent : undefined
  const text = useMessageText(message)
  const color = popoverColor || theme.tooltipContentBackgroundColor
  const left = {
    left: -OVERHANG,
    right: width + OVERHANG - popoverWidth,
    center: popoverLeft || (width - popoverWidth) / 2,
  }[popoverPosition]
  return (
    <View
      {...focusEvents(isWithin => {
        if (hoverable || !isWithin) setOpen(isWithin)
      })}
      style={{ width, height }}
    >
      <HoverPopoverTarget
        targetRef={target}
        onPointerEnter={() => hoverable && setOpen(true)}
        onPointerLeave={() => setOpen(false)}
      >
        <PressTarget
          accessibilityLabel={useMessageText(message ?? messages.learnMore)}
          aria-expanded={isOpen}
          onPress={hoverable ? undefined : () => setOpen(!isOpen)}
          style={{ padding: REACH, margin: -REACH }}
        >
          {content}
        </PressTarget>
      </HoverPopoverTarget>
      {isOpen && (
        <View>
          <Popover
            isOpen
            targetElement={target}
            width={popoverWidth}
            height={popoverHeight}
            persistPopover={setOpen}
            style={[
              {
                top: popoverTop + ARROW.height,
                left,
                borderRadius: theme.tooltipContentBorderRadius,
                borderWidth: theme.tooltipContentBorderWidth,
                backgroundColor: color,
              },
              popoverShadow,
              style,
            ]}
          >
            {message ? (
              <Base
                testID="tooltip-popover"
                style={[
                  {
                    ...getFontFamilyAndWeight('Standard', '300'),
                    fontSize: theme.tooltipContentFontSize,
                    lineHeight: theme.tooltipContentLineHeight,
                    color: theme.tooltipContentColor,
                  },
                  popoverContentStyle,
                ]}
              >
                {text}
              </Base>
            ) : (
              (popoverContent as ReactElement)
            )}
          </Popover>
          {/* Without it the pointer would leave the tooltip on its way from the icon to the popover. */}
          <View
            {...hoverEvents(setOpen)}
            style={{ ...ARROW, position: 'absolute', top: popoverTop, left: (width - ARROW.width) / 2 }}
          >
            <TooltipArrowIcon color={color} style={ARROW} />
          </View>
        </View>
      )}
    </View>
  )
}
