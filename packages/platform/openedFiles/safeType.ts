export const PDF = 'application/pdf'
const SHOWN = ['image/png', 'image/jpeg', 'image/gif', 'image/webp', PDF]
/** Browsers save such a file and never open it. */
const SAVED = 'application/octet-stream'

/** Any other file might run a script in a new tab, with all that this page may do. */
export const safeType = (type: string | null | undefined) => {
  const [name = ''] = (type ?? '').toLowerCase().split(';')
  return SHOWN.includes(name.trim()) ? name.trim() : SAVED
}
