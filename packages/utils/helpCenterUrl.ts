import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** Where articles about the programme and its devices stand. The chat package leads there too. */
export const HELP_CENTER_URL = `${mockServicesUrl ?? 'https://support.zelto.example'}/hc/en-us`

/** The form of the help centre that writes to support. With `?ticket_form_id=` it is the one for a certain request. */
export const NEW_REQUEST_URL = `${HELP_CENTER_URL}/requests/new`
