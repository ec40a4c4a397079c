import { outsideUrl } from '@zelto/platform/configuration/outsideUrl'

/** Asks what is wrong with a food or a recipe. An outside service has the form. */
export const FEEDBACK_FORM_URL = `${outsideUrl ?? 'https://forms.zelto.example'}/forms/content-feedback`
