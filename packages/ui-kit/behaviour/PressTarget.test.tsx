import { act, render, screen } from '@testing-library/react-native'
import { registerComponents, setRoot } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { PressTarget } from './PressTarget'

jest.unmock('@zelto/platform/controlRole')

test('iPhones know a choice, a row of a menu and a tab as buttons, with their states', async () => {
  for (const role of ['checkbox', 'radio', 'menuitem', 'tab'] as const) {
    render(<PressTarget accessibilityRole={role} aria-checked />)
    expect(screen.getByRole('button').props.accessibilityState).toMatchObject({ checked: true })
  }
  render(<PressTarget accessibilityRole="switch" aria-checked />)
  expect(screen.getByRole('switch')).toBeChecked()

  registerComponents({ Page: () => null })
  const stack = { children: [{ component: { name: 'Page' } }], options: { bottomTab: { text: 'History' } } }
  render(<ShellView />)
  await act(async () => void setRoot({ root: { bottomTabs: { children: [{ stack }] } } }))
  expect(screen.getByRole('button', { name: 'History' })).toBeSelected()
})
