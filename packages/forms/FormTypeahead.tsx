/*
 * Joins two owners of state: the form holds the value, and `useStaticTypeahead` holds the matches
 * for the typed text. Typing, choosing and leaving the field are each reported to both, so that
 * the suggestions and the answer stay in step.
 */
import { Typeahead } from '@zelto/ui-kit/components/typeahead/Typeahead'
import { type TypeaheadItem, useStaticTypeahead } from '@zelto/ui-kit/components/typeahead/useStaticTypeahead'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { type ComponentProps } from 'react'
import { type BoundProps, useBoundField } from './useBoundField'

type FromForm = 'value' | 'matches' | 'matchingState' | 'onValueChange' | 'onSelectMatch' | 'onBlur'

type Props = BoundProps<ComponentProps<typeof Typeahead<TypeaheadItem>>, FromForm> & {
  items: readonly TypeaheadItem[]
}

/**
 * A field of a form that suggests the items which match the typed text. Its value is the typed text until the person chooses an
 * item.
 */
export const FormTypeahead = ({ items, ...props }: Props) => {
  const { field, input } = useBoundField(props)
  const { formatMessageAccessibility } = useZeltoIntl()
  const typeahead = useStaticTypeahead(items)
  // The form stores an item's `value`, but the person should read its label. While matching is
  // under way the typed text stands as it is, even if it happens to equal the `value` of an item;
  // otherwise the label would replace it in the middle of typing.
  const chosenItem =
    typeahead.matchingState === 'idle' ? items.find(({ value }) => value === field.value) : undefined
  return (
    <Typeahead
      {...input}
      {...typeahead}
      ref={field.ref}
      value={(chosenItem ? formatMessageAccessibility(chosenItem.label) : field.value) ?? ''}
      onValueChange={text => {
        typeahead.onValueChange(text)
        field.onChange(text)
      }}
      onSelectMatch={match => {
        typeahead.onSelectMatch(match)
        // Replaces the typed text, which `onValueChange` had stored, with the `value` of the item.
        field.onChange(match.value)
      }}
      onBlur={() => {
        typeahead.onBlur()
        field.onBlur()
      }}
    />
  )
}
