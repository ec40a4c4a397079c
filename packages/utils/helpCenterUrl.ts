import { outsideUrl } from '@zelto/platform/configuration/outsideUrl'

/** Where articles about the programme and its devices stand. The chat package leads there too. */
export const HELP_CENTER_URL = `${outsideUrl ?? 'https://support.zelto.example'}/hc/en-us`
