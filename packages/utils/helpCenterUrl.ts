import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** The help centre, a website with articles about the programme and its devices. */
export const HELP_CENTER_URL = `${mockServicesUrl ?? 'https://support.zelto.example'}/hc/en-us`

/** The help centre's form for a message to support. The parameter `ticket_form_id` selects the form for a certain subject. */
export const SUPPORT_REQUEST_URL = `${HELP_CENTER_URL}/requests/new`
