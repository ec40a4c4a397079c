import { hoverEvents } from '@zelto/platform/hover'
import { type ReactNode, type Ref } from 'react'
import { View } from 'react-native'

interface Props {
  onPointerEnter: () => void
  onPointerLeave: () => void
  targetRef?: Ref<View>
  children?: ReactNode
}

/** The element to which a `Popover` belongs. The caller opens the popover while a pointer is over it. */
export const HoverPopoverTarget = ({ onPointerEnter, onPointerLeave, targetRef, children }: Props) => (
  <View {...hoverEvents(isOver => (isOver ? onPointerEnter() : onPointerLeave()))} ref={targetRef}>
    {children}
  </View>
)
