import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { type AllActionsData, type AssignedSeries } from '@zelto/wire/contentActions'
import { contentText } from './contentText'
import { parseSingleAction } from './parseSingleAction'
import { type ActionListEntry, type ActionSeries } from './SingleAction'

const GET_ALL_ACTIONS = gql`
  query GetAllActions($zeltoId: String!, $careProtocols: [String!]) {
    seriesList(zeltoId: $zeltoId, isActive: true, careProtocols: $careProtocols) {
      patientSeriesId
      seriesContentId
      title
      oneTimeActions {
        patientActionId
        title
        minutesToComplete
        whatDetails
        whenDetails
        ctaLink
        ctaLabel
        createdOnUtc
        updatedOnUtc
        endDateUtc
        contentType
        type
        actionContentId
        calloutText
        disableManualCompletion
      }
    }
    actions(zeltoId: $zeltoId, filterHasSeries: true, isActive: true, careProtocols: $careProtocols) {
      oneTimeActions {
        patientActionId
        title
        minutesToComplete
        whatDetails
        whenDetails
        ctaLink
        ctaLabel
        createdOnUtc
        updatedOnUtc
        contentType
        type
        actionContentId
        calloutText
        disableManualCompletion
        slug
      }
    }
  }
`

const parseSeries = ({
  patientSeriesId,
  seriesContentId,
  title,
  oneTimeActions,
}: AssignedSeries): ActionSeries => ({
  id: patientSeriesId,
  backendId: seriesContentId,
  title: contentText('seriesTitle', patientSeriesId, title),
  actions: (oneTimeActions ?? []).map(action => parseSingleAction(action, seriesContentId)),
})

/** Those without a time come last. */
const creationTime = ({ createdOnUtc }: { createdOnUtc?: string | null }) =>
  createdOnUtc ? Date.parse(createdOnUtc) : Infinity

const byCreation = (a: Parameters<typeof creationTime>[0], b: typeof a) => {
  const [first, second] = [creationTime(a), creationTime(b)]
  return first === second ? 0 : first - second
}

/** All that the care team has assigned: the series, the newest first, and then the single actions, the oldest first. */
export const getAllActions = async (
  zeltoId: string,
  client: GraphQLClient,
  careProtocols?: string[],
): Promise<ActionListEntry[]> => {
  // Resetting the whole client would make the queries fail that are under way. The cache is empty at once: who waits for
  // the promise asks after all others that load something for the same page.
  void client.cache.reset()
  const { data, error } = await client.query<AllActionsData>({
    query: GET_ALL_ACTIONS,
    variables: { zeltoId, careProtocols },
    errorPolicy: 'all',
  })
  if (error) throw new Error('Error retrieving actions', { cause: error })
  const series = [...(data?.seriesList ?? [])].reverse()
  const single = [...(data?.actions?.oneTimeActions ?? [])].sort(byCreation)
  return [
    ...series.map(each => ({ actionSeries: parseSeries(each) })),
    ...single.map(action => ({ singleAction: parseSingleAction(action) })),
  ]
}
