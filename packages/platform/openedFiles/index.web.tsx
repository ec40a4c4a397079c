import type { FileLinkProps, OpenedFileProps } from './types'

/** Opens a file in a new tab. Without "noopener" that tab could reach the page. */
export const FileLink = ({ url, children }: FileLinkProps) => (
  <a href={url} target="_blank" rel="noopener" style={{ display: 'block', textDecoration: 'none' }}>
    {children}
  </a>
)

/** A picture as wide as its parent, which opens in a new tab. */
export const PictureFile = ({ url, name }: OpenedFileProps) => (
  <FileLink url={url}>
    <img src={url} alt={name} style={{ display: 'block', width: '100%' }} />
  </FileLink>
)

/** A PDF as wide as its parent. Browsers without a viewer show nothing. */
export const PdfFile = ({ url, name }: OpenedFileProps) => (
  <object
    // Without the viewer's own bars, which take more room than the page.
    data={`${url}#toolbar=0&navpanes=0&view=FitH`}
    type="application/pdf"
    aria-label={name}
    style={{ display: 'block', width: '100%', height: 260 }}
  />
)
