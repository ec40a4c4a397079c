import { mockServicesUrl } from '@zelto/platform/configuration/externalServices'

/** The form in which people report what is wrong with a food or a recipe. */
export const FEEDBACK_FORM_URL = `${mockServicesUrl ?? 'https://forms.zelto.example'}/forms/content-feedback`
