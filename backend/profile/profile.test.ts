import { startWebsite } from '../testing'

test('an edit needs the latest version of the own profile', async () => {
  const { ask, logIn } = startWebsite()
  const { token, zelto_id: zeltoId } = await logIn()
  const edit = (values: object) =>
    ask(
      token,
      `mutation Edit($zeltoId: String!, $versionId: String!, $nickname: String) {
        updatePatientProfile(zeltoId: $zeltoId, versionId: $versionId, nickname: $nickname) {
          patientUser { nickname versionId }
        }
      }`,
      { zeltoId, versionId: '1', ...values },
    )
  expect(await edit({ nickname: 'Jo' })).toEqual({
    updatePatientProfile: { patientUser: { nickname: 'Jo', versionId: '2' } },
  })
  expect(await edit({ nickname: 'J' })).toBe(
    'There was a problem with the request: StatusCode.FAILED_PRECONDITION',
  )
  expect(await edit({ versionId: '2', zeltoId: 'foreign' })).toBe('This is not your profile.')
  expect(await ask(token, '{ patientUser { nickname } }')).toEqual({ patientUser: { nickname: 'Jo' } })
})

test('a new phone number is confirmed by the person who changed it', async () => {
  const { call, context, mailedToken, ask, logIn } = startWebsite()
  const [{ token, zelto_id }, other] = [await logIn(), await logIn('diabetes@example.com')]
  const pending = () => ask(token, '{ patientUser { pendingPhone } }')
  await ask(
    token,
    `mutation { updatePatientProfile(zeltoId: "${zelto_id}", versionId: "1", primaryMobilePhone: "4155550100") {
      patientUser { zeltoId }
    } }`,
  )
  expect(context.mails.sent.at(-1)!.to).toBe('4155550100')
  expect(await pending()).toEqual({ patientUser: { pendingPhone: '4155550100' } })
  const confirm = async (authorization: string) =>
    (await call('GET', `/verify_phone/${mailedToken()}`, undefined, authorization)).status
  expect([await confirm(other.token), await confirm(token), await confirm(token)]).toEqual([403, 204, 410])
  expect(await pending()).toEqual({ patientUser: { pendingPhone: null } })
})

test('a photo can be seen at the address in the profile', async () => {
  const { website, ask, logIn } = startWebsite()
  const { token } = await logIn()
  const photo = Buffer.from([0xff, 0xd8, 0, 13, 10, 0xff])
  const { statusCode } = await website.inject({
    method: 'POST',
    url: '/user_profile/photo',
    headers: { authorization: token, 'content-type': 'multipart/form-data; boundary=cut' },
    payload: Buffer.concat([
      Buffer.from(
        '--cut\r\nContent-Disposition: form-data; name="photo"; filename="photo.jpg"\r\nContent-Type: image/jpeg\r\n\r\n',
      ),
      photo,
      Buffer.from('\r\n--cut--\r\n'),
    ]),
  })
  expect(statusCode).toBe(204)
  const { patientUser } = await ask(token, '{ patientUser { photoUrl } }')
  const shown = await website.inject(patientUser.photoUrl)
  expect([shown.headers['content-type'], shown.rawPayload]).toEqual(['image/jpeg', photo])
})

test('sample texts follow a change of the language', async () => {
  const { call, ask, logIn } = startWebsite()
  const { token, zelto_id } = await logIn()
  const readTitles = async () => {
    const { body } = await call('GET', '/api/v2/tasks', undefined, token)
    const { seriesList } = await ask(token, `{ seriesList(zeltoId: "${zelto_id}") { title } }`)
    return [body.tasks[0].title, seriesList[0].title]
  }
  const [task, course] = await readTitles()
  expect(task).toBe('Three breakfasts without bread')
  await ask(
    token,
    `mutation { updatePatientProfile(zeltoId: "${zelto_id}", versionId: "1", preferredLanguage: "es") {
      patientUser { zeltoId }
    } }`,
  )
  expect(await readTitles()).toEqual(['Tres desayunos sin pan', expect.not.stringContaining(course)])
})
