import { type PortalPdf } from '@zelto/utils/labOrder'
import { checkAndUpdatePrefix } from '../../../actions/portalRequest'
import { currentStore } from '../../../store/currentStore'
import { selectEnrollmentURL } from '../../../store/slices/config'
import { openPdf } from '../../webPages/openPdf'

/** Returns a PDF of the enrollment portal ("EP"), by its path there. The download begins when the PDF is opened. */
export const epGetPdf = async (path: string): Promise<PortalPdf> => ({
  open: name => {
    const pathname = selectEnrollmentURL(currentStore().getState()) + checkAndUpdatePrefix(path)
    return openPdf({ pathname, name })
  },
})
