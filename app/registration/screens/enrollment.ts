import { LoggedOutController } from '../../controllers/LoggedOutController'
import * as names from '../../navigation/screenIds'
import NotAvailableYet from '../../screens/pending/NotAvailableYet'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

export const enrollmentScreens = {
  [names.LOADING_ENROLLMENT_DATA_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    NotAvailableYet,
    LoggedOutController,
  ),
}
