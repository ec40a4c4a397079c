import { InfoIcon } from '@zelto/icons/svgIconsIndex'
import { focusEvents } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { HoverPopoverTarget } from './HoverPopoverTarget'
import { TooltipPopover, type TooltipPopoverProps } from './TooltipPopover'

/** The space around the trigger in which a press counts, too: the icon alone is too small for a finger. */
const PRESS_MARGIN = 8

interface Props extends TooltipPopoverProps {
  /** What the tooltip belongs to. Without it, this is an "i" in a circle. */
  trigger?: { content: ReactNode; width: number; height: number }
  /**
   * Opens the tooltip when a pointer comes over the trigger, or when the trigger gets the focus: by the Tab key, or by a press on
   * a touch screen. If this is false, a press opens the tooltip, and another one closes it. In both cases it closes when the
   * pointer or the focus leaves.
   */
  hoverable?: boolean
}

/** An icon that explains something in a popover, for web pages. On phones, only `hoverable={false}` lets a press open it. */
export const Tooltip = ({ trigger, hoverable = true, ...popover }: Props) => {
  const theme = useTheme()
  const target = useRef<View>(null)
  const [isOpen, setOpen] = useState(false)
  const { content, width, height } = trigger ?? {
    content: <InfoIcon height={16} color={theme.tooltipStrokeColor} />,
    width: 14,
    height: 14,
  }
  // Screen readers read the explanation as the name of the trigger, so nobody has to open it.
  const explanation = 'defaultMessage' in popover.popoverContent ? popover.popoverContent : undefined
  const name = useMessageText(explanation ?? messages.learnMore)

  const enter = () => {
    if (hoverable) setOpen(true)
  }
  const leave = () => setOpen(false)
  return (
    <View {...focusEvents(hasFocus => (hasFocus ? enter() : leave()))} style={{ width, height }}>
      <HoverPopoverTarget targetRef={target} onPointerEnter={enter} onPointerLeave={leave}>
        <PressTarget
          accessibilityLabel={name}
          aria-expanded={isOpen}
          onPress={hoverable ? undefined : () => setOpen(!isOpen)}
          style={{ padding: PRESS_MARGIN, margin: -PRESS_MARGIN }}
        >
          {content}
        </PressTarget>
      </HoverPopoverTarget>
      {isOpen && <TooltipPopover {...popover} trigger={target} triggerWidth={width} setOpen={setOpen} />}
    </View>
  )
}
