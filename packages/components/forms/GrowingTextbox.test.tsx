/*
 * Renders the notes field inside a real `Form`, so that its height and its counter are checked
 * both after typing and after the form itself replaces the value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { StyleSheet } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from './Form'
import { GrowingTextbox } from './GrowingTextbox'

const form = (note?: string) => (
  <ZeltoContext theme={designTokens.base} locale="es">
    <Form initialValues={{ note }} enableReinitialize onSubmit={() => {}}>
      <GrowingTextbox name="note" />
    </Form>
  </ZeltoContext>
)
/**
 * The Spanish name comes from the `locale` of the context; the field's `name`, "note", plays no
 * part in it.
 */
const field = () => screen.getByLabelText('Notas')

test('it grows with its text, and counts what it holds, whoever has changed it', () => {
  const { rerender } = render(form())
  expect(screen.getByText('0/1200 caracteres')).toBeTruthy()
  const heightFor = (height: number) => {
    fireEvent(field(), 'contentSizeChange', { nativeEvent: { contentSize: { height } } })
    return StyleSheet.flatten(field().props.style).height
  }
  // 300 is above the least height of 110 and is kept; 50 is below it and gives 110.
  expect([300, 50].map(heightFor)).toEqual([300, 110])

  fireEvent.changeText(field(), 'Comí tarde')
  expect(screen.getByText('10/1200 caracteres')).toBeTruthy()
  // Nobody types here: with `enableReinitialize`, the new initial value replaces the ten typed
  // characters, and the counter has to follow.
  rerender(form('Pan'))
  expect(field()).toHaveDisplayValue('Pan')
  expect(screen.getByText('3/1200 caracteres')).toBeTruthy()
})
