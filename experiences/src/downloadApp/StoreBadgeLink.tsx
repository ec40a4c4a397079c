import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { type MouseEventHandler } from 'react'

export interface StoreBadgeLinkProps {
  url: string
  /** Names the link, also as a tooltip. */
  title: string
  Icon: LegacyIcon
  /** Called before the browser goes to the store. */
  onClick: MouseEventHandler<HTMLAnchorElement>
}

/** A link of the browser's own kind, which opens the store in the same window. */
export const StoreBadgeLink = ({ Icon, url, ...link }: StoreBadgeLinkProps) => (
  <a {...link} href={url}>
    <Icon />
  </a>
)
