import { downloadFile } from '@zelto/platform/fileTransfer/download'
import { type PortalPdf } from '@zelto/utils/labOrder'
import { makePdf } from '../backend/webPages/makePdf'

const PDF = 'application/pdf'

/** The lab order, which the browser saves as it does on the websites. */
export const getSamplePdf = async (): Promise<PortalPdf> => ({
  open: async name => {
    const address = URL.createObjectURL(new Blob([makePdf('Lab order')], { type: PDF }))
    const file = await downloadFile({ address, sessionId: '', headers: {}, name })
    await file.open(PDF)
  },
})
