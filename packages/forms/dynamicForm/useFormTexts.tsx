import { followLink } from '@zelto/platform/links/followLink'
import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { type KitMessage, type KitValues } from '@zelto/ui-kit/intl/kitMessage'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ReactNode } from 'react'
import { type TagRenderers } from '../engine/interpolation'
import { useInterpolation } from '../useInterpolation'
import { findMessage } from './formRules'

const renderers: TagRenderers<(content: ReactNode[]) => ReactNode> = {
  link:
    ({ link, target, size }) =>
    content => (
      <Link size={size as 'small'} onPress={() => followLink(link, target)}>
        {content}
      </Link>
    ),
  style: textProps => content => <BodyText {...textProps}>{content}</BodyText>,
}

/**
 * Gives functions that find the texts of a schema by their paths, with the values that the interpolation has for their
 * placeholders. A path that leads to no text gives undefined, so that no empty heading or paragraph is shown.
 */
export const useFormTexts = (interpolation: DynamicFormInterpolation | undefined) => {
  const values = useInterpolation(interpolation, renderers) as KitValues | undefined
  const textAt = (path: string | null | undefined): KitMessage | undefined => {
    const message = findMessage(path)
    return message && values ? [message, values] : message
  }
  const textsAt = (paths: readonly string[] | null | undefined) =>
    (paths ?? []).map(path => textAt(path)).filter(text => text !== undefined)
  return { textAt, textsAt }
}
