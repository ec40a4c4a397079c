import './startReports'
import './flags/flagClient'
import '@zelto/platform/intl'
import '@zelto/platform/pressEnd'
import { startAnalytics } from '@zelto/platform/analytics'
import { nativeConfiguration } from '@zelto/platform/configuration'
import { continueAfterUncaughtErrors } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { loadFonts } from '@zelto/platform/fonts'
import { onAppLaunched, setDefaultOptions, startShell } from '@zelto/platform/navigation'
import { LogBox } from 'react-native'
import { defaultOptions } from './defaultOptions'
import { FULL_LOGGED_OUT_ROOT } from './navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from './navigation/setRoot'
import { registerScreens } from './registration'

// The order of the start-up, and nothing else.
void loadFonts()
LogBox.ignoreAllLogs()
startAnalytics({ apiKey: nativeConfiguration.AMPLITUDE_API_KEY, appVersion: device.version })
registerScreens()
setDefaultOptions(defaultOptions)
onAppLaunched(() => void setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT))
startShell()
continueAfterUncaughtErrors()
