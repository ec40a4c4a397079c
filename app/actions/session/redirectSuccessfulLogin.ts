import { setRoot } from '@zelto/platform/navigation'
import { type AccountType } from '@zelto/wire/session'
import { FULL_LOADING_USER_DATA_ROOT, FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { selectInitial } from '../../navigation/rootLayout'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'

/** Opens the first screen after `newLogin`. */
export const redirectSuccessfulLogin = (accountType?: AccountType) =>
  accountType === 'applicant'
    ? setRoot(selectInitial(FULL_LOGGED_IN_EP_ROOT))
    : setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
