import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** Asks what is wrong with a food or a recipe. An outside service has the form. */
export const FEEDBACK_FORM_URL = `${mockServicesUrl ?? 'https://forms.zelto.example'}/forms/content-feedback`
