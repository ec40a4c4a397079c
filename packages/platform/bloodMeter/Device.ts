const deviceTypes = {
  taidoc: 'keto-mojo',
  taidoc2: 'TAIDOC BG',
  taidoc3: 'TAIDOC METER',
  vivaChek: 'Keto-Mojo GKI Meter',
  vivaChekUS: 'Keto-Mojo GK+ Meter',
} as const

const { taidoc, taidoc2, taidoc3, vivaChek, vivaChekUS } = deviceTypes

/** The names of the meter's models, and tests for the two families that they belong to. */
export const Device = {
  deviceTypes,
  isTaidoc: (model: string) => [taidoc, taidoc2, taidoc3].some(name => name === model),
  isVivaChek: (model: string) => [vivaChek, vivaChekUS].some(name => name === model),
}
