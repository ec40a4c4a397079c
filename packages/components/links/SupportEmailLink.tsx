/*
 * Renders a `TessorTextLink` with defaults for its look, text and target.
 */
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { type ComponentProps } from 'react'
import { TessorTextLink } from '../text/tessorText'

interface Props extends Pick<ComponentProps<typeof TessorTextLink>, 'weight' | 'color' | 'size' | 'link'> {
  /**
   * Replaces just the visible text: the target stays the same unless `link` is given too.
   */
  text?: string
}

/** Starts a mail to support. */
export const SupportEmailLink = ({
  weight = 'regular',
  color = 'secondary',
  size = 'small',
  link = `mailto:${SUPPORT_EMAIL}`,
  text = SUPPORT_EMAIL,
}: Props) => <TessorTextLink {...{ weight, color, size, link }}>{text}</TessorTextLink>
