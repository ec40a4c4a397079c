import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { printedSerial } from '@zelto/experiences/zeltoMeter/printedSerial'
import { showActionSheet } from '@zelto/platform/actionSheet'
import { AppText } from '@zelto/theme/AppText'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useDebouncedCallback } from '@zelto/ui-kit/hooks/useDebouncedCallback'
import { intlFormatMessage } from '@zelto/utils/messages'
import { tID } from '@zelto/utils/testId'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { zeltoMeterForgetDevice } from '../../actions/meter/storedMeter'
import { abandonMeter, startDeleteMeterData } from '../../actions/meter/zeltoMeterActions'
import {
  navigateToZeltoMeterConnectingModal,
  navigateToZeltoMeterDeletingModal,
} from '../../navigation/modals'
import { navigateToZendeskScreen } from '../../navigation/screens'
import { METER_SUPPORT_ARTICLE_URL } from '../../settings'
import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsZeltoMeterPaired, selectZeltoMeterPairedSerialNumber } from '../../store/slices/zeltoMeter'
import MenuTableRow from '../menu/MenuTableRow'
import { MeterStatusBadge } from './MeterStatusBadge'

const styles = StyleSheet.create({
  section: { gap: Space[3] },
  // With large fonts, label and value don't fit into the same line.
  row: { flexWrap: 'wrap' },
  action: { alignSelf: 'flex-end', minHeight: Sizes.BTN_MIN_HEIGHT },
})

const SPACE = ' '

/** Has the same font size as the switches for notifications below this section. */
const RowText = (props: ComponentProps<typeof AppText>) => <AppText size={5} {...props} />

const pairMeter: AsyncAction = () => void navigateToZeltoMeterConnectingModal({ operation: 'pair' })

const FORGET = 0
const CANCEL = 1

/** Asks whether to forget the paired meter, and does so if the person agrees. */
const forgetMeter: AsyncAction<Promise<void>> = async dispatch => {
  const options = [messages.forgetDevice, messages.cancel].map(label => intlFormatMessage(label))
  const choice = await showActionSheet({
    options,
    destructiveButtonIndex: FORGET,
    cancelButtonIndex: CANCEL,
  })
  if (choice !== FORGET) return
  // Ends a sync with the meter that may be running.
  dispatch(abandonMeter())
  dispatch(zeltoMeterForgetDevice())
  // Today shows again how to pair a meter.
  dispatch(setShowPairDeviceCallout(true))
}

/** Only connects to the meter. The modal asks for a confirmation before anything is deleted. */
const resetMeterHistory: AsyncAction = dispatch => {
  void dispatch(startDeleteMeterData())
  void navigateToZeltoMeterDeletingModal()
}

/** Runs the action at the first press, and ignores further ones until a second has passed without any. */
const FIRST_PRESS_ONLY = { leading: true, trailing: false }

interface ActionProps extends Pick<ButtonProps, 'labelMessage' | 'testID'> {
  action: AsyncAction<unknown>
}

const MeterAction = ({ action, ...button }: ActionProps) => {
  const dispatch = useDispatch()
  const onPress = useDebouncedCallback(() => void dispatch(action), 1000, FIRST_PRESS_ONLY)
  return (
    <Button
      intent="secondary"
      appearance="link"
      alignLabel="right"
      {...button}
      onPress={onPress}
      style={styles.action}
    />
  )
}

/** The settings for the blood meter: its serial number, whether it is paired, and buttons to pair, forget or reset it. */
export const ZeltoMeterSettings = () => {
  const isPaired = useSelector(selectIsZeltoMeterPaired)
  const serial = useSelector(selectZeltoMeterPairedSerialNumber).trim()
  // The first two characters are a prefix, and the number itself follows.
  const hasSerialNumber = serial.length > 2
  return (
    <View style={styles.section}>
      <MenuTableRow style={styles.row}>
        <RowText message={messages.serialNumber} />
        <RowText testID={tID('serial-number')}>
          {hasSerialNumber ? printedSerial(serial) : intlFormatMessage(messages.noSerialNumber)}
        </RowText>
      </MenuTableRow>
      <MenuTableRow style={styles.row}>
        <RowText message={messages.meterStatusLabel} />
        <MeterStatusBadge isPaired={isPaired} />
      </MenuTableRow>
      {isPaired ? (
        <>
          <MeterAction labelMessage={messages.forgetThisDevice} action={forgetMeter} />
          <MeterAction
            labelMessage={messages.resetMeterHistory}
            testID={tID('delete-meter-data')}
            action={resetMeterHistory}
          />
        </>
      ) : (
        <MeterAction labelMessage={messages.pairMeter} action={pairMeter} />
      )}
      <Separator />
      <RowText>
        <RowText bold message={isPaired ? messages.meterPairedBoldText : messages.meterNotPairedBoldText} />
        {SPACE}
        <RowText message={isPaired ? messages.meterPairedDescription : messages.meterNotPairedDescription} />
      </RowText>
      <RowText>
        <RowText message={messages.meterNeedHelpText} />
        {SPACE}
        <RowText
          bold
          type="link"
          message={messages.meterSupportArticleText}
          onPress={() => void navigateToZendeskScreen({ forwardedUrl: METER_SUPPORT_ARTICLE_URL })}
        />
      </RowText>
    </View>
  )
}
