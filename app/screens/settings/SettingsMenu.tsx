/*
 * Lays out the settings as a scrolling column of sections. The meter's section depends on a flag
 * in the store, so it comes and goes with that flag, while the section for notifications is always
 * there. The switches for push and community notifications get no props from here: they read the
 * store and dispatch their own changes.
 */
import { MeterFront } from '@zelto/experiences/zeltoMeter/meterPictures'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import SpacedStack from '../../components/layout/SpacedStack'
import { useSelector } from '../../store/hooks'
import { selectUserHasZeltoMeterDevice } from '../../store/slices/user'
import MenuSection from '../menu/MenuSection'
import { CommunityNotificationSettings } from './CommunityNotificationSettings'
import { PushNotificationSettings } from './PushNotificationSettings'
import { ZeltoMeterSettings } from './ZeltoMeterSettings'

/**
 * "content" styles the container inside the scroll view, so its padding scrolls along with the
 * sections. The column's gap applies only between children, so it leaves no empty space at the top
 * when the meter's section is absent.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: Sizes.GUTTER_SIZE_LARGE },
  column: { gap: Space[5] },
  section: { paddingBottom: Space[5] },
})

/** The patient's settings: for the blood meter, if they have one, and for notifications. */
export const SettingsMenu = () => (
  <ScrollView contentContainerStyle={styles.content}>
    <ScreenWidth style={styles.column}>
      {useSelector(selectUserHasZeltoMeterDevice) && (
        <MenuSection
          icon={<MeterFront width={30} height={30} testID={tID('zelto-meter-image')} />}
          labelMessage={messages.zeltoMeter}
          style={styles.section}
        >
          <ZeltoMeterSettings />
        </MenuSection>
      )}
      <MenuSection labelMessage={messages.notificationSettings} style={styles.section}>
        <SpacedStack space={6}>
          <PushNotificationSettings />
          <CommunityNotificationSettings />
        </SpacedStack>
      </MenuSection>
    </ScreenWidth>
  </ScrollView>
)
