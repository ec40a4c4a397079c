/*
 * Defines the fixed tables of lab results: their names, their rows, the codes that lead a value to
 * a row, and the reference ranges. `row` turns a compact line into a row, the lists below group
 * these rows by table, and `makeCorePanels` pairs each list with its name. `buildStructuredPanels`
 * fills the panels with columns, while `findPanelNames` uses its own set only to look up codes.
 * Every call copies the lists but not the rows in them, so a list may be changed by its caller,
 * but a change to a row would show up in all sets.
 */
import { type LabPanel, type ObservationCodeSpec } from './LabPanel'

/**
 * These names are more than headings: `findPanelNames` returns them, `buildStructuredPanels`
 * matches panels by them, and the checkboxes use them as keys. They have to stay distinct, and
 * other code should import them instead of repeating the text.
 */
export const HBA1C_PANEL_NAME = 'Hemoglobin A1c'
export const METABOLIC_PANEL_NAME = 'Metabolic Panel'
export const LIPID_PANEL_NAME = 'Lipids'
export const LIPID_NMR_PANEL_NAME = 'Lipid NMR'
export const ALBUMIN_CREATININE_PANEL_NAME = 'Albumin/Creatinine Ratio, Urine'
export const C_PEPTIDE_PANEL_NAME = 'C-Peptide, Serum'

/**
 * Null means that the range is open on that side, whereas 0 is a real bound.
 */
type Bounds = [low: number | null, high: number | null]

/**
 * Spreading `false` adds nothing, so an open side has no property at all: [59, null] becomes {
 * low: { value: 59 } }. The comparison with null matters, as a check for truthiness would drop the
 * low bound of [0, 99].
 */
const boundsOf = ([low, high]: Bounds) => ({
  ...(low !== null && { low: { value: low } }),
  ...(high !== null && { high: { value: high } }),
})

/**
 * Makes a row of a table. `codes` are the codes of its analyte, separated by spaces, the preferred one first. `bySex` has the
 * ranges that differ from the general one.
 */
const row = (
  observationName: string,
  codes: string,
  range?: [...Bounds, text: string],
  bySex: Partial<Record<'Female' | 'Male', Bounds>> = {},
): ObservationCodeSpec => {
  // The split is at each single space, so a doubled space in `codes` would add an empty code to
  // the row.
  const spec = { observationName, codes: codes.split(' ') }
  // Without a range the row has neither of the range properties, as for "Albumin, Urine".
  if (!range) return spec
  // The text is written by hand and not derived from the bounds, so both must be changed together.
  const [low, high, text] = range
  // Every sex gets the same text, which is why that of creatinine names both ranges, while the
  // bounds differ: 0.57 to 1 for Female, 0.76 to 1.27 for Male. The cast is needed because
  // `Object.entries` types its keys as plain strings.
  const specific = Object.entries(bySex).map(([sex, bounds]) => ({
    ...boundsOf(bounds),
    text,
    characteristics: { sexAssignedAtBirthOrGender: sex as 'Female' | 'Male' },
  }))
  // With an empty `bySex` the length is 0, and spreading 0 adds nothing, so
  // `specificReferenceRanges` is absent rather than an empty list.
  return {
    ...spec,
    referenceRange: { ...boundsOf([low, high]), text },
    ...(specific.length && { specificReferenceRanges: specific }),
  }
}

export const hbA1cObservationCodes = [
  row('HbA1c', '4548-4 59261-8 17855-8 LP16413-4 41995-2 17856-6 zelto-hba1c', [4.8, 5.6, '4.8 - 5.6']),
]

/**
 * Where ranges differ by sex, the general one spans both: creatinine has 0.57 to 1.27, from the
 * low bound for Female to the high bound for Male.
 */
