import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { addDays } from '@zelto/utils/days'
import { noop } from '@zelto/utils/noop'
import { memo, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  setDeviceStorageItem,
} from '../../../storage/deviceStorage'

const HIDDEN_DAYS = 2
const { chatUrgencyBannerDismissedDate } = DeviceStorageRecord

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    minHeight: Sizes.BTN_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[3],
    paddingHorizontal: Sizes.GUTTER_SIZE,
    paddingVertical: Space[2],
    backgroundColor: Colors.phosphorousOrange100,
  },
  pressed: { backgroundColor: Colors.phosphorousOrange300 },
  text: { flex: 1, fontSize: FontSize[4], color: Colors.phosphorousOrange900, textAlign: 'center' },
})

/** A time in the future means that the clock was set back since. */
const isInHiddenDays = (dismissedOn: string | null, now = new Date()) => {
  const start = new Date(dismissedOn ?? '')
  return now >= start && now <= addDays(start, HIDDEN_DAYS)
}

/** Reminds of the emergency number. A press hides it for two days. */
export const UrgencyBanner = memo(() => {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const show = (dismissedOn: string | null) => setIsShown(!isInHiddenDays(dismissedOn))
    void getDeviceStorageItem(chatUrgencyBannerDismissedDate).then(show, () => show(null))
  }, [])

  if (!isShown) return null
  const dismiss = () => {
    setIsShown(false)
    setDeviceStorageItem(chatUrgencyBannerDismissedDate, String(new Date())).catch(noop)
  }
  return (
    <PressTarget onPress={dismiss}>
      {({ pressed }) => (
        <View style={[styles.banner, pressed && styles.pressed]}>
          <AppText message={messages.chatUrgency} style={styles.text} />
          <FontIcon name="close" size={15} color={Colors.phosphorousOrange900} />
        </View>
      )}
    </PressTarget>
  )
})
