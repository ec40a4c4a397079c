import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { ContactEdit } from './ContactEdit'

const home = { address_1: '1 Mill Road', city: 'Denver', province: 'CO', postal_code: '80202' }
const patient = {
  zelto_id: 'z1',
  first_name: 'Jordan',
  last_name: 'Lake',
  // Saves leave out the blank. That alone doesn't mean that staff have changed the name.
  usual_name: 'Jo ',
  date_of_birth: '1958-11-02',
  primary_phone: '415-555-0111',
  primary_email: { address: 'jordan@example.com' },
  addresses: [{ ...home, type: 'shipping' }],
}

test('nothing is sent as long as nobody knows what the patient has corrected meanwhile', async () => {
  jest.useFakeTimers()
  const get = jest.fn<Promise<unknown>, [string]>()
  const patch = jest.fn(async () => ({}))
  const told: string[] = []
  render(
    <ZeltoContext theme={designTokens.base} client={{ get, patch } as unknown as RestClient}>
      <ContactEdit
        patient={patient}
        onSuccess={() => told.push('saved')}
        onError={() => told.push('not saved')}
      />
    </ZeltoContext>,
  )
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
    // At once the next press would count as the second one of a double press.
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
  fireEvent.changeText(screen.getByDisplayValue('Lake'), 'Lakes')
  get.mockRejectedValueOnce(new Error('GET /identity/users: 500'))
  await save()
  get.mockResolvedValueOnce([{ ...patient, zelto_id: 'z2' }])
  await save()
  expect([told, patch.mock.calls]).toEqual([['not saved', 'not saved'], []])

  get.mockResolvedValueOnce([{ ...patient, usual_name: 'Joey', primary_phone: '415-555-0199' }])
  await save()
  expect(told).toHaveLength(3)
  expect(patch).toHaveBeenCalledWith(
    '/identity/users/z1',
    expect.objectContaining({ last_name: 'Lakes', usual_name: 'Joey', primary_phone: '415-555-0199' }),
  )
  jest.useRealTimers()
})

test('what was typed for one patient doesn’t stand in the form of the next', () => {
  const formOf = (zelto_id: string) => (
    <ZeltoContext theme={designTokens.base}>
      <ContactEdit patient={{ ...patient, zelto_id }} />
    </ZeltoContext>
  )
  const { rerender } = render(formOf('z1'))
  fireEvent.changeText(screen.getByDisplayValue('Lake'), 'Lakes')
  rerender(formOf('z2'))
  expect(screen.getByDisplayValue('Lake')).toBeTruthy()
})
