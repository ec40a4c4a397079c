/*
 * Checks when the assistant's button keeps its tooltip hidden, and that a press puts the tab it
 * was opened from into the store. Both tests use the same `storage`, so what the first one leaves
 * there could affect the second.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { storage } from '@zelto/platform/storage'
import { TODAY_TAB } from '../../navigation/screenIds'
import { DeviceStorageRecord } from '../../storage/deviceStorage'
import { selectZeltoAssistantParentTabName } from '../../store/slices/appState'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import ZeltoAssistantButton from './ZeltoAssistantButton'

/**
 * Mounts a fresh button and waits for its asynchronous work, so that a query afterwards sees the
 * settled state.
 */
const show = async (enableZeltoAssistantTooltip: boolean) => {
  const { store } = renderScreen(
    <ZeltoAssistantButton
      componentId="/today"
      {...{ parentComponentName: TODAY_TAB, enableZeltoAssistantTooltip }}
    />,
  )
  await settle()
  return store
}

test('the tooltip comes once on a device, and leads to the assistant', async () => {
  await show(false)
  expect(screen.queryByText('Try it out')).toBeNull()
  screen.unmount()
  const store = await show(true)
  fireEvent.press(screen.getByTestId('actionButton'))
  await settle()
  expect(screen.queryByText('Try it out')).toBeNull()
  expect(selectZeltoAssistantParentTabName(store.getState())).toBe(TODAY_TAB)
  screen.unmount()
  await show(true)
  expect(screen.queryByText('Try it out')).toBeNull()
})

test('without a device storage there is no tooltip', async () => {
  // With no stored time, the failing read is what keeps the tooltip away, and not a delivery in
  // the test before.
  await storage.removeItem(DeviceStorageRecord.assistantTooltipDeliveryTime)
  const read = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error())
  await show(true)
  expect(screen.queryByText('Try it out')).toBeNull()
  read.mockRestore()
})
