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

type State = 'PoweredOff' | 'Unauthorized'

const IOS = {
  description: messages.calloutBluetoothPermissionsWarningDescriptionIOS,
  label: messages.goToSettings,
  mend: { PoweredOff: bluetooth.openSettings, Unauthorized: openAppSettings },
}
const OTHERS = {
  description: messages.calloutBluetoothPermissionsWarningDescriptionAndroid,
  label: messages.grantPermissions,
  // Without the permission Android doesn't let an app ask for Bluetooth either.
  mend: { PoweredOff: requestMeterAccess, Unauthorized: requestMeterAccess },
}

/** Says that the meter can't be synced, and helps to change that. */
export const BluetoothCallout = ({ state }: { state: State }) => {
  const [isDismissed, setDismissed] = useState(false)
  const { description, label, mend } = isIOS() ? IOS : OTHERS
  // A second press would ask the same question again.
  const mendIt = useSinglePress(() => void mend[state]().catch(captureException))
  if (isDismissed) return null
  return (
    <View testID={tID(ZELTOMETER_SYNC_BT_DISABLED_TESTID)}>
      <Callout
        intent="warning"
        title={messages.calloutBluetoothPermissionsWarningTitle}
        description={description}
        primaryActionProps={{ labelMessage: label, onPress: mendIt }}
        secondaryActionProps={{ labelMessage: messages.notNow, onPress: () => setDismissed(true) }}
      />
    </View>
  )
}
