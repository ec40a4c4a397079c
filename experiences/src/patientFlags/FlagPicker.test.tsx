/*
 * Renders the picker against a fake back end that holds each load of the flags until the test
 * releases it. Two traits are chosen meanwhile, and only the one that the late answer lacks may be
 * sent as a mutation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { FlagPicker } from './FlagPicker'

const flag = (text: string) => ({ id: text, status: 'active', code: { text }, meta: { versionId: '1' } })

test('a trait that is chosen before the traits are loaded is added all the same, unless the patient has it', async () => {
  const loads: (() => void)[] = []
  const added: unknown[] = []
  const client = createGraphQLClient('/graphql', {}, async (_url, init) => {
    const { operationName, variables } = JSON.parse(String(init?.body))
    if (operationName === 'CreatePatientFlag') {
      added.push(variables)
      return Response.json({ data: { createPatientFlag: { flagId: '2', versionId: '1' } } })
    }
    await new Promise<void>(resolve => loads.push(resolve))
    return Response.json({ data: { user: { zeltoId: 'ana', flags: [flag('Vegan')] } } })
  })
  render(
    <GraphQLProvider client={client}>
      <ZeltoContext theme={designTokens.base}>
        <FlagPicker userId="1" />
      </ZeltoContext>
    </GraphQLProvider>,
  )
  const field = screen.getAllByLabelText('Traits').at(-1)!
  // With nothing loaded yet, `addableTraits` offers Vegan too, although the patient turns out to
  // have it.
  for (const trait of ['Vegan', 'Halal']) {
    fireEvent.changeText(field, trait)
    fireEvent.press(await screen.findByText(trait))
  }
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 50)))
  // Reloads are queued one after another, so answering one can start the next, and a single round
  // might not reach them all.
  for (let turn = 0; turn < 6; turn++) {
    await settle()
    // `splice(0)` empties the list as it is read, so no load is answered twice.
    for (const answer of loads.splice(0)) answer()
  }
  await settle()
  expect(added).toEqual([{ zeltoId: 'ana', codeText: 'Halal' }])
})
