import { sayIn } from '../language'
import type { Person } from '../people'
import { flagsOf } from '../staff/patientFlags'
import { medicationsOf } from './medicationsOf'

/** Insulins by their own names and by those on the package. People write them as they like. */
const INSULIN =
  /insulin|\b(glargin|detemir|degludec|lispro|aspart\b|glulisin|nph\b|lantus|toujeo|basaglar|semglee|rezvoglar|levemir|tresiba|humalog|admelog|lyumjev|novo ?(log|lin|rapid|mix)|fiasp|merilog|apidra|humulin|afrezza|soliqua|xultophy|ryzodeg)/i

/** Tablets that have the body make more insulin, however low the glucose is, by their own names and by those on the package. */
const INSULIN_RELEASING =
  /\b(gl[iy]buri|glibencl|glipizi|glimepiri|gliclazi|chlorpropami|clorpropami|tolbutami|tolazami|repaglini|nateglini|amaryl|glucotrol|diabeta\b|glynase|micronase|glucovance|duetact|prandin|starlix)/i

/** Whether somebody takes a medicine with which low glucose is more dangerous: staff have flagged it, or it is one of these. */
export const takesMedicineOfConcern = (person: Person) => {
  const traits = flagsOf(person)
    .filter(({ status }) => status.toLowerCase() === 'active')
    .map(({ code }) => code.text)
  const medicines = medicationsOf(person, sayIn('en')).map(({ drugName }) => drugName)
  // One of the traits is an insulin pump.
  return (
    traits.includes('DMOC') ||
    [...traits, ...medicines].some(name => INSULIN.test(name) || INSULIN_RELEASING.test(name))
  )
}
