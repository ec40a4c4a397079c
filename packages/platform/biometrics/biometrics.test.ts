import { biometrics } from '.'

/** Android has one question at a time. One that has gone with its window stays open. */
let mockAnswer: ((answer: object) => void) | undefined
jest.mock('expo-local-authentication', () => ({
  authenticateAsync: async () =>
    mockAnswer ? { success: false, error: 'app_cancel' } : new Promise(resolve => (mockAnswer = resolve)),
  cancelAuthenticate: async () => {
    const cancel = mockAnswer
    mockAnswer = undefined
    cancel?.({ success: false, error: 'user_cancel' })
  },
}))

const settle = () => new Promise(resolve => setTimeout(resolve))

test('after a new window the question can be asked again, and an older one stays without an answer', async () => {
  const answers: unknown[] = []
  const ask = (name: string) =>
    void biometrics.check('Log in', 'Cancel').then(({ success }) => answers.push([name, success]))
  ask('first')
  await settle()
  ask('second')
  ask('third')
  await settle()
  expect(answers).toEqual([])
  mockAnswer!({ success: true })
  await settle()
  expect(answers).toEqual([['third', true]])
})
