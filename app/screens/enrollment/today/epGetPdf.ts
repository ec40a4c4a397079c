import { type PortalPdf } from '@zelto/utils/labOrder'
import { checkAndUpdatePrefix } from '../../../actions/enrollmentClient'
import { currentStore } from '../../../store/currentStore'
import { selectEnrollmentURL } from '../../../store/slices/config'
import { openPdf } from '../../webPages/openPdf'

/** A PDF of the enrollment portal. It is downloaded only when it is opened. */
export const epGetPdf = async (path: string): Promise<PortalPdf> => ({
  open: name => {
    const pathname = selectEnrollmentURL(currentStore().getState()) + checkAndUpdatePrefix(path)
    return openPdf({ pathname, name })
  },
})