export const metabolicPanelObservationCodes = [
  row('Glucose', '2345-7 2339-0 74774-1 2340-8 41651-1 zelto-glucose', [65, 99, '65 - 99']),
  row('BUN', '3094-0 6299-2 11065-0 zelto-bun', [6, 24, '6 - 24']),
  row(
    'Creatinine',
    '2160-0 38483-4 11042-9 11041-1 zelto-creatinine',
    [0.57, 1.27, 'Female: 0.57-1.00\nMale: 0.76-1.27'],
    { Female: [0.57, 1], Male: [0.76, 1.27] },
  ),
  row('BUN/Creatinine', '3097-3 zelto-bun-cr-ratio', [9, 23, '9 - 23']),
  row('eGFR If African Am', '48643-1 88293-6 zelto-egfr-if-african-american', [59, null, '> 59']),
  row(
    'eGFR If Non African Am',
    '48642-3 88294-4 77147-7 69405-9 33914-3 62238-1 50210-4 70969-1 zelto-egfr-if-non-african-american',
    [59, null, '> 59'],
  ),
  row('eGFR', '98979-8 98980-6', [59, null, '> 59']),
  row('Sodium', '2951-2 2947-0 77139-4 39791-9 zelto-sodium', [134, 144, '134 - 144']),
  row('Potassium', '2823-3 6298-4 32713-0 zelto-potassium', [3.5, 5.2, '3.5 - 5.2']),
  row('Chloride', '2075-0 77138-6 zelto-chloride', [96, 106, '96 - 106']),
  row(
    'Carbon Dioxide, Total',
    '2028-9 20565-8 2027-1 1959-6 14627-4 19232-8 1963-8 zelto-co2 zelto-bicarbonate',
    [20, 29, '20 - 29'],
  ),
  row('Calcium', '17861-6 49765-1 46099-8 29265-6 17863-2 zelto-calcium', [8.7, 10.2, '8.7 - 10.2']),
  row('Protein, Total', '2885-2 zelto-total-protein', [6, 8.5, '6.0 - 8.5']),
  row('Albumin', '1751-7 LP6118-6 54347-0 13980-8 61151-7 zelto-albumin 61152-5', [3.8, 4.8, '3.8 - 4.8']),
  row('Globulin, Total', '10834-0 2865-4 2336-6 9734-5 13536-8 zelto-globulin', [1.5, 4.5, '1.5 - 4.5']),
  row('A/G ratio', '1759-0 zelto-a-g-ratio', [1.2, 2.2, '1.2 - 2.2']),
  row('Bilirubin, Total', '1975-2 42719-5 zelto-total-bilirubin', [0, 1.2, '0.0 - 1.2']),
  row('Alkaline Phosphatase', '6768-6 24332-9 1783-0 14588-8 zelto-alkaline-phosphatase', [
    44,
    121,
    '44 - 121',
  ]),
  row(
    'ALT (SGPT)',
    '1742-6 1743-4 1744-2 77144-4 76625-3 zelto-alt-sgpt',
    [0, 44, 'Female: 0-32\nMale: 0-44'],
    { Female: [0, 32], Male: [0, 44] },
  ),
  row('AST (SGOT)', '1920-8 30239-8 zelto-ast-sgot', [0, 40, '0 - 40']),
]

/**
 * This row and the next three stand in both tables of lipids, as the same objects. Their first
 * codes are repeated in `SHARED_LIPID_CODES`, by which `findPanelNames` chooses between the
 * tables, so a change of such a code has to be made there, too.
 */
const totalCholesterol = row('Total Cholesterol', '2093-3 zelto-total-cholesterol', [100, 199, '100 - 199'])
const triglycerides = row('Triglycerides', '2571-8 3043-7 12951-0 3048-6 zelto-triglyceride', [
  0,
  149,
  '0 - 149',
])
/**
 * The bound holds only the number 39. Whether 39 itself is within the range can be read from the
 * text alone, here "> 39", but ">= 30.5" for HDL-P.
 */
