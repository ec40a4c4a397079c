import { TessorRun, TessorTextLink } from '@zelto/components/text/tessorText'
import { interpolate, type TagRenderers } from '@zelto/forms/engine/interpolation'
import { useInterpolation } from '@zelto/forms/useInterpolation'
import { openLink } from '@zelto/platform/links'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ReactNode } from 'react'

const tags: TagRenderers<(content: ReactNode) => ReactNode> = {
  link: entry => {
    const { link, target, size = 'small' } = typeof entry === 'string' ? { link: entry } : entry
    return content => (
      <TessorTextLink
        weight="semibold"
        size={size as 'small'}
        link={link}
        onLinkPress={() => void openLink(link, target).catch(() => {})}
      >
        {content}
      </TessorTextLink>
    )
  },
  style:
    ({ lineHeight = 1.4, ...look }) =>
    content => (
      <TessorRun {...look} lineHeightMultiplier={lineHeight}>
        {content}
      </TessorRun>
    ),
}

/** What a text of a form is formatted with, for these answers. */
export const generateInterpolationValues = (
  values: Record<string, unknown>,
  interpolation: DynamicFormInterpolation | undefined,
) => interpolation && interpolate(interpolation, values, tags)

/** The same for the current answers of the form around it. */
export const useInterpolationValues = (interpolation: DynamicFormInterpolation | undefined) =>
  useInterpolation(interpolation, tags)
