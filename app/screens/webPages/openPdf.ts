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

/** Some PDFs have other addresses than "….pdf", such as "/resources/a?as=pdf". */
export const isPdf = ({ pathname }: Pick<Location, 'pathname'>) => pathname.endsWith('pdf')

/** Downloads a PDF with the session's token, and opens the file. */
const download = async (address: string, name?: string) => {
  const { getState } = currentStore()
  const isSameSession = sessionCheck(getState)
  try {
    const file = await sendWithToken(selectAuthToken(getState()), token =>
      downloadFile({ address, sessionId: FILE_TRANSFER_SESSION_ID, headers: headers(token, PDF), name }),
    )
    if (isSameSession()) await file.open(PDF)
    // The person has logged out meanwhile. The logout has deleted the files, but this one has arrived after that.
    else await disposeTransferSession(FILE_TRANSFER_SESSION_ID)
  } catch (error) {
    captureException(error)
    if (isSameSession()) showDialog({ title: messages.unknownError, message: messages.pdfNotLoaded })
  }
}

/**
 * Whether the app downloads the PDF itself. It does so for PDFs of the enrollment portal, and on Android also for those of the
 * website.
 */
const isDownloadedByApp = (address: string) => {
  const state = currentStore().getState()
  const website = isAndroid() ? [selectWebsiteURL(state)] : []
  return isOwnAddress(address, [selectEnrollmentURL(state), ...website])
}

interface Pdf {
  /** The whole address of the PDF, in spite of this name. */
  pathname: string
  /** The name of the file, if the PDF has to be downloaded. By default it is the last part of the address. */
  name?: string
}

/** Opens a PDF: either downloads it, or opens its address outside the app. */
export const openPdf = async ({ pathname: address, name }: Pdf) => {
  if (!address) return
  if (!isDownloadedByApp(address)) return appSwitchToLink(address)
  try {
    if ((await askPermission('files')) === 'granted') return await download(address, name)
    showDialog({ title: messages.pdfPermissionNeeded, message: messages.pdfPermissionReason })
  } catch (error) {
    captureException(error)
  }
}
