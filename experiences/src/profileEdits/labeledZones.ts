import { readTimeZones, type TimeZone } from '@zelto/platform/timeZones'

export interface LabeledZone {
  /** The name under which the back end stores the zone: "America/Denver" */
  name: string
  /** What people read: "America Denver/MST (-7)" */
  label: string
}

/** "America/Argentina/Buenos_Aires" has the region "America" and the city "Buenos Aires". "EST" has neither of them. */
const readPlace = (zoneName: string) => {
  const parts = zoneName.split('/')
  if (parts.length === 1) return { region: '', city: '' }
  return {
    // "Etc" stands for zones that belong to no region, such as "Etc/UTC".
    region: parts[0] === 'Etc' ? '' : parts[0]!,
    city: parts[parts.length - 1]!.replaceAll('_', ' '),
  }
}

/** Turns "-07:00" into "-7", and "+05:30" into "+5:30". */
const shortenOffset = (offset: string) => offset.replace(':00', '').replace(/^([+-])0/, '$1')

/**
 * Returns the text by which people find a time zone, with its offset of today:
 *
 * | time zone                      | label                       |
 * | ------------------------------ | --------------------------- |
 * | America/Denver                 | "America Denver/MST (-7)"   |
 * | America/Argentina/Buenos_Aires | "America Buenos Aires (-3)" |
 * | Etc/UTC                        | "UTC (+0)"                  |
 */
export const zoneLabel = ({ name, offset, abbreviation }: TimeZone) => {
  const { region, city } = readPlace(name)
  const place = [region, city].filter(Boolean).join(' ')
  // Some zones have a number in place of an abbreviation, such as "-03". And the place of "Etc/UTC" already is its abbreviation.
  const isWorthShowing = /^[A-Z]+$/.test(abbreviation) && ![region, city].includes(abbreviation)
  const placeAndAbbreviation = [place, isWorthShowing && abbreviation].filter(Boolean).join('/')
  return `${placeAndAbbreviation} (${shortenOffset(offset)})`.trim()
}

let pendingOrLoaded: Promise<LabeledZone[]> | undefined

/** Loads all time zones. Later calls get the same list. But after a failure, the next call tries again. */
export const loadLabeledZones = () => {
  const load = async (): Promise<LabeledZone[]> => {
    const zones = await readTimeZones()
    return zones.map(zone => ({ name: zone.name, label: zoneLabel(zone) }))
  }
  pendingOrLoaded ??= load().catch(error => {
    pendingOrLoaded = undefined
    throw error
  })
  return pendingOrLoaded
}
