import { encryptedFlags } from './encryptedItems'
import type * as unreadGuidance from './unreadGuidance'

const mockTexts = new Map<string, string>()
jest.mock('@zelto/platform/encryptedStorage', () => ({
  encryptedStorage: {
    getItem: async (name: string) => mockTexts.get(name) ?? null,
    setItem: async (name: string, text: string) => void mockTexts.set(name, text),
  },
}))

const { unreadResponses } = encryptedFlags
const [ANA, BEN] = [1, 2]

const startApp = (): typeof unreadGuidance => {
  jest.resetModules()
  return require('./unreadGuidance')
}

test('what somebody has yet to read outlasts the app, until they have read it', async () => {
  const afterRestart = async (person: number) => {
    const { loadUnread: restoreUnread, getUnread: unreadOf } = startApp()
    await restoreUnread(person, unreadResponses)
    return unreadOf(person, unreadResponses)
  }
  const { setUnread: keepUnread, loadUnread: restoreUnread, getUnread: unreadOf } = startApp()
  keepUnread(ANA, unreadResponses, ['Drink juice.'])
  await restoreUnread(BEN, unreadResponses)
  expect(await afterRestart(ANA)).toEqual(['Drink juice.'])
  expect(await afterRestart(BEN)).toBeUndefined()

  keepUnread(ANA, unreadResponses, undefined)
  await restoreUnread(ANA, unreadResponses)
  expect(unreadOf(ANA, unreadResponses)).toBeUndefined()
  await new Promise(resolve => setTimeout(resolve))
  expect(await afterRestart(ANA)).toBeUndefined()
})

test('guidance that comes while the earlier one is read from the phone takes its place', async () => {
  startApp().setUnread(ANA, unreadResponses, ['Drink juice.'])
  const { setUnread, loadUnread, getUnread } = startApp()
  const loading = loadUnread(ANA, unreadResponses)
  setUnread(ANA, unreadResponses, ['Dial 911.'])
  await loading
  expect(getUnread(ANA, unreadResponses)).toEqual(['Dial 911.'])
})
