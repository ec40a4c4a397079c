import { CHAT_SVGS, ICON_SVGS } from '@zelto/theme/iconMaps'
import { type ComponentProps } from 'react'

type Icon = (typeof ICON_SVGS)['icon-error']

/** An icon in a fixed size, unless the caller gives another. */
const sized = (Icon: Icon, height: number, width: number) => {
  const SizedIcon = (props: ComponentProps<Icon>) => <Icon height={height} width={width} {...props} />
  return SizedIcon
}

export const ChevronLeft = sized(ICON_SVGS['icon-chevron-left'], 20, 24)
export const EllipsisHorizontal = sized(ICON_SVGS['icon-ellipsis-horizontal'], 28, 24)
export const CommentQuestion = sized(CHAT_SVGS.CommentQuestion, 120, 120)
export const StatusError = sized(ICON_SVGS['icon-error'], 24, 24)
export const CheckmarkCircle = sized(ICON_SVGS['icon-checkmark-circle'], 24, 24)
