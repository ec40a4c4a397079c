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
const IOS = {
  PoweredOff: {
    description: messages.turnOnBluetoothDescription,
    label: messages.goToSettings,
    mend: bluetooth.openSettingsIOS,
  },
  Unauthorized: {
    description: messages.calloutBluetoothPermissionsWarningDescriptionIOS,
    label: messages.goToSettings,
    mend: openAppSettings,
  },
}
const OTHERS = {
  PoweredOff: {
    description: messages.turnOnBluetoothDescription,
    label: messages.enable,
    // Without the permission Android doesn't let an app ask for Bluetooth either.
    mend: requestMeterAccess,
  },
  Unauthorized: {
    description: messages.calloutBluetoothPermissionsWarningDescriptionAndroid,
    label: messages.grantPermissions,
    mend: requestMeterAccess,
  },
}

/** Says that the meter can't be synced, and helps to change that. */
export const BluetoothCallout = ({ state }: { state: keyof typeof TITLES }) => {
  const [isDismissed, setDismissed] = useState(false)
  const { description, label, mend } = (isIOS() ? IOS : OTHERS)[state]
  // A second press would ask the same question again.
  const mendIt = useSinglePress(() => void mend().catch(captureException))
  if (isDismissed) return null
  return (
    <View testID={tID(ZELTOMETER_SYNC_BT_DISABLED_TESTID)}>
      <Callout
        intent="warning"
        title={TITLES[state]}
        description={description}
        primaryActionProps={{ labelMessage: label, onPress: mendIt }}
        secondaryActionProps={{ labelMessage: messages.notNow, onPress: () => setDismissed(true) }}
      />
    </View>
  )
}
