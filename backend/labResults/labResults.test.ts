import { answerFromText, textFromAnswer } from '@zelto/components/questionnaire/answers'
import { findRegexExtension } from '@zelto/components/questionnaire/validateAnswer'
import type { PanelQuestionnaire } from '@zelto/experiences/labDataEntry/questionnaires/buildQuestionnaire'
import { QUESTIONNAIRES } from '@zelto/experiences/labDataEntry/questionnaires/QUESTIONNAIRES'
import { questionsOf } from '@zelto/experiences/labDataEntry/questionnaires/questionsOf'
import { type EnteredPanel, initialState } from '@zelto/experiences/labDataEntry/record/LabDataEntryState'
import { mapDiagnosticReportToForm } from '@zelto/experiences/labDataEntry/record/mapDiagnosticReportToForm'
import { toRequest } from '@zelto/experiences/labDataEntry/record/toRequest'
import { transformFormToDiagnosticReport } from '@zelto/experiences/labDataEntry/record/transformFormToDiagnosticReport'
import { buildStructuredPanels } from '@zelto/experiences/labResults/model/buildStructuredPanels'
import type { DiagnosticReport } from '@zelto/wire/labResults'
import { startWithStaff } from '../staff/startWithStaff'

const panels = Object.values(QUESTIONNAIRES).map(({ questionnaire }) => questionnaire)

/** An answer to each question of a panel: different numbers, and "<5" where that is allowed. */
const fillIn = (questionnaire: PanelQuestionnaire, index: number): EnteredPanel => ({
  questionnaire,
  response: {
    status: 'in-progress',
    item: [
      {
        linkId: questionnaire.item[0].linkId,
        item: questionsOf(questionnaire).map((question, place) => {
          const text = findRegexExtension(question) && place % 2 ? '<5' : String(index + place / 10)
          return { linkId: question.linkId, answer: [answerFromText(question, text)] }
        }),
      },
    ],
  },
})

/** What stands in the fields. */
const textsOf = (entered: EnteredPanel[]) =>
  entered.map(({ questionnaire, response }) =>
    questionsOf(questionnaire).map(question => {
      const answers = response.item?.[0]?.item
      return textFromAnswer(question, answers?.find(({ linkId }) => linkId === question.linkId)?.answer?.[0])
    }),
  )

test('all that staff can type in comes back, is shown, and can be corrected', async () => {
  const { call, idOf } = await startWithStaff()
  const zeltoId = idOf('nonclinical')
  const list = async (): Promise<DiagnosticReport[]> =>
    (await call('GET', `/labs/lab_results?zelto_id=${zeltoId}`)).body
  const entered = {
    ...initialState,
    collectionDate: new Date(2026, 2, 1),
    vendor: { id: '51', name: 'LabCorp' },
    orderingPhysician: { id: '7003' },
    panels: panels.map(fillIn),
    files: [{ data: 'PGI+', title: 'a.html', contentType: 'text/html' }],
  }
  const sent = toRequest(transformFormToDiagnosticReport(entered).diagnosticReport, zeltoId)
  expect((await call('POST', '/labs/lab_results', { lab_result: sent })).status).toBe(200)

  const [stored] = await list()
  const form = mapDiagnosticReportToForm(stored!)
  expect(textsOf(form.panels)).toEqual(textsOf(entered.panels))
  expect(form).toMatchObject({
    collectionDate: entered.collectionDate,
    vendor: entered.vendor,
    orderingPhysician: entered.orderingPhysician,
  })
  const { corePanels, otherPanels } = buildStructuredPanels([stored!])
  expect(corePanels.map(({ panelResults }) => panelResults.length)).toEqual([1, 1, 1, 1, 1, 1])
  expect(otherPanels.map(({ name }) => name)).toEqual([
    'GAD65 Antibody',
    'hs C-reactive protein',
    'Lipid NMR panel',
    'Insulin, Serum',
    'TSH',
    'Clinical Trial',
    'Biometric',
  ])
  const withoutRow = [...corePanels, ...otherPanels].flatMap(({ observationCodes, panelResults }) => {
    const rows = observationCodes.flatMap(({ codes }) => codes)
    return Object.keys(panelResults[0]!.observations).filter(code => !rows.includes(code))
  })
  // Only the size of HDL has no row in a core panel, so its panel is among the others, too.
  expect(withoutRow).toEqual(['62253-0'])

  const rewritten = toRequest(transformFormToDiagnosticReport(form).diagnosticReport, zeltoId)
  await call('PATCH', `/labs/lab_result/${stored!.id}`, { lab_result: rewritten })
  const [again, ...others] = await list()
  expect(others).toEqual([])
  expect(mapDiagnosticReportToForm(again!)).toEqual({ ...form, base: again })
  const file = await call('GET', form.files![0]!.url!)
  expect([file.headers['content-security-policy'], file.text]).toEqual(['sandbox', '<b>'])
})

test('nobody but staff gets at lab results', async () => {
  const { call, idOf } = await startWithStaff()
  const path = `/labs/lab_results?zelto_id=${idOf('reversal')}`
  expect((await call('GET', path)).body).toHaveLength(12)
  expect((await call('GET', path, undefined, '')).status).toBe(401)
  expect((await call('POST', '/labs/lab_results', {}, '')).status).toBe(401)
  expect((await call('GET', '/identity/users?identifier=1958-11-02', undefined, '')).status).toBe(401)
})
