import { outsideUrl } from '@zelto/platform/configuration/outsideUrl'

/** The form in which people report what is wrong with a food or a recipe. */
export const FEEDBACK_FORM_URL = `${outsideUrl ?? 'https://forms.zelto.example'}/forms/content-feedback`
