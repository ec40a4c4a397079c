/*
 * Maps the meter's modals, its test screen and the choice of glucose reading types to their names,
 * all under the logged-in wrapper.
 */
import * as names from '../../navigation/screenIds'
import GlucoseReadingTypesModal from '../../screens/meter/GlucoseReadingTypesModal'
import TestZeltoMeterScreen from '../../screens/meter/TestZeltoMeterScreen'
import ZeltoMeterConnectingModal from '../../screens/meter/ZeltoMeterConnectingModal'
import ZeltoMeterDeletingModal from '../../screens/meter/ZeltoMeterDeletingModal'
import ZeltoMeterSyncOfflineModal from '../../screens/meter/ZeltoMeterSyncOfflineModal'
import ZeltoMeterSyncSuccessModal from '../../screens/meter/ZeltoMeterSyncSuccessModal'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * No entry here names a controller. `ZeltoMeterInitializer` and `ZeltoMeterAutoSync` are attached
 * to TODAY_SCREEN_NAME in `todayScreens`, so a change to how they are mounted belongs there, not
 * with these modals.
 */
export const meterScreens = {
  [names.GLUCOSE_READING_TYPES_MODAL_NAME]: within(FullWidthLoggedInScreen, GlucoseReadingTypesModal),
  [names.TEST_ZELTO_METER_SCREEN_NAME]: within(FullWidthLoggedInScreen, TestZeltoMeterScreen),
  [names.ZELTO_METER_CONNECTING_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterConnectingModal),
  [names.ZELTO_METER_DELETING_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterDeletingModal),
  [names.ZELTO_METER_SYNC_OFFLINE_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterSyncOfflineModal),
  [names.ZELTO_METER_SYNC_SUCCESS_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterSyncSuccessModal),
}
