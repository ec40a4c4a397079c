import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { registerComponents, setRoot, showOverlay } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { Fragment, useEffect } from 'react'
import { Text } from 'react-native'
import { within } from './within'

let isBroken = true
const Fragile = ({ name }: { name: string }) => {
  if (isBroken) throw new Error('One null too many')
  return <Text>{name}</Text>
}
const stopped = jest.fn()
const Controller = () => {
  useEffect(() => stopped, [])
  return <Text>At work</Text>
}
const component = (name: string, passProps?: object, topBar?: object) => ({
  component: { name, passProps: { ...passProps }, options: { topBar } },
})

test('a screen, a controller, a bar button or an overlay that fails takes only itself away', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  registerComponents({
    Screen: within(Fragment, Fragile, Controller, () => <Fragile name="Second controller" />),
    BarButton: Fragile,
    Overlay: Object.assign(within(Fragment, Fragile), { options: { overlay: { interceptTouches: true } } }),
  })
  render(<ShellView />)
  const topBar = { title: { text: 'Title' }, rightButtons: [{ id: 'x', component: { name: 'BarButton' } }] }
  await act(
    async () =>
      void setRoot({ root: { stack: { children: [component('Screen', { name: 'Screen' }, topBar)] } } }),
  )
  await act(async () => void showOverlay(component('Overlay', { name: 'Overlay' })))
  screen.getByText('Title')
  screen.getByText('At work')
  screen.getByText('This page could not be loaded.')
  expect(screen.queryByText('Back')).toBeNull()

  // Reachable, since the overlay is gone.
  isBroken = false
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  screen.getByText('Screen')
  expect(stopped).not.toHaveBeenCalled()
  expect(screen.queryByText('Overlay')).toBeNull()
})
