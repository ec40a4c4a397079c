import { type FhirValue, type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'

const DEFINITIONS = 'http://hl7.org/fhir/StructureDefinition'

/** Matches "<5" or "> 90.5". Laboratories report this for values beyond the limits of their method. */
const BOUND_PATTERN = String.raw`^[><]\s?\d+(\.\d+)?$`

interface Group {
  /** The code of the panel. Its link id is a slash and this code. */
  loinc: string
  text: string
  /** Whether the records of the panel contain the code. Set for codes that LOINC defines for the whole panel. */
  isCoded?: boolean
  /** The version of LForms, the tool that has made the original questionnaire. The form doesn't use it. */
  lformsVersion: string
}

const loincCode = (code: string, display: string) => ({ system: 'http://loinc.org', code, display })

const extension = (name: string, value: FhirValue) => ({ url: `${DEFINITIONS}/${name}`, ...value })

/** An empty help text for a panel or a value. The form doesn't display it. */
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

type Limits = [] | [min: number, max: number]

/** The unit has to be the first extension, where the form reads it. */
const unitAndLimits = (unit: string, limits: Limits) => {
  const unitExtension = extension('questionnaire-unit', { valueCoding: { display: unit } })
  if (!limits.length) return [unitExtension]
  const [min, max] = limits
  return [
    unitExtension,
    extension('minValue', { valueDecimal: min }),
    extension('maxValue', { valueDecimal: max }),
  ]
}

/** A question for a number. The form warns if the number is beyond the limits, since it was probably mistyped. */
export const decimal = (code: string, text: string, unit: string, ...limits: Limits) =>
  question('decimal', code, text, unitAndLimits(unit, limits))

/** The same as `decimal`, but also accepts a text such as "<5". */
export const decimalOrBound = (code: string, text: string, unit: string, ...limits: Limits) =>
  question('decimal', code, text, [
    ...unitAndLimits(unit, limits),
    extension('regex', { valueString: BOUND_PATTERN }),
  ])

/** A question for a number that can have several units. The form always uses the first one. */
export const quantity = (code: string, text: string, ...units: string[]) =>
  question(
    'quantity',
    code,
    text,
    units.map(display => extension('questionnaire-unitOption', { valueCoding: { display } })),
  )

/** A group of questions within a panel. Their values are stored directly in the panel. */
export const subgroup = (code: string, text: string, item: QuestionnaireItem[]) => ({
  linkId: `/${code}`,
  type: 'group',
  required: false,
  text,
  code: [loincCode(code, text)],
  item,
})

/** Makes the questionnaire with which staff enter the values of one panel. */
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
