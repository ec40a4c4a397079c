import { Callout } from '@zelto/components/notices/Callout'
import { bluetooth } from '@zelto/platform/bluetooth'
import { captureException } from '@zelto/platform/crashReporter'
import { isIOS } from '@zelto/platform/name'
import { openAppSettings } from '@zelto/platform/permissions'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { tID } from '@zelto/utils/testId'
import { useState } from 'react'
import { View } from 'react-native'
import { requestMeterAccess } from '../../meter/requestMeterAccess'

const ZELTOMETER_SYNC_BT_DISABLED_TESTID = 'ZeltoMeterSync-BT-disabled-Callout'

const TITLES = {
  PoweredOff: messages.turnOnBluetoothTitle,
  Unauthorized: messages.calloutBluetoothPermissionsWarningTitle,
}
/** What the callout says and does on an iPhone. */
const IOS = {
  PoweredOff: {
    description: messages.turnOnBluetoothDescription,
    label: messages.goToSettings,
    fix: bluetooth.openSettingsIOS,
  },
  Unauthorized: {
    description: messages.calloutBluetoothPermissionsWarningDescriptionIOS,
    label: messages.goToSettings,
    fix: openAppSettings,
  },
}
/** What the callout says and does on Android and in a browser. */
const ANDROID_AND_WEB = {
  PoweredOff: {
    description: messages.turnOnBluetoothDescription,
    label: messages.enable,
    // Asks for the permission as well: without it, Android doesn't let an app turn on Bluetooth.
    fix: requestMeterAccess,
  },
  Unauthorized: {
    description: messages.calloutBluetoothPermissionsWarningDescriptionAndroid,
    label: messages.grantPermissions,
    fix: requestMeterAccess,
  },
}

/**
 * Says that the blood meter can't be synced, because Bluetooth is off or the app may not use it. A button leads to the settings
 * or asks for what is missing.
 */
export const BluetoothCallout = ({ state }: { state: keyof typeof TITLES }) => {
  const [isDismissed, setDismissed] = useState(false)
  const { description, label, fix } = (isIOS() ? IOS : ANDROID_AND_WEB)[state]
  const fixOnce = useSinglePress(() => void fix().catch(captureException))
  if (isDismissed) return null
  return (
    <View testID={tID(ZELTOMETER_SYNC_BT_DISABLED_TESTID)}>
      <Callout
        intent="warning"
        title={TITLES[state]}
        description={description}
        primaryActionProps={{ labelMessage: label, onPress: fixOnce }}
        secondaryActionProps={{ labelMessage: messages.notNow, onPress: () => setDismissed(true) }}
      />
    </View>
  )
}
