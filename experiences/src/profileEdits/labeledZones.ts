import { readTimeZones, type TimeZone } from '@zelto/platform/timeZones'

export interface LabeledZone {
  name: string
  /** "America Denver/MST (-7)" */
  label: string
}

export const zoneLabel = ({ name, offset, abbreviation }: TimeZone) => {
  const parts = name.split('/')
  const region = parts.length > 1 && parts[0] !== 'Etc' ? parts[0]! : ''
  const place = (parts[2] ?? parts[1] ?? '').replaceAll('_', ' ')
  const hasAbbreviation = /^[A-Z]+$/.test(abbreviation) && ![region, place].includes(abbreviation)
  const names = [region, place].filter(Boolean).join(' ')
  const known = [names, hasAbbreviation && abbreviation].filter(Boolean).join('/')
  const hours = offset.replace(':00', '').replace(/^([+-])0/, '$1')
  return `${known} (${hours})`.trim()
}

let labeled: Promise<LabeledZone[]> | undefined

const readLabeledZones = async (): Promise<LabeledZone[]> => {
  const zones = await readTimeZones()
  return zones.map(zone => ({ name: zone.name, label: zoneLabel(zone) }))
}

/** All time zones. They are read only once: after a failure the next call tries again. */
export const loadLabeledZones = () => {
  labeled ??= readLabeledZones().catch(thrown => {
    labeled = undefined
    throw thrown
  })
  return labeled
}
