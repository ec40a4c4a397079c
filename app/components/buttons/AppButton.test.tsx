/*
 * Checks what an `AppButton` shows, what a screen reader calls it, and which handler a press
 * reaches, each with a table of props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import AppButton, { type AppButtonProps } from './AppButton'

const show = (props: AppButtonProps, locale = 'en') =>
  render(
    <ZeltoContext theme={designTokens.base} locale={locale}>
      <AppButton {...props} />
    </ZeltoContext>,
  )
const button = () => screen.getByRole('button')

// A message wins over `label`, a plain label stays untranslated inside the translated spoken name,
// and an `accessibilityLabel` of the caller replaces that name. Without text there is no name at
// all.
test.each([
  ['en', { labelMessage: messages.privacyPolicyLink, label: 'x' }, 'Privacy Policy', 'Privacy Policy button'],
  [
    'es',
    { labelMessage: messages.privacyPolicyLink },
    'Política de Privacidad',
    'Botón de Política de Privacidad',
  ],
  ['es', { label: 'Try Again' }, 'Try Again', 'Botón de Try Again'],
  ['en', { label: 'Go', accessibilityLabel: 'Go on' }, 'Go', 'Go on'],
  ['en', {}, '', undefined],
])('in %s %j shows "%s" and is called "%s"', (locale, props, text, spoken) => {
  show(props, locale)
  expect(button()).toHaveTextContent(text)
  expect(button().props.accessibilityLabel).toBe(spoken)
})

test.each([
  [{}, ['press']],
  [{ isLoading: true }, ['press']],
  [{ isDisabled: true }, []],
  [{ isDisabled: true, onDisabledPress: 'disabledPress' }, ['disabledPress']],
  [{ onDisabledPress: 'disabledPress' }, ['press']],
  [{ isDisabled: true, keepsColorsWhenDisabled: true }, []],
])('with %j a press calls %j', (props, called) => {
  const calls: unknown[] = []
  // The table has a string in place of the handler, because %j would leave a function out of the
  // test's name.
  const { onDisabledPress, ...rest } = props as Record<string, unknown>
  show({
    ...rest,
    // Records the arguments too, so the test fails if the press event is passed on to the handler.
    onPress: (...args) => calls.push('press', ...args),
    onDisabledPress: onDisabledPress ? (...args) => calls.push('disabledPress', ...args) : undefined,
  })
  fireEvent.press(button())
  expect(calls).toEqual(called)
})