const hdl = row('HDL-C', '2085-9 18263-4 49130-8 27340-9 zelto-hdl-c', [39, null, '> 39'])
const ldl = row(
  'LDL-C (calc)',
  '13457-7 2089-1 57698-3 55440-2 69419-0 18262-6 39469-2 12773-8 zelto-ldl-c',
  [0, 99, '0 - 99'],
)

export const lipidPanelObservationCodes = [
  totalCholesterol,
  triglycerides,
  hdl,
  row('VLDL-C (calc)', '13458-5 46986-6 66126-4 34695-7 25371-6 50194-0 zelto-vldl', [5, 40, '5 - 40']),
  ldl,
  row('LDL/HDL ratio', '11054-4', [0, 3.2, '0.0 - 3.2']),
  row('Apolipoprotein B', '1884-6 1871-3 zelto-apob', [
    null,
    90,
    'Desirable < 90, Borderline High 90 - 99, High 100 - 130, Very High >130',
  ]),
  row('Total Cholesterol/HDL ratio', '9830-1', [0, 5, '0.0 - 5.0']),
]

/**
 * A code that only this table has, such as 54434-6, marks a laboratory's panel as NMR. If 2093-3
 * comes in the same panel, total cholesterol is then shown here and not under "Lipids". Adding a
 * row here can thus move the shared lipids.
 */
export const lipidNmrPanelObservationCodes = [
  row('LDL-P', '54434-6 35505-7 zelto-ldl-p', [
    null,
    1000,
    'Low < 1000, Moderate 1000 - 1299, Borderline-High 1300 - 1599, High 1600 - 2000, Very High > 2000',
  ]),
  row('Small LDL-P', '43727-7 92715-2 zelto-ldl-small', [null, 527, '<= 527']),
  row('HDL-P (Total)', '49748-7 86222-7 zelto-hdl-p', [30.5, null, '>= 30.5']),
  row('LDL Size', '17782-4 zelto-ldl-size', [20.8, null, '>= 20.8']),
  row('VLDL large', '43728-5', [null, 2.7, '<= 2.7']),
  row('VLDL Size', '62254-8', [null, 46.6, '<= 46.6']),
  row('LP-IR Score', '62255-5 zelto-lp-ir-score', [null, 45, '<= 45']),
  ldl,
  hdl,
  totalCholesterol,
  triglycerides,
  row('GlycA', '82730-3', [null, 400, '< 400']),
]

export const albuminCreatininePanelObservationCodes = [
  row('Albumin, Urine', '14957-5 1753-3 6942-7 50949-7 zelto-microalbumin-urine zelto-urine-microalbumin'),
  row('Creatinine, Urine', '2161-8 14683-7 20624-3 2164-2 35674-1 30002-0 65634-8 zelto-creatinine-urine'),
  row(
    'Alb/Creat ratio',
    '9318-7 13705-9 14959-1 89998-9 44292-1 zelto-albumin-cr-ratio zelto-microalbumin-creatinine-ratio',
    [0, 29, '0 - 29'],
  ),
]

export const cPeptidePanelObservationCodes = [
  row('C-Peptide', '1986-9 13032-8 56516-8 zelto-c-peptide', [1.1, 4.4, '1.1 − 4.4']),
]

/** Returns the panels that are always shown, in this order, each with its rows and still without results. */
export const makeCorePanels = (): LabPanel[] =>
  (
    [
      [HBA1C_PANEL_NAME, hbA1cObservationCodes],
      [METABOLIC_PANEL_NAME, metabolicPanelObservationCodes],
      [LIPID_PANEL_NAME, lipidPanelObservationCodes],
      [LIPID_NMR_PANEL_NAME, lipidNmrPanelObservationCodes],
      [ALBUMIN_CREATININE_PANEL_NAME, albuminCreatininePanelObservationCodes],
      [C_PEPTIDE_PANEL_NAME, cPeptidePanelObservationCodes],
    ] as const
  ).map(([name, observationCodes]) => ({ name, observationCodes: [...observationCodes], panelResults: [] }))
