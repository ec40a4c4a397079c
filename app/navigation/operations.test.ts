import { navigateToZeltoMeterConnectingModal } from './modals'
import { navigateToInAppWebBrowserOverlay } from './overlays'
import { navigateToSettings } from './screens'

// The compiler checks this test: it reports each `@ts-expect-error` whose next line has no error.
test('a screen takes only its own properties', () => {
  const mistakes = [
    // @ts-expect-error a property that the screen doesn't have
    () => navigateToZeltoMeterConnectingModal({ operatoin: 'sync' }),
    // @ts-expect-error a value of another type
    () => navigateToZeltoMeterConnectingModal({ operation: 'synch' }),
    // @ts-expect-error a property for a screen that has none
    () => navigateToSettings({ operation: 'sync' }),
    // @ts-expect-error an address that is missing
    () => navigateToInAppWebBrowserOverlay(),
  ]
  expect(mistakes).toHaveLength(4)
})
