import { TessorRun, TessorTextLink } from '@zelto/components/text/tessorText'
import { interpolate, type TagRenderers } from '@zelto/forms/engine/interpolation'
import { useInterpolation } from '@zelto/forms/useInterpolation'
import { followLink } from '@zelto/platform/links/followLink'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ComponentProps, type ReactNode } from 'react'

type TextWeight = ComponentProps<typeof TessorRun>['weight']

/** The fonts have no weight for the theme's "semibold": it would look regular. Its "bold" is that of a semibold font. */
const visible = (weight: TextWeight) => (weight === 'semibold' ? 'bold' : weight)

const tags: TagRenderers<(content: ReactNode) => ReactNode> = {
  link:
    ({ link, target, size }) =>
    content => (
      <TessorTextLink
        weight={visible('semibold')}
        size={size as 'small'}
        onLinkPress={() => followLink(link, target)}
      >
        {content}
      </TessorTextLink>
    ),
  style:
    ({ lineHeight = 1.4, weight, ...look }) =>
    content => (
      <TessorRun {...look} weight={visible(weight)} lineHeightMultiplier={lineHeight}>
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
