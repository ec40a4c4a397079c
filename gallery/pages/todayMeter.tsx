/*
 * Gallery samples of the blood meter on Today: the segment with its sync button under four labels,
 * and the Bluetooth notice for two states. No meter is involved, since a press on the button runs
 * noop.
 */
import { BluetoothCallout } from '@zelto/app/screens/today/meter/BluetoothCallout'
import { RotatingSyncIcon } from '@zelto/app/screens/today/meter/RotatingSyncIcon'
import { ZeltoMeterSegment } from '@zelto/app/screens/today/meter/ZeltoMeterSegment'
import { Button } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type Page } from '../Page'

const { syncMeter, meterLooking, meterConnecting, meterSyncing } = messages

export const todayMeter: Page = {
  title: 'App: blood meter on Today',
  largestFont: 1.4,
  samples: {
    // Labels are compared by identity, so syncMeter alone gives a button that can be pressed and
    // an icon at rest. The other three disable the button and animate the icon.
    ZeltoMeterSegment: () =>
      [syncMeter, meterLooking, meterConnecting, meterSyncing].map(label => (
        <ZeltoMeterSegment key={label.id} caption="Last sync: about 2 months ago">
          <Button
            intent="secondary"
            size="small"
            labelMessage={label}
            disabled={label !== syncMeter}
            iconBefore={
              <RotatingSyncIcon svgProps={{ width: 12, height: 12 }} isAnimated={label !== syncMeter} />
            }
            onPress={noop}
          />
        </ZeltoMeterSegment>
      )),
    BluetoothCallout: () => <BluetoothCallout state="PoweredOff" />,
    'BluetoothCallout: without the permission': () => <BluetoothCallout state="Unauthorized" />,
  },
}
