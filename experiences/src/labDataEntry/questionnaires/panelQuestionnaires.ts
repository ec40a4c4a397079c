/*
 * Builds one questionnaire object per panel when the module loads. `QUESTIONNAIRES` pairs each
 * with its checkbox and takes the panel's link id from the code given here, and `questionsOf`
 * flattens the items into the list of questions. That link id connects a panel with its stored
 * record, so changing a panel's code cuts it off from records stored before.
 */
import {
  buildQuestionnaire,
  decimal,
  decimalOrBound,
  helpFor,
  quantity,
  subgroup,
} from './buildQuestionnaire'

// The questions of each panel, in the order of the form. The units are stored with the values, exactly as they are written here.
// Two numbers after the unit are the limits beyond which the form warns of a mistyped value.

export const hbA1cQuestionnaire = buildQuestionnaire(
  { loinc: '4548-4', text: 'Hemoglobin A1c', lformsVersion: '24.0.0' },
  [decimal('4548-4', 'HbA1c', '%', 4, 15.5)],
)

/**
 * `questionsOf` puts the four questions of the subgroup between eGFR and Calcium. It opens only
 * items of type `group`, so a help text nested in a question, as for Protein, stays out of the
 * list while the question remains. BUN accepts "<5" because of its pattern, but Glucose has none.
 * Chloride has no limits and so never causes a warning.
 */
export const cmpQuestionnaire = buildQuestionnaire(
  { loinc: '24323-8', text: 'Metabolic panel', isCoded: true, lformsVersion: '25.1.3' },
  [
    decimal('2345-7', 'Glucose', 'mg/dL', 55, 738),
    decimalOrBound('3094-0', 'BUN', 'mg/dL', 5, 44),
    decimal('2160-0', 'Creatinine', 'mg/dL', 0.4, 2.09),
    decimal('3097-3', 'BUN/Creatinine', 'mg/mg{creat}', 7, 36),
    decimalOrBound('48642-3', 'eGFR If Non African Am', 'mL/min/{1.73_m2}', 20, 200),
    decimalOrBound('48643-1', 'eGFR If African Am', 'mL/min/{1.73_m2}', 20, 200),
    decimalOrBound('98979-8', 'eGFR', 'mL/min/{1.73_m2}', 20, 200),
    subgroup('24326-1', 'Lytes 1998 Pnl SerPl', [
      decimal('2951-2', 'Sodium', 'mmol/L', 134, 144),
      decimal('2823-3', 'Potassium', 'mmol/L', 3.1, 6),
      decimal('2075-0', 'Chloride', 'mmol/L'),
      decimal('1963-8', 'Carbon Dioxide, Total', 'mmol/L', 20, 29),
      helpFor('24326-1'),
    ]),
    decimal('17861-6', 'Calcium', 'mg/dL', 7.4, 11.3),
    { ...decimal('2885-2', 'Protein, Total', 'g/dL', 4, 10), item: [helpFor('2885-2')] },
    decimal('1751-7', 'Albumin', 'g/dL', 3.1, 5.3),
    decimal('10834-0', 'Globulin, Total', 'g/L', 1, 6),
    decimal('1759-0', 'A/G ratio', '{ratio}', 1.2, 2.2),
    { ...decimalOrBound('1975-2', 'Bilirubin, Total', 'mg/dL', 0, 2.9), item: [helpFor('1975-2')] },
    decimal('6768-6', 'Alkaline Phosphatase', 'U/L', 30, 411),
    decimal('1742-6', 'ALT (SGPT)', 'U/L', 0, 246),
    decimal('1920-8', 'AST (SGOT)', 'U/L', 0, 204),
    helpFor('24323-8'),
  ],
)

/**
 * Four of these codes also occur in the NMR panel, such as 2093-3 for total cholesterol. A
 * question's link id therefore identifies it only together with its panel.
 */
