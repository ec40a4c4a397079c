const deviceTypes = {
  taidoc: 'keto-mojo',
  taidoc2: 'TAIDOC BG',
  taidoc3: 'TAIDOC METER',
  vivaChek: 'Keto-Mojo GKI Meter',
  vivaChekUS: 'Keto-Mojo GK+ Meter',
} as const

const { taidoc, taidoc2, taidoc3, vivaChek, vivaChekUS } = deviceTypes

/** The models of the meter, as they name themselves. */
export const Device = {
  deviceTypes,
  isTaidoc: (model: string) => [taidoc, taidoc2, taidoc3].some(name => name === model),
  isVivaChek: (model: string) => [vivaChek, vivaChekUS].some(name => name === model),
}
