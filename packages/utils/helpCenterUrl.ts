/** Where articles about the programme and its devices stand. The chat package leads there too. */
export const HELP_CENTER_URL = 'https://support.zelto.example/hc/en-us'