export const lipidQuestionnaire = buildQuestionnaire(
  { loinc: '24331-1', text: 'Lipids', isCoded: true, lformsVersion: '25.1.3' },
  [
    decimal('2093-3', 'Total Cholesterol', 'mg/dL', 70, 421),
    decimal('2571-8', 'Triglycerides', 'mg/dL', 10, 1542),
    decimal('2085-9', 'HDL-C', 'mg/dL', 23, 115),
    decimalOrBound('13457-7', 'LDL-C (calc)', 'mg/dL', 1, 345),
    decimal('13458-5', 'VLDL-C (calc)', 'mg/dL', 5, 132),
    decimal('11054-4', 'LDL/HDL ratio', '{ratio}'),
    decimal('9830-1', 'Total Cholesterol/HDL Ratio', '{ratio}'),
    helpFor('24331-1'),
  ],
)

/**
 * The panel and its only question share a code, so `/56540-8` is the link id on both levels.
 * Without `isCoded`, the group's own code list stays empty and only the question carries the code.
 */
export const antiGadQuestionnaire = buildQuestionnaire(
  { loinc: '56540-8', text: 'GAD65 Antibody', lformsVersion: '25.1.3' },
  [decimalOrBound('56540-8', 'GAD65 Antibody', "[arb'U]/mL")],
)

/**
 * Here the panel has a code of its own, 95080-8, apart from the question's 1986-9. The help text
 * belongs to the panel and gets the link id `/95080-8-help`.
 */
export const cPeptideQuestionnaire = buildQuestionnaire(
  { loinc: '95080-8', text: 'C peptide panel', isCoded: true, lformsVersion: '25.1.3' },
  [decimalOrBound('1986-9', 'C-peptide, Serum', 'ng/mL', 0.1, 12.3), helpFor('95080-8')],
)

/**
 * The pattern for bounds matches "<0.2" and "> 10", but neither "<=0.2" nor "<.2", as it wants a
 * digit right after the sign and an optional space.
 */
export const hsCrpQuestionnaire = buildQuestionnaire(
  { loinc: '30522-7', text: 'hs C-reactive protein', lformsVersion: '25.1.3' },
  [decimalOrBound('30522-7', 'hsCRP', 'mg/L')],
)

/**
 * The two concentrations differ in their volume: 30 mg/L albumin with 100 mg/dL creatinine, which
 * is 1 g/L, makes a ratio of 30 mg/g.
 */
export const microalbuminCreatinineQuestionnaire = buildQuestionnaire(
  { loinc: '34535-5', text: 'Albumin/Creatinine Ratio, Urine', isCoded: true, lformsVersion: '25.1.3' },
  [
    decimalOrBound('14957-5', 'Albumin, Urine', 'mg/L'),
    decimalOrBound('2161-8', 'Creatinine, Urine', 'mg/dL'),
    decimalOrBound('14959-1', 'Alb/Creat ratio', 'mg/g{creat}'),
  ],
)

/**
 * For large VLDL the order of the units matters, because the form uses the first: a typed 2 means
 * 2 nmol/L, and with `umol/L` in front it would mean a thousand times as much. `quantity` takes
 * every argument after the text as a unit, so it can't be given limits.
 */
export const nmrLipoprofileQuestionnaire = buildQuestionnaire(
  { loinc: '59062-0', text: 'Lipid NMR panel', isCoded: true, lformsVersion: '25.1.3' },
  [
    { ...decimalOrBound('54434-6', 'LDL-P', 'nmol/L', 0, 3500), item: [helpFor('54434-6')] },
    decimalOrBound('43727-7', 'Small LDL-P', 'nmol/L'),
    decimalOrBound('49748-7', 'HDL-P (Total)', 'nmol/L', 0, 300),
    quantity('17782-4', 'LDL Size', 'nm'),
    quantity('43728-5', 'VLDL large', 'nmol/L', 'umol/L'),
    decimal('62253-0', 'HDL Size', 'nm'),
    decimal('62254-8', 'VLDL Size', 'nm'),
    decimalOrBound('62255-5', 'LP-IR score', '{Index_val}'),
    decimal('13457-7', 'LDL-C (calc)', 'mg/dL'),
    decimal('2085-9', 'HDL-C', 'mg/dL'),
    decimal('2571-8', 'Triglycerides', 'mg/dL', 10, 1542),
    decimal('2093-3', 'Cholesterol, Total', 'mg/dL'),
  ],
)

