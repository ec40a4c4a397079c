import { type PortalPdf } from '@zelto/utils/labOrder'
import { checkAndUpdatePrefix } from '../../../actions/enrollmentClient'
import { currentStore } from '../../../store/currentStore'
import { selectEnrollmentURL } from '../../../store/slices/config'
import { openPdf } from '../../webPages/openPdf'

/** A PDF of the enrollment portal. It is downloaded only when it is opened, and never twice at a time. */
export const epGetPdf = async (path: string): Promise<PortalPdf> => {
  let isOpening = false
  return {
    open: async name => {
      if (isOpening) return
      isOpening = true
      const pathname = selectEnrollmentURL(currentStore().getState()) + checkAndUpdatePrefix(path)
      await openPdf({ pathname, name })
      isOpening = false
    },
  }
}
