import { uploadImageReq } from '@zelto/experiences/eligibility/coverageRequests'
import { epGet, epPatch, epPost } from '../../app/actions/enrollmentClient'
import { login } from '../../app/actions/session/login'
import { connectApp } from '../connectApp'
import { SAMPLE_PASSWORD } from '../samplePeople'

const COVERAGES = '/normalized-coverages'
const ANSWER = '/normalized_eligibility_responses'

test('the last digit of the member id decides, and a corrected birth date makes somebody eligible', async () => {
  const { store } = connectApp()
  await store.dispatch(login('applicant@example.com', SAMPLE_PASSWORD))
  await expect(epGet(ANSWER)).rejects.toMatchObject({ status: 404 })
  const { coverage_id } = await epPost(COVERAGES, { memberId: 'A4', insuranceCarrier: 'Blue' })
  await expect(epGet(ANSWER)).rejects.toMatchObject({ status: 404 })
  const answerFor = async (memberId: string) => {
    await epPatch(COVERAGES, { coverageId: coverage_id, memberId })
    return epGet(ANSWER)
  }
  expect(await answerFor('A1')).toMatchObject({ outcome: 'Eligible', discrepancies: [] })
  expect(await answerFor('A3')).toMatchObject({ outcome: 'Ineligible', discrepancies: [] })
  expect(await answerFor('A2')).toMatchObject({
    outcome: 'Ineligible',
    discrepancies: ['date_of_birth'],
    originalInformation: { gender: 'female', dateOfBirth: '08/30/1966' },
    suggestedInformation: { dateOfBirth: '04/12/1961' },
  })
  await epPatch('/users/self', { dateOfBirth: '1961-04-12' })
  expect(await epGet(ANSWER)).toMatchObject({ outcome: 'Eligible', discrepancies: [] })

  const photo = new Blob(['jpg'], { type: 'image/jpeg' })
  const photos = { uploadImageFront_metadata: photo, uploadImageBack_metadata: photo }
  expect(await epPost(COVERAGES, uploadImageReq(photos, coverage_id))).toMatchObject({ photos: 2 })
  expect(await epGet(COVERAGES)).toMatchObject([{ coverageId: coverage_id, memberId: 'A2', photos: 2 }])
})