/**
 * Limits come as a pair or not at all; the type `Limits` rejects a single number.
 */
export const serumInsulinQuestionnaire = buildQuestionnaire(
  { loinc: '95110-3', text: 'Insulin, Serum', isCoded: true, lformsVersion: '25.1.3' },
  [decimalOrBound('20448-7', 'Insulin, Serum', 'u[IU]/mL'), helpFor('95110-3')],
)

/**
 * A value of 20 causes a warning, since it is above 13.
 */
export const tshQuestionnaire = buildQuestionnaire(
  { loinc: '11580-8', text: 'TSH', lformsVersion: '25.1.3' },
  [decimal('11580-8', 'TSH', 'm[IU]/L', 0.04, 13)],
)

/**
 * The panel's code is a made-up name, so `isCoded` has to stay off: otherwise the records would
 * present `clinical-trial` as a LOINC code. The questions do have LOINC codes, with separate ones
 * for the percentage and the absolute count of a cell type, such as 770-8 and 751-8 for
 * neutrophils.
 */
export const clinicalTrialQuestionnaire = buildQuestionnaire(
  { loinc: 'clinical-trial', text: 'Clinical Trial', lformsVersion: '29.0.3' },
  [
    decimal('6690-2', 'WBC', '10*3/uL'),
    decimal('789-8', 'RBC', '10*6/uL'),
    decimal('718-7', 'Hemoglobin', 'g/dL'),
    decimal('4544-3', 'Hematocrit', '%'),
    decimal('787-2', 'MCV', 'fL'),
    decimal('785-6', 'MCH', 'pg'),
    decimal('786-4', 'MCHC', 'g/dL'),
    decimal('788-0', 'RDW', '%'),
    decimal('777-3', 'Platelets', '10*3/uL'),
    decimal('770-8', 'Neutrophils (%)', '%'),
    decimal('736-9', 'Lymphs (%)', '%'),
    decimal('5905-5', 'Monocytes (%)', '%'),
    decimal('713-8', 'Eos (%)', '%'),
    decimal('706-2', 'Basos (%)', '%'),
    decimal('71695-1', 'Immature Granu (%)', '%'),
    decimal('751-8', 'Neutrophils (Abs)', '10*3/uL'),
    decimal('731-0', 'Lymphs (Abs)', '10*3/uL'),
    decimal('742-7', 'Monocytes (Abs)', '10*3/uL'),
    decimal('711-2', 'Eos (Abs)', '10*3/uL'),
    decimal('704-7', 'Baso (Abs)', '10*3/uL'),
    decimal('53115-2', 'Immature Granu (Abs)', 'x10E3/uL', 0, 0.1),
    decimal('1884-6', 'Apolipoprotein B', 'mg/dL'),
    quantity('1869-7', 'Apolipoprotein A1', 'mg/dL', 'g/L'),
    decimal('1874-7', 'Apolipoprotein B/A1 ratio', '{Ratio}'),
  ],
)

/**
 * Pounds and inches come first and are thus the units in use. A typed weight of 180 means 180
 * `[lb_av]`; moving `kg` to the front would turn the same entry into kilograms.
 */
export const biometricQuestionnaire = buildQuestionnaire(
  { loinc: 'biometric', text: 'Biometric', lformsVersion: '29.0.3' },
  [
    quantity('3141-9', 'Weight', '[lb_av]', 'kg'),
    quantity('3137-7', 'Height', '[in_us]', 'cm', 'm'),
    decimal('8280-0', 'Waist Circumference', 'cm'),
    decimal('8480-6', 'Systolic BP', 'mm[Hg]'),
    decimal('8462-4', 'Diastolic BP', 'mm[Hg]'),
  ],
)
