import { followLink } from '@zelto/platform/links/followLink'
import { type LabOptions } from '@zelto/wire/enrollment'
import { LAB_ORDER_OPTION } from './labOrderOption'

const FILE_NAME = 'LabForm.pdf'

/** A PDF of the portal, which each host gets and opens in its own way. */
export interface PortalPdf {
  /** Ends when it is open, or when the person was told that it can't be. */
  open: (fileName: string) => Promise<void>
}

/** The order with which an applicant goes to a lab. */
export interface LabOrder {
  pdf?: PortalPdf
  /** Where there is no PDF: a form. */
  url?: string
}

interface Portal {
  epGet: (path: string) => Promise<LabOptions | undefined>
  epGetPdf: (path: string) => Promise<PortalPdf>
}

/** Undefined if the applicant has no lab work to do. */
export const getLabRequisition = async ({ epGet, epGetPdf }: Portal): Promise<LabOrder | undefined> => {
  const options = (await epGet('/lab_options'))?.labOptions ?? []
  if (options.some(({ optionId }) => optionId === LAB_ORDER_OPTION))
    return { pdf: await epGetPdf(`/lab_options/${LAB_ORDER_OPTION}/requisition`) }
  return options[0] && { url: options[0].formUrl }
}

export const onLabOrderFormClick = async ({ pdf, url }: LabOrder) => {
  if (pdf) await pdf.open(FILE_NAME)
  else if (url) followLink(url)
}
