/*
 * Tests the kit's components and texts together, as an app would render them. Where the language
 * matters, the tests run under a Spanish provider, so a result shows whether a text came from the
 * catalogs or is one of the kit's own, which stay English. Several cases pass props that the types
 * forbid, because callers without type checks can do so.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { messages } from '@zelto/translations/messages'
import { intlFor } from '@zelto/utils/messages'
import { type ReactElement, type ReactNode } from 'react'
import { RawIntlProvider } from 'react-intl'
import { StyleSheet, Text as PlatformText } from 'react-native'
import { Button } from './components/button/Button'
import { Checkbox, RadioInput } from './components/choice/Choice'
import { FormWrapper } from './components/input/FormWrapper'
import { InputStyleProvider, type InputStyles } from './components/input/InputStyleProvider'
import { BodyText, DecorativeText, ErrorText } from './components/text/Text'
import { colors, fonts } from './core/tokens'
import { type KitMessage } from './intl/kitMessage'
import { useZeltoIntl } from './intl/useZeltoIntl'

const spanish = ({ children }: { children: ReactNode }) => (
  <RawIntlProvider value={intlFor('es')}>{children}</RawIntlProvider>
)
const show = (element: ReactElement) => render(element, { wrapper: spanish })

/**
 * Written out by hand because `kitMessage` makes only literals and arguments, never a tag. With
 * `values` the parts become 'Hello ', 'Ana', ', ' and the nested list ['read more'], which the
 * accessibility formatter flattens and joins.
 */
const greeting = {
  id: 'a1B+/c',
  defaultMessage: [
    { type: 0 as const, value: 'Hello ' },
    { type: 1 as const, value: 'name' },
    { type: 0 as const, value: ', ' },
    { type: 8 as const, value: 'link', children: [{ type: 0 as const, value: 'read more' }] },
  ],
}
/**
 * The exclamation mark tells the two ways of formatting apart: it appears only if the tag's
 * function has run.
 */
const values = { name: 'Ana', link: (content: ReactNode) => <PlatformText>{content}!</PlatformText> }

// The number is 0 on purpose: it is falsy, so `formatKitMessage` has to turn numbers into strings
// before it returns empty messages unchanged.
test.each<[string, KitMessage | undefined, string | undefined]>([
  ['a plain string', 'As it is {x}', 'As it is {x}'],
  ['a message of the kit, which is English everywhere', [greeting, values], 'Hello Ana, read more'],
  ['the same with its values in a record', { message: greeting, values }, 'Hello Ana, read more'],
  ['a message of the catalogs', messages.next, 'Siguiente'],
  ['a number', 0 as never, '0'],
  ['nothing', undefined, undefined],
])('screen readers get %s as a plain text', (_, message, text) => {
  const { result } = renderHook(() => useZeltoIntl(), { wrapper: spanish })
  expect(result.current.formatMessageAccessibility(message)).toBe(text)
})

test('a tag is shown as what its function makes of it', () => {
  show(<BodyText text={[greeting, values]} />)
  expect(screen.getByText('Hello Ana, read more!')).toBeTruthy()
})

// The spread objects get props past the type check that the component has to overrule: the scale
// of a body text and the colour of an error.
test('a text keeps what its kind fixes, and takes everything else from its caller', () => {
  show(
    <>
      <BodyText size="small" {...{ typeScale: 'h1' }}>
        body
      </BodyText>
      <ErrorText typeScale="caption" {...{ color: 'blueBase' }}>
        error
      </ErrorText>
      <DecorativeText typeScale="h1">decorative</DecorativeText>
    </>,
  )
  const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)
  expect(styleOf('body')).toMatchObject(fonts.scales.bodySmall)
  expect(styleOf('error')).toMatchObject({ ...fonts.scales.caption, color: colors.funcRed700 })
  expect(styleOf('decorative')).toMatchObject({ ...fonts.scales.h1, fontFamily: fonts.family.decorative })
})

test('a button takes presses only in its default state', () => {
  const onPress = jest.fn()
  // One mock serves all three states, so the single call counted at the end also proves that the
  // first two presses did nothing.
  const button = (state: 'default' | 'disabled' | 'pending') => <Button text="Send" {...{ state, onPress }} />
  show(button('pending'))
  fireEvent.press(screen.getByRole('button', { name: 'Send', busy: true, disabled: true }))
  screen.rerender(button('disabled'))
  fireEvent.press(screen.getByRole('button', { name: 'Send', disabled: true }))
  expect(onPress).not.toHaveBeenCalled()
  screen.rerender(button('default'))
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a checkbox and a radio of an unknown variant, as on a website without types, show all the same', () => {
  // The cast lets a variant through that the types don't know. Both labels have to appear, so
  // neither component may fail on it.
  const choice = { label: 'Terms', variant: 'medium' as 'large' }
  show(
    <>
      <Checkbox {...choice} isChecked />
      <RadioInput {...choice} isSelected />
    </>,
  )
  expect(screen.getAllByText('Terms')).toHaveLength(2)
})

test('a screen reader says what is wrong with a checkbox', () => {
  show(<Checkbox label="Terms" error={messages.required} />)
  // The name stays the bare label, and the translated error is found in the hint.
  expect(screen.getByRole('checkbox', { name: 'Terms' }).props.accessibilityHint).toBe('Obligatorio')
})

test.each<[InputStyles, boolean, string | undefined]>([
  ['showRequireds', true, '*'],
  ['showRequireds', false, undefined],
  ['showOptionals', false, '(optional)'],
  ['showOptionals', true, undefined],
  ['none', true, undefined],
])('the mark of a field: %s, required %s', (variant, required, mark) => {
  show(
    <InputStyleProvider variant={variant}>
      <FormWrapper label="Name" required={required} />
    </InputStyleProvider>,
  )
  // Collects the marks that are on the screen and compares the whole list, so a wrong mark fails
  // the test as well as a lacking one. Without an expected mark the list has to be empty.
  expect(['*', '(optional)'].filter(text => screen.queryByText(text))).toEqual(mark ? [mark] : [])
})
