/*
 * Takes the field through its day and time steps in Spanish, and checks which dates reach
 * `onSelectDate`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import MeasurementTimeInput from './MeasurementTimeInput'

afterEach(() => jest.useRealTimers())

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
/**
 * Throws if no spinner has this mode, so each turn also checks that the expected step is open.
 */
const turn = (mode: string, date: Date) =>
  fireEvent(screen.UNSAFE_getByProps({ mode, display: 'spinner' }), 'valueChange', {}, date)

test('a reading time is chosen in two steps, is never ahead of now, and only counts once both are confirmed', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 9, 0) })
  const onSelectDate = jest.fn()
  render(
    <ZeltoContext theme={designTokens.base} locale="es">
      <MeasurementTimeInput value={new Date(2026, 0, 3, 22, 0, 10)} onSelectDate={onSelectDate} />
    </ZeltoContext>,
  )
  const box = 'Hora de la medición, 3 ene 2026 — 10:00 PM'
  press(box)
  turn('date', new Date(2026, 0, 4))
  press('Aceptar')
  press('Cancelar')
  expect(onSelectDate).not.toHaveBeenCalled()

  // The form has been open for a while.
  const now = new Date(2026, 0, 5, 9, 5, 30)
  // Five and a half minutes after rendering, so a limit taken on mounting would be too early.
  jest.setSystemTime(now)
  press(box)
  turn('date', new Date(2026, 0, 4))
  turn('date', new Date(2026, 0, 5))
  press('Aceptar')
  // 11:00 PM today is still ahead, so the result is cut to `now`, 9:05:30.
  turn('time', new Date(2026, 0, 5, 23, 0))
  press('Aceptar')
  // `value` is still January 3, as nothing passes the new date back. The time step contributes
  // only 7:15, not its January 1.
  press(box)
  press('Aceptar')
  turn('time', new Date(2026, 0, 1, 7, 15))
  press('Aceptar')
  expect(onSelectDate.mock.calls).toEqual([[now], [new Date(2026, 0, 3, 7, 15)]])
  expect(screen.queryByText('Aceptar')).toBeNull()
})
