import { followLink } from '@zelto/platform/links/followLink'
import { type LabOptions } from '@zelto/wire/enrollment'
import { LAB_ORDER_OPTION } from './labOrderOption'

// The lab order that an applicant takes to a lab. The enrollment portal calls it a requisition.

const FILE_NAME = 'LabForm.pdf'

/** A PDF of the enrollment portal. Phones and websites load and open it in different ways. */
export interface PortalPdf {
  /** Resolves once the PDF is open, or once the person was told that it can't be opened. */
  open: (fileName: string) => Promise<void>
}

/** A PDF, or the address of a web page with a form. */
export interface LabOrder {
  pdf?: PortalPdf
  url?: string
}

/** Requests to the enrollment portal ("EP"). */
interface PortalRequests {
  epGet: (path: string) => Promise<LabOptions | undefined>
  epGetPdf: (path: string) => Promise<PortalPdf>
}

/** Loads the applicant's lab order; undefined if there is none to open. */
export const getLabRequisition = async ({
  epGet,
  epGetPdf,
}: PortalRequests): Promise<LabOrder | undefined> => {
  const options = (await epGet('/lab_options'))?.labOptions ?? []
  if (options.some(({ optionId }) => optionId === LAB_ORDER_OPTION))
    return { pdf: await epGetPdf(`/lab_options/${LAB_ORDER_OPTION}/requisition`) }
  const url = options[0]?.formUrl
  return url ? { url } : undefined
}

/** Opens the lab order, when the applicant presses its button. */
export const onLabOrderFormClick = async ({ pdf, url }: LabOrder) => {
  if (pdf) await pdf.open(FILE_NAME)
  else if (url) followLink(url)
}
