import { type FhirValue, type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'

const DEFINITIONS = 'http://hl7.org/fhir/StructureDefinition'

/** "<5" or "> 90.5": what a laboratory writes beyond the limits of its method. */
const BOUND = String.raw`^[><]\s?\d+(\.\d+)?$`

interface Group {
  /** The code of the panel. It is also the link id, after a slash. */
  loinc: string
  text: string
  /** Whether the code is one of LOINC, and stands in the records of the panel. */
  isCoded?: boolean
  lformsVersion: string
}

const loincCode = (code: string, display: string) => ({ system: 'http://loinc.org', code, display })

const extension = (name: string, value: FhirValue) => ({ url: `${DEFINITIONS}/${name}`, ...value })

/** Explains its panel or its analyte. The form has no place for that. */
export const helpFor = (code: string) => ({
  linkId: `/${code}-help`,
  type: 'display',
  text: '',
  extension: [
    {
      url: `${DEFINITIONS}/questionnaire-itemControl`,
      valueCodeableConcept: {
        text: 'Help-Button',
        coding: [
          { system: 'http://hl7.org/fhir/questionnaire-item-control', code: 'help', display: 'Help-Button' },
        ],
      },
    },
  ],
})

const question = (type: string, code: string, text: string, extensions: QuestionnaireItem['extension']) => ({
  linkId: `/${code}`,
  type,
  required: false,
  text,
  code: [loincCode(code, text)],
  extension: extensions,
})

const numberWith = (
  code: string,
  text: string,
  unit: string,
  limits: (number | undefined)[],
  bound?: string,
) =>
  question('decimal', code, text, [
    extension('questionnaire-unit', { valueCoding: { display: unit } }),
    ...['minValue', 'maxValue'].flatMap((name, index) =>
      limits[index] === undefined ? [] : [extension(name, { valueDecimal: limits[index] })],
    ),
    ...(bound ? [extension('regex', { valueString: bound })] : []),
  ])

/** A number, with the limits beyond which it was probably mistyped. */
export const decimal = (
  code: string,
  text: string,
  unit: string,
  ...limits: [] | [min: number, max: number]
) => numberWith(code, text, unit, limits)

/** The same, which also takes a text such as "<5". */
export const decimalOrBound = (
  code: string,
  text: string,
  unit: string,
  ...limits: [] | [min: number, max: number]
) => numberWith(code, text, unit, limits, BOUND)

/** A number with a choice of units, of which the form takes the first. */
export const quantity = (code: string, text: string, ...units: string[]) =>
  question(
    'quantity',
    code,
    text,
    units.map(display => extension('questionnaire-unitOption', { valueCoding: { display } })),
  )

/** Questions that stand together. In the records they belong to the panel around them. */
export const subgroup = (code: string, text: string, item: QuestionnaireItem[]) => ({
  linkId: `/${code}`,
  type: 'group',
  required: false,
  text,
  code: [loincCode(code, text)],
  item,
})

/** What staff fill in for one panel. */
export const buildQuestionnaire = (
  { loinc, text, isCoded = false, lformsVersion }: Group,
  item: QuestionnaireItem[],
) => {
  const group = {
    linkId: `/${loinc}`,
    type: 'group',
    required: false,
    text,
    code: isCoded ? [loincCode(loinc, text)] : [],
    item,
  }
  return {
    resourceType: 'Questionnaire',
    status: 'draft',
    meta: {
      profile: ['http://hl7.org/fhir/us/sdc/StructureDefinition/sdc-questionnaire|2.0'],
      tag: [{ code: `lformsVersion: ${lformsVersion}` }],
    },
    item: [group] as [typeof group],
  }
}

export type PanelQuestionnaire = ReturnType<typeof buildQuestionnaire>
