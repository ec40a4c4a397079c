import { startCase } from '@zelto/utils/texts'

/** Turns the key of a text into words for analytics: "roviviProfile2" gives "Rovivi Profile 2". */
export const toHumanReadable = (key: string | null | undefined) =>
  startCase(
    (key ?? '')
      .replace(/['’]/g, '')
      .replace(/[^\p{L}\p{N}]+/gu, ' ')
      .replace(/(\p{L})(\p{N})/gu, '$1 $2')
      .replace(/(\p{N})(\p{L})/gu, '$1 $2'),
  )
