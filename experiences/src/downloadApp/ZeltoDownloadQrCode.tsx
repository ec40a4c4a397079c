import { Path, Svg } from '@zelto/platform/drawing'
import { encode } from 'uqr'
import { QR_DOWNLOAD_URL } from '../portalSettings'

const SIZE = 248

// With a light margin of one square. As much of the picture may be damaged as its number of squares allows.
const { data: rows, size } = encode(QR_DOWNLOAD_URL, { border: 1, boostEcc: true })

const squares = rows.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])))

/** Leads the phone that scans it to the app. */
export const ZeltoDownloadQrCode = () => (
  <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${size} ${size}`}>
    <Path d={squares.join('')} />
  </Svg>
)
