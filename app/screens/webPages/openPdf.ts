import { captureException } from '@zelto/platform/crashReporter'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { downloadFile } from '@zelto/platform/fileTransfer/download'
import { isOwnAddress } from '@zelto/platform/links'
import { isAndroid } from '@zelto/platform/name'
import { askPermission } from '@zelto/platform/permissions'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { sessionCheck } from '../../actions/sessionCheck'
import { headers } from '../../api/headers'
import { sendWithToken } from '../../api/sendWithToken'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { currentStore } from '../../store/currentStore'
import { selectAuthToken } from '../../store/slices/auth'
import { selectEnrollmentURL, selectWebsiteURL } from '../../store/slices/config'

const PDF = 'application/pdf'

interface Location {
  /** A path, or a whole address. */
  pathname: string
}

export const isPdf = ({ pathname }: Location) => pathname.endsWith('pdf')

const download = async (address: string, name?: string) => {
  const { getState } = currentStore()
  const isSameSession = sessionCheck(getState)
  try {
    const file = await sendWithToken(selectAuthToken(getState()), token =>
      downloadFile({ address, sessionId: FILE_TRANSFER_SESSION_ID, headers: headers(token, PDF), name }),
    )
    if (isSameSession()) await file.open(PDF)
    // The logout has emptied the folder before the file came.
    else await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
  } catch (error) {
    captureException(error)
    if (isSameSession()) showDialog({ title: messages.unknownError, message: messages.pdfNotLoaded })
  }
}

/** Whether only the app can get the PDF, because it has the token. iPhones and browsers open those of the website. */
const needsToken = (address: string) => {
  const state = currentStore().getState()
  const website = isAndroid() ? [selectWebsiteURL(state)] : []
  return isOwnAddress(address, [selectEnrollmentURL(state), ...website])
}

/** Opens the PDF at this address. `name` is what the file is called if it has to be downloaded. */
export const openPdf = async ({ pathname: address, name }: Location & { name?: string }) => {
  if (!address) return
  if (!needsToken(address)) return appSwitchToLink(address)
  try {
    if ((await askPermission('files')) === 'granted') return await download(address, name)
    showDialog({ title: messages.pdfPermissionNeeded, message: messages.pdfPermissionReason })
  } catch (error) {
    captureException(error)
  }
}
