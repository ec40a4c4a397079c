import { TessorRun, TessorTextLink } from '@zelto/components/text/tessorText'
import { interpolate, type TagRenderers } from '@zelto/forms/engine/interpolation'
import { useInterpolation } from '@zelto/forms/useInterpolation'
import { followLink } from '@zelto/platform/links/followLink'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type ComponentProps, type ReactNode } from 'react'

type TextWeight = ComponentProps<typeof TessorRun>['weight']

/**
 * Replaces "semibold", for which the fonts have no weight: the text would look regular. The theme's "bold" is the weight of a
 * semibold font.
 */
const availableWeight = (weight: TextWeight) => (weight === 'semibold' ? 'bold' : weight)

const renderers: TagRenderers<(content: ReactNode) => ReactNode> = {
  link:
    ({ link, target, size }) =>
    content => (
      <TessorTextLink weight="bold" size={size as 'small'} onLinkPress={() => followLink(link, target)}>
        {content}
      </TessorTextLink>
    ),
  style:
    ({ lineHeight = 1.4, weight, ...textProps }) =>
    content => (
      <TessorRun {...textProps} weight={availableWeight(weight)} lineHeightMultiplier={lineHeight}>
        {content}
      </TessorRun>
    ),
}

/** Gives the values with which a text of a form is formatted. `values` has the answers that its placeholders show. */
export const generateInterpolationValues = (
  values: Record<string, unknown>,
  interpolation: DynamicFormInterpolation | undefined,
) => interpolation && interpolate(interpolation, values, renderers)

/** Gives the same for the current answers of the enclosing form. */
export const useInterpolationValues = (interpolation: DynamicFormInterpolation | undefined) =>
  useInterpolation(interpolation, renderers)
